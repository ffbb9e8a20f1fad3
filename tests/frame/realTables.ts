import type { JsonTable } from '../../src/engine/services/JsonTables';
import { tables as rows } from '../../src/resources/tables';

/** The design tables as the game has them. Without the words: every text answers with its key. */
export const tables: Record<string, JsonTable> = { ...rows, Language: {} };
