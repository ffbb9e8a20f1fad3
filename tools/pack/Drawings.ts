import type { Picture } from '#drawing/Picture';
import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';

/** What one source draws: its pictures by the path that the code loads, its skeleton if it is a figure, and what failed. */
export interface Drawings {
  pictures: Map<string, Picture>;
  skeleton?: SkeletonJson;
  faults: string[];
}
