type Tables = Map<string, Buffer>;

/** The tables of a TrueType or OpenType file, and its four-byte kind. */
function readTables(font: Buffer) {
  const tables: Tables = new Map();
  for (let at = 12; at < 12 + 16 * font.readUInt16BE(4); at += 16) {
    const start = font.readUInt32BE(at + 8);
    const table = font.subarray(start, start + font.readUInt32BE(at + 12));
    tables.set(font.toString('latin1', at, at + 4), Buffer.from(table));
  }
  return { kind: font.subarray(0, 4), tables };
}

/** Checksums stay empty: the subsetter, which comes next, fills them in. */
function writeTables(kind: Buffer, tables: Tables) {
  const header = Buffer.alloc(12 + 16 * tables.size);
  kind.copy(header);
  header.writeUInt16BE(tables.size, 4);
  const parts: Buffer[] = [header];
  let start = header.length;
  for (const [index, [tag, table]] of [...tables].entries()) {
    const at = 12 + 16 * index;
    header.write(tag, at, 'latin1');
    header.writeUInt32BE(start, at + 8);
    header.writeUInt32BE(table.length, at + 12);
    const padding = Buffer.alloc(-table.length & 3);
    parts.push(table, padding);
    start += table.length + padding.length;
  }
  return Buffer.concat(parts);
}

/** Names for Windows, which every system reads: copyright, family, style, id, full name, PostScript name. */
function nameTable(family: string, style: string, copyright: string) {
  const id = `${family}-${style}`.replaceAll(' ', '');
  const names = [copyright, family, style, id, `${family} ${style}`, '1.0', id];
  const texts = names.map((name) => Buffer.from(name, 'utf16le').swap16());
  const header = Buffer.alloc(6 + 12 * texts.length);
  header.writeUInt16BE(texts.length, 2);
  header.writeUInt16BE(header.length, 4);
  let offset = 0;
  for (const [id, text] of texts.entries()) {
    [3, 1, 0x409, id, text.length, offset].forEach((value, field) =>
      header.writeUInt16BE(value, 6 + 12 * id + 2 * field),
    );
    offset += text.length;
  }
  return Buffer.concat([header, ...texts]);
}

interface LineMetrics {
  ascent: number;
  descent: number;
}

const table = (tables: Tables, tag: string) => {
  const found = tables.get(tag);
  if (!found) throw new Error(`The font has no table ${tag}.`);
  return found;
};

/** How far a font reaches above and below its baseline, in parts of its size. */
export function lineMetrics(font: Buffer): LineMetrics {
  const { tables } = readTables(font);
  const size = table(tables, 'head').readUInt16BE(18);
  const hhea = table(tables, 'hhea');
  return { ascent: hhea.readInt16BE(4) / size, descent: -hhea.readInt16BE(6) / size };
}

interface Changes extends LineMetrics {
  family: string;
  style: string;
  copyright: string;
}

/** Gives a font another name and other line metrics, in all the places where systems look for them. */
export function retouch(font: Buffer, { family, style, copyright, ascent, descent }: Changes) {
  const { kind, tables } = readTables(font);
  const size = table(tables, 'head').readUInt16BE(18);
  const above = Math.round(ascent * size);
  const below = Math.round(descent * size);
  const hhea = table(tables, 'hhea');
  const os2 = table(tables, 'OS/2');
  [above, -below, 0].forEach((value, field) => {
    hhea.writeInt16BE(value, 4 + 2 * field);
    os2.writeInt16BE(value, 68 + 2 * field);
  });
  os2.writeUInt16BE(above, 74);
  os2.writeUInt16BE(below, 76);
  tables.set('name', nameTable(family, style, copyright));
  return writeTables(kind, tables);
}
