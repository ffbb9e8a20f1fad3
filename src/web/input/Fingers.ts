import { ScrollView } from '#engine/controls/ScrollView';
import type { Point } from '#engine/Node';
import type { Touches } from '#engine/touch/Touches';

/** Some browsers count the turns of a wheel in lines of text. */
const LINE = 32;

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
      touches.start(event.pointerId, this.place(event), timeOf(event));
    });
    canvas.addEventListener('pointermove', event => {
      if (this.down.has(event.pointerId)) touches.move(event.pointerId, this.place(event));
    });
    canvas.addEventListener('pointerup', event => {
      if (this.down.delete(event.pointerId)) touches.end(event.pointerId, this.place(event), timeOf(event));
    });
    canvas.addEventListener('pointercancel', event => this.cancel(event.pointerId));
    canvas.addEventListener('wheel', event => this.turnWheel(event), { passive: true });
    canvas.addEventListener('contextmenu', event => event.preventDefault());
    document.addEventListener('visibilitychange', () => {
      for (const id of [...this.down]) this.cancel(id);
    });
  }

  /** Moves the list under the mouse. */
  private turnWheel(event: WheelEvent): void {
    const lists = this.touches.targets(this.place(event)).map(node => node.getComponent(ScrollView));
    const list = lists.find(list => list?.movable);
    list?.scrollTo(list.offset + event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1));
  }

  private cancel(id: number): void {
    if (this.down.delete(id)) this.touches.cancel(id);
  }

  private place({ clientX, clientY }: MouseEvent): Point {
    return this.toWorld({ x: clientX, y: clientY });
  }
}

/** In milliseconds since 1970. A busy page hears of a touch only later. */
const timeOf = ({ timeStamp }: Event): number => performance.timeOrigin + timeStamp;
