/** A font file as its tables. */
export type Tables = Map<string, Buffer>;

export function readTables(file: Buffer): Tables {
  const tables: Tables = new Map();
  for (let entry = 12; entry < 12 + 16 * file.readUInt16BE(4); entry += 16) {
    const start = file.readUInt32BE(entry + 8);
    tables.set(file.toString("latin1", entry, entry + 4), file.subarray(start, start + file.readUInt32BE(entry + 12)));
  }
  return tables;
}

export function writeTables(tables: Tables): Buffer {
  const sorted = [...tables].sort(([a], [b]) => (a < b ? -1 : 1));
  const power = 2 ** Math.floor(Math.log2(sorted.length)) * 16;
  const head = Buffer.alloc(12 + 16 * sorted.length);
  head.writeUInt32BE(0x00010000);
  [sorted.length, power, Math.log2(power / 16), sorted.length * 16 - power].map((value, index) =>
    head.writeUInt16BE(value, 4 + 2 * index),
  );
  let offset = head.length;
  const bodies = sorted.map(([tag, body], index) => {
    const padded = Buffer.concat([body, Buffer.alloc(-body.length & 3)]);
    const entry = 12 + 16 * index;
    head.write(tag, entry, "latin1");
    head.writeUInt32BE(checksum(padded), entry + 4);
    head.writeUInt32BE(offset, entry + 8);
    head.writeUInt32BE(body.length, entry + 12);
    offset += padded.length;
    return padded;
  });
  return Buffer.concat([head, ...bodies]);
}

/** Whole numbers in a row, as fonts write them; a negative one is written as its complement. */
export function numbers(bytes: 2 | 4, values: Iterable<number>): Buffer {
  const list = [...values];
  const written = Buffer.alloc(bytes * list.length);
  for (const [index, value] of list.entries()) {
    if (bytes === 2) written.writeUInt16BE(value & 0xffff, 2 * index);
    else written.writeUInt32BE(value >>> 0, 4 * index);
  }
  return written;
}

function checksum(table: Buffer): number {
  let sum = 0;
  for (let at = 0; at < table.length; at += 4) sum = (sum + table.readUInt32BE(at)) >>> 0;
  return sum;
}
