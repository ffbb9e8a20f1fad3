import type { MakeWave, Wave } from '#engine/sound/Wave';

/** Names, and what makes their sounds. */
type Family = Record<string, MakeWave>;

const files = import.meta.glob<MakeWave | Family>('/resources/audios/*/*.ts', {
  eager: true,
  import: 'default',
});

const sounds = new Map<string, MakeWave>();
/** The families, without those who speak: a voice may begin a moment late, a blow may not. */
const urgent: string[] = [];

for (const [file, made] of Object.entries(files)) {
  const path = file.slice('/resources/'.length, -'.ts'.length);
  if (typeof made === 'function') sounds.set(path, made);
  else {
    const family = Object.entries(made).map(([name, make]) => [path.replace(/\w+$/, name), make] as const);
    for (const [name, make] of family) sounds.set(name, make);
    if (!path.endsWith('/voices')) urgent.push(...family.map(([name]) => name));
  }
}

/**
 * The sound at a path; null when there is none. The path is that of its file under `resources/`, without the ending; a file can
 * also hold a family of sounds by name.
 */
export const makeWave = (path: string): Wave | null => sounds.get(path)?.() ?? null;

/** The paths of all sounds. */
export const soundPaths = (): string[] => [...sounds.keys()];

/** The paths of the effects that belong to their moment. */
export const urgentSounds = (): readonly string[] => urgent;
