/*
 * Builds the text of the update manifest: a typed object is turned into JSON and exported as a
 * string. The UpdateManifest type lets the compiler catch a misspelt or missing field, which plain
 * JSON could not.
 */
import type { UpdateManifest } from "../../src/core/updates/records.ts";

const manifest: UpdateManifest = {
  latestVersion: "3.0.0",
  minVersion: "3.0.0",
  notes: [
    "这是一份示例清单：其中的版本与当前版本相同，所以不会提示更新。",
    "可用字段：latestVersion、minVersion、notes、downloadUrl、sha256、publishedAt、mandatory。",
    "正式发布时，请填写真实的版本号、更新说明、安装包地址与校验值。",
    "网页端只打开清单里的真实下载地址；桌面端由外层应用下载并安装。",
  ],
  downloadUrl: "",
  sha256: "",
  publishedAt: "2026-10-31T00:00:00+08:00",
  mandatory: false,
};

export default JSON.stringify(manifest, null, 2);
