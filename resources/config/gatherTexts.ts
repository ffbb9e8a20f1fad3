/** How a text is written in `resources/texts`: key: ['简体', '繁體', 'English']. */
type Text = readonly [zh: string, zh_tw: string, en: string];

/** Every text by its key. */
export type Texts = Record<string, { zh: string; zh_tw: string; en: string }>;

export function gatherTexts(files: Record<string, Record<string, Text>>): Texts {
  const rows: Texts = {};
  for (const [file, texts] of Object.entries(files)) {
    for (const [key, [zh, zh_tw, en]] of Object.entries(texts)) {
      if (rows[key]) throw new Error(`The text "${key}" of ${file} is already written in another file.`);
      if (en === undefined) throw new Error(`The text "${key}" of ${file} lacks a language.`);
      rows[key] = { zh, zh_tw, en };
    }
  }
  return rows;
}
