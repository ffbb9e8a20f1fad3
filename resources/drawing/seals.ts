import { roundBox } from './kit';
import type { Picture } from './Picture';
import { chance, fill, line, round } from './paint';

/** Seals pressed in cinnabar: the red is full in the middle, and here and there the paper has taken none. */

const cinnabar = '#d62f2c';
export const sealPaper = '#ffe9c8';

/** Spots without colour. */
function bare(seed: number, count: number, width: number, height: number): string {
  const next = chance(seed);
  return Array.from({ length: count }, () => {
    const [x, y, r] = [(next() - 0.5) * width, (next() - 0.5) * height, 1 + next() * 2.4].map(round);
    return `M${x - r},${y}a${r},${r} 0 1 0 ${2 * r},0a${r},${r} 0 1 0 ${-2 * r},0Z`;
  }).join('');
}

const pressed = (shape: string, spots: string) =>
  `<path d="${shape}${spots}" fill="${cinnabar}" fill-rule="evenodd" stroke="${cinnabar}" stroke-width="3" stroke-linejoin="round"/>`;

/** For a few words. */
export function wordSeal(width: number, height: number): Picture {
  const [left, top] = [-width / 2 + 4, -height / 2 + 4];
  return {
    width,
    height,
    box: [-width / 2, -height / 2, width, height],
    svg:
      pressed(roundBox(left, top, width - 8, height - 8, 12), bare(5, 26, width - 12, height - 12)) +
      line(roundBox(left + 7, top + 7, width - 22, height - 22, 7), 2.5, sealPaper, 0.85),
  };
}

/** Says that somebody was there. */
export const checkSeal = (): Picture => ({
  width: 96,
  height: 96,
  box: [-48, -48, 96, 96],
  svg:
    pressed('M0,-44A44,44 0 1 1 -.1,-44Z', bare(9, 20, 76, 76)) +
    line('M0,-36A36,36 0 1 1 -.1,-36Z', 2.5, sealPaper, 0.85) +
    fill('M-22,0L-12,-10L-3,0L18,-21L27,-11L-2,20Z', sealPaper),
});
