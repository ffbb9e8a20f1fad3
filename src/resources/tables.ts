import type { JsonTable } from '../engine/services/JsonTables';

/** The rows of all design tables, by name: a module of its own, so that the page fetches one file and not one for each. */
const files = import.meta.glob<JsonTable>(['/resources/config/game/*.{json,ts}', '!**/Language.ts'], {
  eager: true,
  import: 'default',
});

export const tables: Record<string, JsonTable> = Object.fromEntries(
  Object.entries(files).map(([file, rows]) => [file.slice(file.lastIndexOf('/') + 1, file.lastIndexOf('.')), rows]),
);
