import type { MakeWave, Wave } from '../engine/sound/Wave';

/** Names, and what makes their sounds. */
type Family = Record<string, MakeWave>;

/** Files without a default export hold what several sounds share. */
const files = import.meta.glob<{ default?: MakeWave | Family }>('/resources/audios/**/*.ts', { eager: true });

const sounds = new Map<string, MakeWave>();
for (const [file, { default: made }] of Object.entries(files)) {
  const path = file.slice('/resources/'.length, -'.ts'.length);
  if (typeof made === 'function') sounds.set(path, made);
  else for (const [name, make] of Object.entries(made ?? {})) sounds.set(path.replace(/\w+$/, name), make);
}

/**
 * The sound at a path; null when there is none. The path is that of its file under `resources/`, without the ending; a file can
 * also hold a family of sounds by name.
 */
export const makeWave = (path: string): Wave | null => sounds.get(path)?.() ?? null;

/** The paths of all sounds. */
export const soundPaths = (): string[] => [...sounds.keys()];
