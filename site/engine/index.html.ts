import { tagged } from "../../src/contract/builds.ts";

export default `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>VESPERLANTIUM</title>
<link rel="icon" href="data:,">
<link rel="stylesheet" href="${tagged("/assets/fonts.css")}">
<link rel="stylesheet" href="${tagged("/assets/base.css")}">
<main class="page"><h1 class="gate__title">VESPERLANTIUM</h1></main>
`;
