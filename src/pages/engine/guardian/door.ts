/*
 * Describes the door before the guardian sections; the event it announces restarts the sigil
 * drawing.
 */
import type { Door } from "../frame/doors/door.ts";

export const guardianDoor: Door = {
  id: "guardianPortal",
  label: "PORTA CUSTODIS",
  title: "守护天使结果",
  note: "名字、共振画像与玫瑰十字轨迹已经算好，就在门后。",
  enter: "进入守护天使结果",
  room: "guardianPortalContent",
  once: true,
  announces: "guardian-portal-entered",
};
