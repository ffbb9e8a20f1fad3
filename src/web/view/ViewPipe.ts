import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from 'pixi.js';
import { Sheet } from '#web/sheets/Sheet';
import type { View } from './View';

/** Brings views into the renderer's batches. */
export class ViewPipe implements RenderPipe<View> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'view' } as const;

  constructor(private readonly renderer: Renderer) {}

  /** Called for everything that is seen whenever the batches are built anew. */
  addRenderable(view: View, instructions: InstructionSet): void {
    for (const strip of view.strips) {
      strip.settle();
      if (strip.attributeSize === 0) continue;
      const { source } = strip.texture;
      if (source instanceof Sheet) source.need();
      this.renderer.renderPipes.batch.addToBatch(strip, instructions);
    }
  }

  updateRenderable(view: View): void {
    for (const strip of view.strips) strip._batcher?.updateElement(strip);
  }

  /** Answers whether the batches must be built anew. */
  validateRenderable(view: View): boolean {
    for (const strip of view.strips) if (strip.count > 0 && !strip.fits) return true;
    return false;
  }

  destroy(): void {}
}
