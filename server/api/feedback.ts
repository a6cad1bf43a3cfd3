/*
 * Stores one problem report as a row and answers with that row's number. Each field passes its
 * length check before the insert runs, so a refused report leaves nothing in the table.
 */
import { type Endpoint, record, text } from "../endpoint.ts";

/** A problem report; its number is shown to the person who sent it. */
export const feedback: Endpoint = {
  path: "/api/feedback",
  post({ db, now, body }) {
    const report = record(body);
    const issue = text(report.issue, "问题说明应为 10 到 1500 个字符。", { least: 10, most: 1500 });
    // A missing or null contact becomes an empty string, as the column is NOT NULL.
    const contact = text(report.contact ?? "", "联系方式最多 80 个字符。", { most: 80 });
    const appVersion = text(report.appVersion ?? "", "版本标记过长。", { most: 40 });
    const { lastInsertRowid } = db
      .prepare("INSERT INTO feedback (received_at, issue, contact, app_version) VALUES (?, ?, ?, ?)")
      .run(now.toISOString(), issue, contact, appVersion);
    return { json: { ok: true, id: Number(lastInsertRowid), message: "已收到，谢谢。" } };
  },
};
