import { place } from './paint';
import { inkBox } from './rig/inkBox';

/** Brings any drawing to the given size and its middle to 0,0. */
export function fitted(svg: string, size: number): string {
  const { x, y, width, height } = inkBox(svg);
  const scale = size / Math.max(width, height);
  return place(0, 0, 0, scale, place(-x - width / 2, -y - height / 2, 0, 1, svg));
}
