import { mkdirSync } from "node:fs";
import { join } from "node:path";
import Database from "better-sqlite3";

export type Db = Database.Database;

/** Each step runs once, in order; a step that has shipped is never edited, only followed by another. */
const STEPS = [
  `CREATE TABLE feedback (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     received_at TEXT NOT NULL,
     issue TEXT NOT NULL,
     contact TEXT NOT NULL,
     app_version TEXT NOT NULL
   ) STRICT;
   CREATE TABLE telemetry (
     id INTEGER PRIMARY KEY AUTOINCREMENT,
     received_at TEXT NOT NULL,
     event TEXT NOT NULL,
     detail TEXT NOT NULL,
     outcome TEXT NOT NULL,
     session TEXT NOT NULL,
     visitor TEXT NOT NULL,
     started_at TEXT NOT NULL,
     duration_ms INTEGER NOT NULL,
     app_version TEXT NOT NULL
   ) STRICT;`,
  // Ordered by digest, so that nothing tells in which order they came.
  `CREATE TABLE ai_answers (
     digest TEXT PRIMARY KEY,
     day TEXT NOT NULL,
     sealed BLOB NOT NULL
   ) STRICT, WITHOUT ROWID;`,
];

export function openDatabase(dataDir: string): Db {
  mkdirSync(dataDir, { recursive: true });
  const db = new Database(join(dataDir, "vesperlantium.sqlite"));
  db.pragma("journal_mode = WAL");
  db.pragma("busy_timeout = 5000");
  // A report that was acknowledged is on the disk, also after a power cut.
  db.pragma("synchronous = FULL");
  db.transaction(() => {
    const done = db.pragma("user_version", { simple: true }) as number;
    if (done > STEPS.length) throw new Error("数据库来自更新的版本，请先更新程序。");
    for (const step of STEPS.slice(done)) db.exec(step);
    db.pragma(`user_version = ${STEPS.length}`);
  }).immediate();
  return db;
}
