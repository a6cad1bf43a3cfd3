import { PALM_TITLE, palmPromise, palmTest } from "../src/pages/engine/palm/markup.ts";
import { standalonePage } from "../src/ui/standalone.ts";

/** The palm test as a page of its own. */
export default standalonePage({
  title: `${PALM_TITLE} · RIRUDEDEDAV`,
  style: "/palm-talent.css",
  scripts: ["/assets/palm-frame.js", "/assets/mystic-talent.js"],
  body: `<section id="mysticTalentTest">
<header class="palm-head"><p class="caps">RIRUDEDEDAV · LOCAL VISION</p><h1>${PALM_TITLE}</h1><p class="palm-badge">本机像素分析</p>
${palmPromise}</header>
${palmTest({ level: 2, notes: ["历史参考", "图像方法", "隐私"], steps: true })}
</section>`,
});
