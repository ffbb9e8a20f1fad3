import type { Point } from './Node';

const RADIANS = Math.PI / 180;

/** Turns, scales and moves points: x' = a x + c y + tx, y' = b x + d y + ty. */
export class Matrix {
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;

  place(x: number, y: number, scaleX: number, scaleY: number, angle: number): void {
    const cos = angle === 0 ? 1 : Math.cos(angle * RADIANS);
    const sin = angle === 0 ? 0 : Math.sin(angle * RADIANS);
    this.a = cos * scaleX;
    this.b = sin * scaleX;
    this.c = -sin * scaleY;
    this.d = cos * scaleY;
    this.tx = x;
    this.ty = y;
  }

  /** Puts this placement inside another one. */
  prepend(outer: Matrix): void {
    const { a, b, c, d, tx, ty } = this;
    this.a = outer.a * a + outer.c * b;
    this.b = outer.b * a + outer.d * b;
    this.c = outer.a * c + outer.c * d;
    this.d = outer.b * c + outer.d * d;
    this.tx = outer.a * tx + outer.c * ty + outer.tx;
    this.ty = outer.b * tx + outer.d * ty + outer.ty;
  }

  apply({ x, y }: Point): Point {
    return { x: this.a * x + this.c * y + this.tx, y: this.b * x + this.d * y + this.ty };
  }

  /** What becomes of a square of one unit; 0 where it is squeezed to a line or a point. */
  get area(): number {
    return this.a * this.d - this.b * this.c;
  }

  /** The point that `apply` would bring here; a placement squeezed to a line answers its own origin. */
  applyInverse({ x, y }: Point): Point {
    const { area } = this;
    if (area === 0) return { x: 0, y: 0 };
    const dx = x - this.tx;
    const dy = y - this.ty;
    return { x: (this.d * dx - this.c * dy) / area, y: (this.a * dy - this.b * dx) / area };
  }
}
