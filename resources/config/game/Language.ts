/** Every text of the game in its three languages, gathered from `resources/texts`. */

/** How a text is written there: key: ['简体', '繁體', 'English']. */
type Text = readonly [zh: string, zh_tw: string, en: string];

const files = import.meta.glob<Record<string, Text>>('../../texts/**/*.ts', { eager: true, import: 'default' });
const rows: Record<string, { zh: string; zh_tw: string; en: string }> = {};

for (const [file, texts] of Object.entries(files)) {
  for (const [key, [zh, zh_tw, en]] of Object.entries(texts)) {
    if (rows[key]) throw new Error(`The text "${key}" of ${file} is already written in another file.`);
    rows[key] = { zh, zh_tw, en };
  }
}

export default rows;
