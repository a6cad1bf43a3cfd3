/**
 * The vault's tutorial picture, put together from the vault's own screen, so that people find in the page what the
 * picture shows. With the site running: `node --import tsx workshop/vault/guide.ts http://127.0.0.1:4180`
 */
import { mkdirSync } from "node:fs";
import { dirname } from "node:path";
import { openBrowser } from "../browser.ts";

/**
 * A relative path, so run the script from the directory that contains site.
 */
const FILE = "site/engine/assets/tutorials/data-vault-guide-20260909.112.jpg";

/** Each step with the part of the screen that it speaks of. */
const STEPS = [
  { title: "备份", text: "点“立即加密备份”，生成口令。", shows: "#dataVaultBackup" },
  { title: "抄口令", text: "六组字，一组一组抄在纸上，收进抽屉。不要和恢复包放在一起。", shows: ".keyslip" },
  {
    title: "存恢复包",
    text: "点“保存恢复包到手机”。不行就点“复制恢复包文本”，贴进备忘录。",
    shows: "#dataVaultDownload, #dataVaultCopyPackage",
  },
  {
    title: "恢复",
    text: "在新手机上打开保险箱，填口令，导入恢复包。几份档案一起回来。",
    shows: ".field--code, label:has(#dataVaultFile)",
  },
];

/**
 * The variables used here are not defined here; they come from the vault page's own stylesheets,
 * which must stay loaded when the body is replaced.
 */
const LOOK = `
body { overflow: visible; background: #050403; }
.primer { width: 360px; padding: 1.25rem 1.5rem 1.5rem; background: radial-gradient(28rem 24rem at 20% 0, var(--warmth), #150d06 46%, var(--ground)); }
.primer h2 { margin: .25rem 0 var(--s2); font-size: 1.875rem; line-height: 2.5rem; font-weight: 300; }
.primer .steps { gap: var(--s3); margin-top: var(--s2); padding-top: var(--s3); border-top: 1px solid; border-image: var(--rule) 1; }
.primer .steps li { color: var(--ink); line-height: 1.625rem; font-size: 1rem; text-wrap: wrap; }
.primer ::placeholder { color: transparent; }
.primer .steps li::before { line-height: 1.625rem; }
.primer .steps b:not(.keyslip b) { display: block; font-size: 1.125rem; }
.primer__screen { display: flex; flex-wrap: wrap; gap: var(--s1) var(--s3); margin-top: .75rem; }
.primer__screen > :is(.btn--seal, .field, .keyslip) { flex: 1 1 100%; }
.primer .keyslip { display: grid; padding: 1.5rem var(--s2) 1.75rem; }
.primer .keyslip b { padding: 0; font-size: 1.25rem; line-height: 2rem; }
.primer__foot { margin-top: var(--s3); padding-top: .75rem; border-top: 1px solid var(--hair); font-size: var(--size-note); line-height: 1.625rem; color: var(--ink-soft); }`;

const browser = await openBrowser();
/**
 * At a scale of 3, a width of 360 becomes 1080 pixels in the picture.
 */
const page = await browser.newPage({
  viewport: { width: 360, height: 800 },
  deviceScaleFactor: 3,
  locale: "zh-CN",
  reducedMotion: "reduce",
});
// The leading slash drops any path in the given address, so a base ending in /foo still opens
// /engine/.
await page.goto(new URL("/engine/", process.argv[2] ?? "http://127.0.0.1:4180").href);

/**
 * Copies the markup of every match inside the vault, in page order. The :is() keeps a
 * comma-separated list within the vault. It does not wait for elements, and no match gives an
 * empty string rather than an error, so a renamed id leaves a step without its screen part.
 */
const cut = async (selector: string) =>
  (await page.locator(`#dataVault :is(${selector})`).evaluateAll((parts) => parts.map((part) => part.outerHTML))).join(
    "",
  );
const steps = [];
for (const { title, text, shows } of STEPS) {
  steps.push(`<li><div><b>${title}</b>${text}<div class="primer__screen">${await cut(shows)}</div></div></li>`);
}
/**
 * Texts go in as raw markup, unescaped.
 */
const primer = `<style>${LOOK}</style><article class="primer">
<p class="caps">DATA VAULT</p><h2>数据保险箱教程</h2>${await cut(".pair")}<ol class="steps">${steps.join("")}</ol>
<p class="primer__foot">恢复包里只有出生档案，没有魔法日记。这张图只讲方法，不能恢复数据。</p></article>`;
// All cutting must be finished by now, because this removes the vault from the page.
await page.evaluate((markup) => {
  document.body.className = "";
  document.body.innerHTML = markup;
}, primer);
// The new markup may call for fonts not yet loaded; without this wait the picture could show
// fallback letters.
await page.evaluate(() => document.fonts.ready);
await page.waitForLoadState("networkidle");
mkdirSync(dirname(FILE), { recursive: true });
// Captures the whole element, even where it is taller than the 800 viewport.
await page.locator(".primer").screenshot({ path: FILE, type: "jpeg", quality: 82 });
await browser.close();
console.log(FILE);
