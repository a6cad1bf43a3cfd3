/** What the open dialog shows, and its controls by their ids. */
import { CODE_PATTERN, normalizeCode } from "../../../core/vault/code.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { drawKeyslip } from "../../../ui/vault/keyslip.ts";
import { $$ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";

export type Screen = ReturnType<typeof vaultScreen>;

export function vaultScreen(root: HTMLElement) {
  // An answer may come when the dialog has closed: what it writes then harms nobody.
  const controls = new Map($$("[id]", root).map((element) => [element.id, element]));
  const control = <E extends HTMLElement = HTMLButtonElement>(id: string) => controls.get(id) as E;
  const write = (id: string, text: string) => {
    control(id).textContent = text;
  };
  const codeField = control<HTMLInputElement>("vaultCode");

  const setMsg = (text: string, error = false) => {
    write("vaultMsg", text);
    control("vaultMsg").dataset.state = error ? "error" : "";
    codeField.ariaInvalid = String(error && text.includes("恢复码"));
  };

  /** The slip repeats the field after each change of it. */
  const drawSlip = () => {
    const code = normalizeCode(codeField.value);
    drawKeyslip(control("vaultSlip"), CODE_PATTERN.test(code) ? code : "");
  };
  codeField.addEventListener("input", drawSlip);

  const setCode = (code: string) => {
    codeField.value = code;
    drawSlip();
  };

  /** Asks the engine how things stand. */
  const refresh = async () => {
    write("vaultLocal", `${localKeyCount()} 项本机记录`);
    try {
      const { supported, code, profiles, mirror } = await engineBridge()!.vaultStatus();
      write("vaultSupport", supported ? "已开放（PBKDF2-SHA256 + AES-256-GCM）" : "当前环境不支持网页加密");
      const state = code ? "已启用 · 恢复码已保存" : "未设置恢复码（可生成）";
      write("vaultStatus", supported ? state : "不可用");
      write("vaultProfiles", `${profiles || 0} 份`);
      write("vaultMirror", mirror ? "可用（浏览器本机加密镜像）" : "不可用");
      if (code && !codeField.value) setCode(code);
      control("vaultBackup").disabled = !supported;
      control("vaultRestoreMirror").disabled = !mirror;
      write("vaultLocal", `${localKeyCount()} 项本机记录`);
    } catch (fault) {
      write("vaultSupport", "读取失败");
      write("vaultStatus", sentenceOf(fault, "读取失败"));
    }
  };

  return { control, codeField, setMsg, setCode, refresh, result: control("vaultResult") };
}

/** How many things the engine keeps in this browser. */
function localKeyCount(): number {
  try {
    return Object.keys(localStorage).filter((key) => key.startsWith("vesperlantium")).length;
  } catch {
    return 0;
  }
}
