import type { JsonTable } from '#engine/services/JsonTables';

const files = import.meta.glob<JsonTable>(['/resources/config/game/*.{json,ts}', '!**/Language.ts'], {
  eager: true,
  import: 'default',
});

/** The rows of all design tables, by name. The texts belong to the language service. */
export const tables: Record<string, JsonTable> = Object.fromEntries(
  Object.entries(files).map(([file, rows]) => [file.slice(file.lastIndexOf('/') + 1, file.lastIndexOf('.')), rows]),
);
