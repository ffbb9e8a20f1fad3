import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fill } from '#engine/fill';
import type { Manifest, PictureInfo } from '#engine/resources/Manifest';
import type { ResourceSource } from '#engine/resources/Resources';
import { Skeleton } from '#engine/skeleton/Skeleton';
import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';
import { findPrefab } from './prefabs';

/** The packed resources as files, for games without a page: whatever is asked for is there at once, and pixels are not needed. */
export class DiskResources implements ResourceSource {
  readonly prefab = findPrefab;
  private readonly manifest: Manifest;
  private readonly skeletons = new Map<string, Skeleton>();

  constructor(private readonly folder = path.resolve('build/resources')) {
    const file = path.join(folder, 'manifest.json');
    if (!existsSync(file)) throw new Error(`There are no packed resources in ${folder}: run "npm run pack" first`);
    this.manifest = this.read('manifest.json');
  }

  picture(path: string): PictureInfo | null {
    return this.manifest.pictures[path] ?? null;
  }

  skeleton(path: string): Skeleton | null {
    let skeleton = this.skeletons.get(path);
    if (!skeleton && path in this.manifest.skeletons) {
      const parts = this.manifest.skeletons[path].data.map(file => this.read(file));
      const json: SkeletonJson = Object.assign({}, ...parts);
      fill(this.manifest.pictures, json.pictures!);
      skeleton = new Skeleton(path, json);
      this.skeletons.set(path, skeleton);
    }
    return skeleton ?? null;
  }

  fetch(paths: readonly string[]): Promise<void> | void {
    const { pictures, skeletons, fonts } = this.manifest;
    const missing = paths.find(path => !(path in pictures || path in skeletons || path in fonts));
    if (missing !== undefined) return Promise.reject(new Error(`There is nothing at "${missing}"`));
  }

  private read(file: string) {
    return JSON.parse(readFileSync(path.join(this.folder, file), 'utf8'));
  }
}
