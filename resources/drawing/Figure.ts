import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';
import type { Picture } from './Picture';

/**
 * What a module under `resources/spine/` exports by default: a function that builds the skeleton which the code loads by
 * the module's path without its ending, and the pictures that its regions name by `path`.
 */
export interface Figure {
  skeleton: SkeletonJson;
  pictures: Record<string, Picture>;
}
