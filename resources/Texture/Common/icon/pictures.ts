import { set } from '../../../drawing/emblems';
import { chest, coins, spiritStone } from '../../../drawing/items';
import { filmMark, sign } from '../../../drawing/kit';
import type { Picture, Pictures } from '../../../drawing/Picture';
import { ink, paint, place } from '../../../drawing/paint';
import { unnamed } from '../../../drawing/weapons/unnamed';

/** Small signs that stand in texts, on buttons and on the ground of a battle. */
const small = (svg: string, size = 50): Picture => ({ width: size, height: size, box: [-52, -52, 104, 104], svg });

const lock = (open: boolean) => {
  const bow = 'M-26,-8V-22C-26,-56 26,-56 26,-22V-8H13V-22C13,-38 -13,-38 -13,-22V-8Z';
  return (
    (open
      ? place(12, -2, 18, 0.94, paint(bow, 'steel', { size: 0.5, moon: false }))
      : paint(bow, 'steel', { size: 0.5, moon: false })) +
    paint('M-38,-12H38V44H-38Z', open ? 'iron' : 'gold', {
      size: 0.5,
      moon: false,
      inside: `<path d="M-8,10a8,8 0 1 1 16,0l-3,7V32H-5V17Z" fill="${ink}"/>`,
    })
  );
};

export default {
  ty_icon_1: () => ({ width: 44, height: 40, svg: filmMark() }),
  ty_icon_2: () => small(lock(false)),
  ty_icon_5: () => small(coins()),
  ty_icon_6: () => small(spiritStone()),
  ty_icon_16: () => small(lock(true)),
  ty_icon_18: () => small(chest('tower'), 100),
  // any weapon will do here
  ty_icon_25: () =>
    small(unnamed(1) + `<g transform="scale(-1 1)">${unnamed(9)}</g>` + set(sign('plus', 'violet'), 1.3), 100),
} as Pictures;
