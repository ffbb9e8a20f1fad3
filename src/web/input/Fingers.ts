import type { Point } from '../../engine/Node';
import type { Touches } from '../../engine/touch/Touches';

/** Fingers and the mouse on the canvas become touches in the world. */
export class Fingers {
  private readonly down = new Set<number>();

  constructor(
    canvas: HTMLCanvasElement,
    private readonly touches: Touches,
    private readonly toWorld: (page: Point) => Point,
  ) {
    canvas.addEventListener('pointerdown', event => {
      if (event.button !== 0) return;
      // Moves are heard also outside the canvas.
      canvas.setPointerCapture(event.pointerId);
      this.down.add(event.pointerId);
      touches.start(event.pointerId, this.place(event));
    });
    canvas.addEventListener('pointermove', event => {
      if (this.down.has(event.pointerId)) touches.move(event.pointerId, this.place(event));
    });
    canvas.addEventListener('pointerup', event => {
      if (this.down.delete(event.pointerId)) touches.end(event.pointerId, this.place(event));
    });
    canvas.addEventListener('pointercancel', event => this.cancel(event.pointerId));
    canvas.addEventListener('contextmenu', event => event.preventDefault());
    document.addEventListener('visibilitychange', () => {
      for (const id of [...this.down]) this.cancel(id);
    });
  }

  private cancel(id: number): void {
    if (this.down.delete(id)) this.touches.cancel(id);
  }

  private place({ clientX, clientY }: PointerEvent): Point {
    return this.toWorld({ x: clientX, y: clientY });
  }
}
