/** The characters that a font (TrueType or OpenType, unpacked) has shapes for, read from its character map. */
export function charactersOf(font: Buffer): Set<number> {
  const characters = new Set<number>();
  for (const map of characterMaps(font)) {
    if (map.readUInt16BE(0) === 4) readSegments(map, characters);
    if (map.readUInt16BE(0) === 12) readGroups(map, characters);
  }
  return characters;
}

function characterMaps(font: Buffer): Buffer[] {
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, i) => font.subarray(12 + i * 16, 28 + i * 16));
  const entry = tables.find(table => table.toString('latin1', 0, 4) === 'cmap');
  if (!entry) return [];
  const cmap = font.subarray(entry.readUInt32BE(8));
  return Array.from({ length: cmap.readUInt16BE(2) }, (_, i) => cmap.subarray(cmap.readUInt32BE(8 + i * 8)));
}

/** Format 4: the characters up to U+FFFF in segments, each with its own way to a glyph; glyph 0 is "missing". */
function readSegments(map: Buffer, characters: Set<number>): void {
  const size = map.readUInt16BE(6);
  for (let segment = 0; segment < size; segment += 2) {
    const end = map.readUInt16BE(14 + segment);
    const start = map.readUInt16BE(16 + size + segment);
    const delta = map.readUInt16BE(16 + size * 2 + segment);
    const offsetAt = 16 + size * 3 + segment;
    const offset = map.readUInt16BE(offsetAt);
    for (let code = start; code <= end && code !== 0xffff; code++) {
      const glyph = offset === 0 ? (code + delta) & 0xffff : map.readUInt16BE(offsetAt + offset + (code - start) * 2);
      if (glyph !== 0) characters.add(code);
    }
  }
}

/** Format 12: ranges of characters of any size. */
function readGroups(map: Buffer, characters: Set<number>): void {
  for (let i = 0; i < map.readUInt32BE(12); i++) {
    const at = 16 + i * 12;
    for (let code = map.readUInt32BE(at); code <= map.readUInt32BE(at + 4); code++) characters.add(code);
  }
}
