import type { Node } from '#engine/Node';
import type { PictureInfo } from '#engine/resources/Manifest';
import { Resources } from '#engine/resources/Resources';
import { Visual } from './Visual';

/** How a picture fills the node's box. "plain" stretches it, or keeps its borders when the picture has some. */
export type SpriteKind = 'plain' | 'tiled' | 'filled';

/** Which part of a "filled" picture is seen: from `start` over `range`, both 0 to 1. */
export interface Fill {
  direction: 'right' | 'up' | 'clockwise';
  start: number;
  range: number;
}

/** Shows a picture. Whichever path was set last is shown, however late its pixels arrive. */
export class Sprite extends Visual {
  private path = '';
  private shownAs: SpriteKind = 'plain';
  private part: Fill = { direction: 'right', start: 0, range: 1 };
  private natural = false;
  private shines = false;

  /** The path of the picture, with or without "/frame"; nothing is shown for "". */
  get picture(): string {
    return this.path;
  }
  set picture(path: string) {
    const plain = Resources.running.plain(path);
    if (plain === this.path) return;
    this.path = plain;
    if (this.node) this.fitNode();
    this.redraw();
  }

  get info(): PictureInfo | null {
    return Resources.running.picture(this.path);
  }

  get kind(): SpriteKind {
    return this.shownAs;
  }
  set kind(kind: SpriteKind) {
    this.shownAs = kind;
    this.redraw();
  }

  get fill(): Fill {
    return { ...this.part };
  }
  set fill(part: Partial<Fill>) {
    this.part = { ...this.part, ...part };
    this.shownAs = 'filled';
    this.redraw();
  }

  /** Keeps the node as large as the picture, also when the picture changes. */
  get rawSize(): boolean {
    return this.natural;
  }
  set rawSize(value: boolean) {
    this.natural = value;
    if (this.node) this.fitNode();
  }

  /** Adds its light to what lies below instead of covering it. */
  get glow(): boolean {
    return this.shines;
  }
  set glow(glow: boolean) {
    this.shines = glow;
    this.redraw();
  }

  override get assets(): readonly string[] {
    return this.path === '' ? [] : [this.path];
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.fitNode();
  }

  /** A node without a size of its own takes that of its first picture. */
  private fitNode(): void {
    const { node, info } = this;
    if (info && (this.natural || (node.width === 0 && node.height === 0))) node.size = info;
  }
}
