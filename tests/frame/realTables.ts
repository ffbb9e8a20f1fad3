import type { JsonTable } from '../../src/engine/services/JsonTables';
import { DesignTables } from '../../src/frame/DesignTables';

/** The design tables as the game has them. Without the words: every text answers with its key. */
export const tables: Record<string, JsonTable> = { ...(await DesignTables.fetch()), Language: {} };
