import type { JsonTable } from '#engine/services/JsonTables';
import { tables as rows } from '#resources/tables';

/** The design tables as the game has them. Without the words: every text answers with its key. */
export const tables: Record<string, JsonTable> = { ...rows, Language: {} };
