import type { Plain } from '../../engine/visuals/Plain';
import type { Brushes } from '../Brushes';
import type { View } from '../view/View';
import { boxOf } from './boxOf';
import { colorOf } from './colorOf';

/** Corners of a quarter circle; enough to look round at the sizes in the game. */
const STEPS = 8;

export function paintPlain(view: View, plain: Plain, { letters }: Brushes): void {
  const { left, bottom, right, top } = boxOf(plain.node);
  const { texture, white } = letters.blank;
  const color = colorOf(plain.color);
  const radius = Math.min(plain.radius, (right - left) / 2, (top - bottom) / 2);
  const corner = (x: number, y: number) => view.corner(x, y, white, white, color);
  view.use(texture);
  if (radius === 0) {
    corner(left, bottom);
    corner(right, bottom);
    corner(right, top);
    corner(left, top);
    return;
  }
  // Strips from side to side, narrower towards the round corners.
  const levels = [];
  for (let i = 0; i <= STEPS; i++) {
    const angle = (i / STEPS) * (Math.PI / 2);
    levels.push({ inset: radius * (1 - Math.sin(angle)), height: radius * (1 - Math.cos(angle)) });
  }
  const rows = [
    ...levels.map(({ inset, height }) => ({ inset, y: bottom + height })),
    ...levels.reverse().map(({ inset, height }) => ({ inset, y: top - height })),
  ];
  for (let i = 1; i < rows.length; i++) {
    const lower = rows[i - 1];
    const upper = rows[i];
    corner(left + lower.inset, lower.y);
    corner(right - lower.inset, lower.y);
    corner(right - upper.inset, upper.y);
    corner(left + upper.inset, upper.y);
  }
}
