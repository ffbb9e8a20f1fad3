import type { Batch, BatchableElement, Batcher, Texture } from 'pixi.js';
import type { View } from './View';

/** Neighbouring quads of a view that show the same sheet; what the renderer puts into its batches. */
export class Strip implements BatchableElement {
  readonly batcherName = 'view';
  readonly topology = 'triangle-list';
  readonly blendMode = 'normal';
  readonly packAsQuad = false;

  /** The first quad in the view's lists, and how many follow. */
  from = 0;
  count = 0;
  glow = false;
  /** What was last painted with; the renderer learns of it when it puts the strip into a batch. */
  wanted: Texture;
  /** Quads it may grow to without the batches being built anew. */
  private room = 0;

  _textureId!: number;
  _attributeStart!: number;
  _indexStart!: number;
  _batcher!: Batcher;
  _batch!: Batch;

  constructor(
    readonly view: View,
    public texture: Texture,
  ) {
    this.wanted = texture;
  }

  get attributeSize(): number {
    return this.room * 4;
  }

  get indexSize(): number {
    return this.room * 6;
  }

  /** Whether what was painted has a place in the present batches. */
  get fits(): boolean {
    if (this.count > this.room || !this._batch) return false;
    return this.wanted === this.texture || this._batcher.checkAndUpdateTexture(this, this.wanted);
  }

  /** Before it goes into a batch. */
  settle(): void {
    this.texture = this.wanted;
    // Texts and figures change their number of quads all the time; a few to spare keep them in their place.
    if (this.count > this.room) this.room = this.count === 1 ? 1 : this.count + 4;
  }
}
