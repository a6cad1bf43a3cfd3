/** The five tabs in the order of the navigation. `label` names the open page, `caption` its button. */
export const NAV = [
  { id: "home", label: "每日运势", latin: "DOMUS", caption: "每日运势", icon: "i-arch" },
  { id: "reading", label: "魔法图书馆", latin: "LECTIO", caption: "魔法图书馆", icon: "i-book" },
  { id: "records", label: "魔法日记", latin: "MEMORIA", caption: "魔法日记", icon: "i-quill" },
  { id: "hub", label: "功能", latin: "ARS", caption: "功能", icon: "i-diamond" },
  { id: "profile", label: "档案与设置", latin: "PERSONA", caption: "我的", icon: "i-persona" },
] as const;

export type TabId = (typeof NAV)[number]["id"];

export function isTab(id: string): id is TabId {
  return NAV.some((tab) => tab.id === id);
}
