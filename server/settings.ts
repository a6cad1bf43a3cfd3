export type Settings = {
  /** loopback unless told otherwise: the journal and the birth data on this machine are one person's */
  host: string;
  port: number;
  dataDir: string;
  publicDir: string;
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
  };
}
