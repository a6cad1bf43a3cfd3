export type Settings = {
  /** loopback unless told otherwise: the journal and the birth data on this machine are one person's */
  host: string;
  port: number;
  dataDir: string;
  publicDir: string;
  textService?: TextService;
};

/** The language model that explains pages, behind the widespread chat-completions interface. */
export type TextService = {
  enabled: boolean;
  /** empty while none is connected */
  url: string;
  model: string;
  /** a service on the same machine needs none */
  key: string;
};

export function readSettings(env: Record<string, string | undefined>): Settings {
  const port = Number(env.PORT || 4180);
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`PORT 应是 0 到 65535 之间的整数，现在是“${env.PORT}”。`);
  }
  return {
    host: env.HOST || "127.0.0.1",
    port,
    dataDir: env.DATA_DIR || "data",
    publicDir: env.PUBLIC_DIR || "public",
    textService: readTextService(env),
  };
}

function readTextService(env: Record<string, string | undefined>): TextService {
  const given = (name: string) => env[name]?.trim() ?? "";
  const url = given("AI_URL");
  // The address itself is not repeated: it may carry a key.
  if (url && !(URL.canParse(url) && /^https?:/.test(url))) throw new Error("AI_URL 应是文字服务的完整网址。");
  if (url && !given("AI_MODEL")) throw new Error("填了 AI_URL，还要用 AI_MODEL 写明模型的名字。");
  return { enabled: given("AI_ENABLED") !== "0", url, model: given("AI_MODEL"), key: given("AI_KEY") };
}
