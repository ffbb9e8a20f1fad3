import { createHash } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';
import { writeWhole } from './writeWhole';

/** Characters from which on movements have a file of their own. */
const LARGE = 200_000;

/**
 * Writes a skeleton's data among the packed resources and answers its addresses there. The eight heroes move alike: what is large
 * and the same is loaded once.
 */
export function writeSkeleton(folder: string, name: string, { animations, ...figure }: SkeletonJson): string[] {
  const write = (name: string, part: Partial<SkeletonJson>) => {
    const json = JSON.stringify(part);
    const address = `skeletons/${name}-${createHash('sha1').update(json).digest('hex').slice(0, 8)}.json`;
    writeWhole(path.join(folder, address), json);
    return address;
  };
  mkdirSync(path.join(folder, 'skeletons'), { recursive: true });
  if (JSON.stringify(animations).length < LARGE) return [write(name, { ...figure, animations })];
  return [write(name, figure), write('movements', { animations })];
}
