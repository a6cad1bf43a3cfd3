/** Putting the page on the home screen, with the browser's own question or with words that lead there. */
import { copyText } from "../../../platform/clipboard.ts";
import { isInAppBrowser } from "../../../platform/in-app.ts";
import { byId, on, setText } from "../frame/elements.ts";

/** The question that the browser is ready to ask; it can be asked once. */
interface InstallPrompt extends Event {
  prompt(): Promise<unknown>;
  userChoice: Promise<{ outcome: "accepted" | "dismissed" }>;
}
let held: InstallPrompt | undefined;

const say = (text: string) => setText("installAppStatus", text);

export function bindInstall(): void {
  on("installApp", "click", installApp);
  addEventListener("beforeinstallprompt", (event) => {
    event.preventDefault();
    held = event as InstallPrompt;
    say("此浏览器已准备好安装，点击按钮即可添加到桌面。");
  });
  addEventListener("appinstalled", () => markInstalled("应用已安装，可以从桌面打开。"));
}

export function noticeInstalled(): void {
  const { standalone } = navigator as { standalone?: boolean }; // iOS has a word of its own for it
  if (standalone || matchMedia("(display-mode: standalone)").matches) markInstalled("当前已在桌面应用模式中运行。");
}

function markInstalled(text: string): void {
  setText("installApp", "已安装到桌面");
  byId<HTMLButtonElement>("installApp").disabled = true;
  say(text);
}

async function installApp(): Promise<void> {
  const prompt = held;
  held = undefined;
  if (prompt) {
    await prompt.prompt();
    const { outcome } = await prompt.userChoice;
    return say(outcome === "accepted" ? "安装请求已确认，请等待系统完成。" : "本次未安装，你可以稍后再试。");
  }
  byId<HTMLDetailsElement>("dataVault").open = true;
  if (isInAppBrowser()) {
    const site = byId("installApp").dataset.site || location.origin;
    const copied = await copyText(site);
    say(
      `QQ/微信内置浏览器不能直接安装。${copied ? "官网地址已复制，" : ""}请用系统 Chrome、Edge 或 Safari 打开 ${site}，再从浏览器菜单选择“安装应用/添加到主屏幕”。`,
    );
  } else if (/iPhone|iPad|iPod/i.test(navigator.userAgent)) {
    say("请点 Safari 底部“分享”，再选择“添加到主屏幕”。");
  } else {
    say("请打开浏览器菜单，选择“安装应用”或“添加到主屏幕”；若没有该项，请确认正在使用最新版 Chrome 或 Edge。");
  }
}
