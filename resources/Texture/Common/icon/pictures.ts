import { set } from '#drawing/emblems';
import { chest, coins, spiritStone } from '#drawing/items';
import { filmMark, padlock, sign } from '#drawing/kit';
import type { Picture, Pictures } from '#drawing/Picture';
import { place } from '#drawing/paint';
import { unnamed } from '#drawing/weapons/unnamed';

/** Small signs that stand in texts, on buttons and on the ground of a battle. */
const small = (svg: string, size = 50): Picture => ({ width: size, height: size, box: [-52, -52, 104, 104], svg });

const lock = (open: boolean) => place(0, 4, 0, 1.9, padlock(open));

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
