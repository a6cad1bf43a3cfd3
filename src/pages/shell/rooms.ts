import { html } from "../../ui/html.ts";
import { altar } from "./altar/room.ts";
import { seventyTwoAngels } from "./angels/room.ts";
import { astroMap } from "./astro-map/room.ts";
import { breath } from "./breath/room.ts";
import { closedDialogs, closedPanel, closedTab } from "./closed.ts";
import { compare } from "./compare/room.ts";
import { cycles } from "./cycles/room.ts";
import { dialogs } from "./dialogs/room.ts";
import { divinationDialogs } from "./divination/dialogs.ts";
import { divination } from "./divination/room.ts";
import { divineNames } from "./divine-names/room.ts";
import { fortune } from "./fortune/room.ts";
import type { House } from "./frame/rooms.ts";
import { guardian } from "./guardian/room.ts";
import { guidance } from "./guidance/room.ts";
import { hourAngels } from "./hours/room.ts";
import { hub } from "./hub/room.ts";
import { moduleTabs } from "./hub/tabs.ts";
import { instruments } from "./instruments/room.ts";
import { journal } from "./journal/room.ts";
import { angelMessages } from "./messages/room.ts";
import { palm } from "./palm/room.ts";
import { profiles } from "./profiles/room.ts";
import { savedProfiles } from "./profiles/saved.ts";
import { psalms } from "./psalms/room.ts";
import { quiz } from "./quiz/room.ts";
import { rituals } from "./rituals/room.ts";
import { runner } from "./runner/room.ts";
import { squares } from "./squares/room.ts";
import { tarot } from "./tarot/room.ts";
import { tree } from "./tree/room.ts";
import { updates } from "./updates/room.ts";
import { vault } from "./vault/room.ts";
import { volumes } from "./volumes/room.ts";

/** All rooms of the shell in reading order. A room that opens takes the place of its closed one. */
export const rooms: House = {
  tabs: {
    home: fortune,
    reading: closedTab("LECTIO", html`魔法<em>图书馆</em>`),
    records: journal,
    hub: hub({
      cyclePanel: cycles(astroMap),
      altarPanel: altar,
      guidancePanel: guidance({
        双人星盘适配: compare,
        神秘学家测试: quiz,
      }),
      archivePanel: moduleTabs({
        已保存档案: savedProfiles,
        学习天赋测试: palm,
        神秘学家测试: quiz,
        生命之树源质共振: tree,
        个人护符诗篇: psalms,
        双人星盘适配: compare,
        天使讯息: angelMessages,
        幻方工具: squares,
      }),
      ritualPanel: rituals,
      instrumentsPanel: moduleTabs(
        {
          Vesper道具: instruments,
          诗篇检索: closedPanel("诗篇检索"),
          "72天使值班表": seventyTwoAngels,
          时辰天使: hourAngels,
          神名检索: divineNames,
        },
        "Vesper道具",
      ),
      divinationPanel: divination,
      guardianPanel: guardian,
    }),
    profile: profiles,
  },
  everywhere: [
    dialogs,
    updates,
    breath,
    runner,
    volumes,
    tarot,
    divinationDialogs,
    vault,
    closedDialogs({
      "open-book": "阅读器",
      reader: "阅读器",
      "reader-help": "阅读说明",
      "open-library": "馆藏总览",
      "spirit-encyclopedia": "天使恶魔与圣徒百科",
    }),
  ],
};
