import {
  HOME_OVERLAY,
  LEGAL_HEADING,
  LEGAL_UPDATED,
  PROFILE_IDENTITY,
  QUOTE_META,
  READING_OVERLAY,
  RECORDS_OVERLAY,
} from "../../../../../content/shell/overlay.ts";
import { CURRENT_PROFILE_KEY, PROFILES_KEY, type SavedProfile } from "../../../../contract/profiles.ts";
import type { ShellData, SiteContent } from "../../../../contract/shell.ts";
import type { ShellProfileMirror } from "../state.ts";

type Sources = {
  content: SiteContent | undefined;
  messages: readonly string[] | undefined;
  /** milliseconds since 1970 */
  now: number;
  read: (key: string) => string | null;
};

const DAY_MS = 86_400_000;

/** Lays the content lists, the day's message and the current profile over the shell's structure, once, at boot. */
export function applySiteContent(kesh: ShellData, mirror: ShellProfileMirror, sources: Sources): void {
  const { content, messages = [], now, read } = sources;
  if (!content) return;
  const { home, reading, records, profile } = kesh;
  Object.assign(home, HOME_OVERLAY, { practices: (content.practices ?? []).map((card) => ({ ...card })) });
  // The message changes with the UTC day, for both pages alike.
  const message = messages[Math.floor(now / DAY_MS) % messages.length];
  if (message) home.quote = { text: message, meta: QUOTE_META };
  Object.assign(reading, READING_OVERLAY);
  const { methodRows, ...journal } = RECORDS_OVERLAY;
  Object.assign(records, journal);
  records.method.rows = methodRows;
  if (content.volumes?.length) kesh.volumes = content.volumes;
  applyStatement(kesh, content.disclaimer);

  profile.identity = { ...PROFILE_IDENTITY };
  profile.files = filesOf();
  const current = currentProfile(read);
  if (current) {
    const name = current.name || mirror.name;
    const birth = [current.birthDate, current.birthTime].filter(Boolean).join(" ") || mirror.birth;
    // Somebody else was chosen on the engine page: the place that is remembered here is not theirs.
    if (name !== mirror.name || birth !== mirror.birth) mirror.place = "";
    Object.assign(mirror, { name, birth });
    profile.identity.name = current.name || "本机档案";
    profile.identity.id = current.id ? `档案 · ${current.id.slice(-8)}` : "本机档案";
    profile.files = filesOf(current);
  }
  profile.vault = vaultMirrored(read)
    ? { status: "已存在本机加密镜像", password: "已设置", last: "—" }
    : { status: "未备份", password: "未设置", last: "—" };
}

/** Replaces the usage statement's sections by whole paragraphs. */
export function applyStatement({ legal }: ShellData, paragraphs: readonly string[] | undefined): void {
  if (!paragraphs?.length) return;
  legal.updated = LEGAL_UPDATED;
  legal.sections = paragraphs.map((p, index) => ({ h: `${LEGAL_HEADING}${index + 1}`, p }));
}

function filesOf(profile?: Partial<SavedProfile>): ShellData["profile"]["files"] {
  return [
    { k: "常用名称", v: profile?.name || "未填写" },
    { k: "出生日期", v: profile?.birthDate || "未填写" },
    { k: "常用地点", v: "未填写" },
  ];
}

/** The engine isn't running yet at boot, so its stored profiles are read as they lie; unreadable ones count as none. */
function currentProfile(read: Sources["read"]): Partial<SavedProfile> | undefined {
  try {
    const profiles = JSON.parse(read(PROFILES_KEY) || "{}")?.profiles;
    if (!Array.isArray(profiles)) return undefined;
    const id = read(CURRENT_PROFILE_KEY) ?? "";
    const found = profiles.find((profile) => profile?.id === id) ?? profiles[0];
    return found && typeof found === "object" ? textsOf(found) : undefined;
  } catch {
    return undefined;
  }
}

function textsOf(profile: Record<string, unknown>): Partial<SavedProfile> {
  return Object.fromEntries(Object.entries(profile).filter(([, value]) => typeof value === "string"));
}

function vaultMirrored(read: Sources["read"]): boolean {
  try {
    return Boolean(read("vesperlantium-vault-v1"));
  } catch {
    return false;
  }
}
