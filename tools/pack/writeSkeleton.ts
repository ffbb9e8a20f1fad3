import { createHash } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';
import { writeWhole } from './writeWhole';

/** Writes a skeleton's data among the packed resources and answers its address there. */
export function writeSkeleton(folder: string, name: string, skeleton: SkeletonJson): string {
  const json = JSON.stringify(skeleton);
  const address = `skeletons/${name}-${createHash('sha1').update(json).digest('hex').slice(0, 8)}.json`;
  mkdirSync(path.join(folder, 'skeletons'), { recursive: true });
  writeWhole(path.join(folder, address), json);
  return address;
}
