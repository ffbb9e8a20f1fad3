import type { MakeWave, Wave } from '../engine/sound/Wave';

const files = import.meta.glob<MakeWave>('/resources/audios/**/*.ts', { eager: true, import: 'default' });

/** The sound at a path; null when there is none. */
export const makeWave = (path: string): Wave | null => files[`/resources/${path}.ts`]?.() ?? null;
