import { roundBox } from '#drawing/kit';
import { crack, flame, swirl } from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { fill, glow, ink, line, oval, paint, place } from '#drawing/paint';
import { clerk, general, lion } from '#drawing/statues';
import { gallery, pit, shard } from '#drawing/tomb';

/** The wall of the tomb, 120 to a brick, and what stands behind it: nothing shines through between the bricks. */
const brick = (cracked: boolean) =>
  fill('M0,0H120V120H0Z', '#1a112e') +
  paint(roundBox(4, 4, 112, 112, 12), ['#9a7f98', '#6b5478', '#3e2f56'], {
    outline: 4,
    size: 1,
    moon: false,
    inside:
      fill(
        'M4,38H116V44H4ZM4,78H116V84H4ZM38,4H44V38H38ZM76,44H82V78H76ZM28,84H34V116H28ZM88,84H94V116H88Z',
        '#3e2f56',
        0.75,
      ) +
      fill('M8,8H36V14H8ZM48,8H110V14H48ZM8,48H74V53H8ZM86,48H112V53H86Z', '#fff', 0.16) +
      (cracked
        ? place(60, 60, -20, 1.05, crack('#2a1c44')) + line('M60,60L84,22M50,70L26,98M70,66L98,92', 6, ink)
        : ''),
  });

const bomb = () =>
  paint('M0,-18a32,32 0 1 0 .1,0Z', 'dark', { size: 0.7, moon: false, inside: oval(-12, 2, 8, 6, '#fff', 0.55) }) +
  paint('M-10,-26H10V-14H-10Z', 'iron', { outline: 4, size: 0.3, moon: false }) +
  line('M0,-26C4,-40 16,-36 22,-44', 8, ink) +
  line('M0,-26C4,-40 16,-36 22,-44', 3.6, '#f0d9a0') +
  place(26, -44, 0, 0.4, flame());

export default {
  xb_icon_2: () => ({ width: 120, height: 120, svg: brick(false) }),
  xb_icon_3: () => ({ width: 120, height: 120, svg: brick(true) }),
  xb_icon_7: () => ({ width: 110, height: 110, box: [-56, -60, 112, 112], svg: bomb() }),
  // the way down that opens where a statue stood
  xb_icon_8: () => ({
    width: 120,
    height: 120,
    box: [-60, -60, 120, 120],
    svg:
      oval(0, 0, 56, 52, ink) +
      oval(0, 0, 50, 46, '#2a1a5e') +
      glow(0, 0, 54, '#8c6aff', 0.9) +
      place(0, 0, 0, 0.82, swirl('#c9a6ff')),
  }),
  gallery,
  pit,
  shard_1: () => shard(0),
  shard_2: () => shard(1),
  shard_3: () => shard(2),
  xb_js_3: () => ({ width: 80, height: 108, svg: lion() }),
  xb_js_2: () => ({ width: 187.5, height: 222.5, svg: clerk() }),
  xb_js_1: () => ({ width: 231, height: 356, svg: general() }),
} as Pictures;
