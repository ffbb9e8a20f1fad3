import { fill } from '#engine/fill';
import { type AtlasInfo, type Manifest, type PictureInfo, sheetImage } from '#engine/resources/Manifest';
import type { ResourceSource } from '#engine/resources/Resources';
import { Skeleton } from '#engine/skeleton/Skeleton';
import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';
import { findPrefab } from '#resources/prefabs';
import { fetchJson } from './fetchFile';
import type { Fonts } from './letters/Fonts';
import { Sheet } from './sheets/Sheet';

/** The packed resources, brought over the network as they are needed. */
export class PageResources implements ResourceSource {
  readonly prefab = findPrefab;
  /** Told when the game is written in another font. */
  onFont: () => void = () => {};

  private readonly sheets = new Map<string, Sheet>();
  private readonly skeletons = new Map<string, Skeleton>();
  /** Data that several figures have in common, by its address. */
  private readonly shared = new Map<string, Promise<Partial<SkeletonJson>>>();
  private readonly coming = new Map<string, Promise<void>>();

  private constructor(
    private readonly folder: string,
    private readonly manifest: Manifest,
    private readonly fonts: Fonts,
  ) {}

  static async open(folder: string, fonts: Fonts): Promise<PageResources> {
    // Its name changes with its content.
    const { href } = document.querySelector<HTMLLinkElement>('#manifest')!;
    return new PageResources(folder, await fetchJson(href), fonts);
  }

  /** Whether something is on its way. */
  get isBusy(): boolean {
    return this.coming.size > 0 || [...this.sheets.values()].some(sheet => sheet.isComing);
  }

  picture(path: string): PictureInfo | null {
    return this.manifest.pictures[path] ?? null;
  }

  skeleton(path: string): Skeleton | null {
    return this.skeletons.get(path) ?? null;
  }

  sheet(atlas: string): Sheet {
    let sheet = this.sheets.get(atlas);
    if (!sheet) {
      const info: AtlasInfo = this.manifest.atlases[atlas];
      this.sheets.set(atlas, (sheet = new Sheet(this.folder + sheetImage(atlas), info)));
    }
    return sheet;
  }

  /** Rejects when one of them can't be had, but not before all others have come. */
  fetch(paths: readonly string[]): Promise<void> | void {
    const missing = paths.flatMap(path => this.missing(path));
    if (missing.length > 0) return allOf(missing);
  }

  /** After the graphics card has forgotten everything. */
  bringAgain(): void {
    for (const sheet of this.sheets.values()) {
      if (!sheet.isThere) continue;
      sheet.unload();
      sheet.need();
    }
  }

  private missing(path: string): Promise<void>[] {
    const { pictures, skeletons, fonts } = this.manifest;
    if (path in pictures) return this.sheetsToBring([pictures[path].atlas]);
    if (path in skeletons) {
      const sheets = this.sheetsToBring(skeletons[path].atlases);
      return this.skeletons.has(path) ? sheets : [this.once(path, () => this.bringSkeleton(path)), ...sheets];
    }
    if (path in fonts) return [this.fonts.load(fonts[path], this.folder).then(() => this.onFont())];
    if (path.startsWith('https://')) return [this.once(path, () => this.bringFromElsewhere(path))];
    return [Promise.reject(new Error(`There is nothing at "${path}"`))];
  }

  /** A picture that was not packed, by its address; it is known once it is there. */
  private async bringFromElsewhere(address: string): Promise<void> {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`${address}: ${answer.status} ${answer.statusText}`);
    const { width, height } = await createImageBitmap(await answer.blob());
    this.sheets.set(address, new Sheet(address, { width, height, scale: 1 }));
    this.manifest.pictures[address] = { width, height, atlas: address, frame: [0, 0, width, height] };
    await this.sheet(address).bring();
  }

  private sheetsToBring(atlases: readonly string[]): Promise<void>[] {
    return atlases
      .map(atlas => this.sheet(atlas))
      .filter(sheet => !sheet.isThere)
      .map(sheet => sheet.bring());
  }

  private async bringSkeleton(path: string): Promise<void> {
    const [own, ...shared] = this.manifest.skeletons[path].data;
    const parts = [fetchJson(this.folder + own), ...shared.map(file => this.sharedData(file))];
    const json: SkeletonJson = Object.assign({}, ...(await Promise.all(parts)));
    fill(this.manifest.pictures, json.pictures!);
    this.skeletons.set(path, new Skeleton(path, json));
  }

  private sharedData(file: string): Promise<Partial<SkeletonJson>> {
    let data = this.shared.get(file);
    if (!data) {
      data = fetchJson(this.folder + file);
      data.catch(() => this.shared.delete(file));
      this.shared.set(file, data);
    }
    return data;
  }

  private once(path: string, bring: () => Promise<void>): Promise<void> {
    let coming = this.coming.get(path);
    if (!coming) this.coming.set(path, (coming = bring().finally(() => this.coming.delete(path))));
    return coming;
  }
}

async function allOf(work: Promise<void>[]): Promise<void> {
  for (const result of await Promise.allSettled(work)) if (result.status === 'rejected') throw result.reason;
}
