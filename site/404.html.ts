import { tagged } from "../src/contract/builds.ts";

/** What a person reads at an address that has no page; frames of rooms still to be built show it too. */
export default `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>这一页还没有写好 · VESPERLANTIUM</title>
<link rel="icon" href="data:,">
<link rel="stylesheet" href="${tagged("/assets/fonts.css")}">
<link rel="stylesheet" href="${tagged("/assets/base.css")}">
<style>
  main { display: grid; align-content: center; justify-items: start; min-height: 100vh; min-height: 100svh; }
  main > * { margin-left: var(--indent); }
  h1 { font-size: var(--size-head); line-height: 3rem; letter-spacing: .04em; }
  p { margin-block: var(--s2) var(--s3); color: var(--ink-soft); }
</style>
<div class="aura"></div>
<main class="page">
<h1>这一页还没有写好</h1>
<p>它可能还在整理，也可能换了地方。你的记录都在原处。</p>
<a class="btn" href="/" target="_top">回到首页</a>
</main>
`;
