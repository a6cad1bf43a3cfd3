import "../assets/angel-messages.ts";
