import { published } from "../../../../platform/publish.ts";

/** What a module of this page publishes, or the failure that names the module. It is looked for at each call. */
// biome-ignore lint/suspicious/noExplicitAny: a caller that doesn't say which module it expects gets what is there
export function moduleOf<T = Record<string, any>>(name: string, title: string): T {
  const module = published<T>(name);
  if (!module) throw new Error(`${title}模块未载入`);
  return module;
}
