import { setStatus } from "../../src/pages/engine/palm/status.ts";
import { tellFrame } from "../../src/pages/palm/frame.ts";

// It runs before the test itself, so that a fault of the test is shown, too.
addEventListener("error", ({ message }) =>
  setStatus(`页面脚本出错：${message || "未知错误"}。请刷新页面，或换 Chrome / Edge 重试。`, "error"),
);
tellFrame(document.querySelector("main")!, document.getElementById("mysticTalentReport")!);
