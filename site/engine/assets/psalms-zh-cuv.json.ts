export { default } from "../../assets/psalms-zh-cuv.json.ts";
