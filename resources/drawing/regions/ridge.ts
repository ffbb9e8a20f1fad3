/*
 * Draws the mountain region as SVG text. `ridge` holds its layers as functions, and
 * `regionPictures` in `strip.ts` wraps them, so nothing is drawn until a picture is asked for. The
 * small drawers stand with their feet near 0,0 and know nothing of the strip; `along` moves,
 * scales and repeats them. Within a layer the strings are joined from back to front, because later
 * SVG covers earlier. The random shapes come from fixed seeds, so the same trees and stones return
 * at the next drawing.
 */
import { chance, fill, glow, line, type Material, oval, paint, place } from '#drawing/paint';
import { cloud, house } from '#drawing/scenery';
import {
  along,
  dim,
  floor,
  grass,
  ground,
  haze,
  height,
  hills,
  nightSky,
  outline,
  type Region,
  scatter,
  slabs,
} from './strip';

/** Cinnabar Ridge: needle cliffs, pines, and one small temple that leans. Its red line is what kept the demons asleep. */

const needle: Material = ['#5f8f9c', '#2f5f74', '#1c3450'];

/** A pine of flat clouds of needles, as painters see them. */
export function pine(seed: number): string {
  // One number goes to the lean, then one to the tilt of each crown. An extra call in between
  // would change the trees that existing seeds give.
  const next = chance(seed);
  // Lies between -30 and 30. At 30 the trunk ends between x 18 and 25 while its foot stays where
  // it is.
  const lean = (next() - 0.5) * 60;
  const trunk = `M-9,0C-12,-70 ${lean - 10},-130 ${lean * 0.6},-250L${lean * 0.6 + 7},-250C${lean + 8},-130 8,-70 11,0Z`;
  // From lowest to highest, as x, y and size. Each moves sideways with its height: at a lean of 30
  // the lowest shifts by 110 / 320 * 30, about 10, and the top one by 24, which keeps them on the
  // bent trunk.
  const crowns: [number, number, number][] = [
    [-46, -110, 0.8],
    [44, -140, 0.85],
    [-30, -186, 0.95],
    [30, -222, 0.8],
    [0, -256, 0.7],
  ];
  // The trunk comes first so that the crowns cover it; the last crown, at -256, hides its tip at
  // -250.
  return (
    paint(trunk, dim.wood, { outline: 3.5, outlineColour: outline, size: 0.4 }) +
    crowns
      .map(([x, y, size]) =>
        place(
          x + lean * (-y / 320),
          y,
          (next() - 0.5) * 10,
          size,
          paint('M-74,4C-70,-14 -50,-16 -40,-14C-30,-32 8,-34 18,-22C40,-30 70,-16 76,4C40,14 -40,14 -74,4Z', needle, {
            outline: 3.5,
            outlineColour: outline,
            size: 0.6,
            inside: line('M-54,0L-44,-8M-24,0L-14,-12M8,0L18,-10M38,0L46,-8', 3, '#1c3450', 0.7),
          }),
        ),
      )
      .join('')
  );
}

/** It has been mended in the middle and leaks at both ends. */
const temple = () =>
  place(0, 0, -3, 0.95, house(1)) +
  place(56, -198, -3, 1, paint('M-10,0V-34H10V0Z', dim.stone, { outline: 3, size: 0.3 }));

/**
 * The dark oval is as wide as the top of the staves, 22 to each side, and the water lies inside
 * it. The handle comes last, so it passes in front of both.
 */
const bucket = () =>
  paint('M-22,-34H22L17,0H-17Z', dim.wood, {
    outline: 4,
    size: 0.5,
    inside: line('M-20,-24H20M-18,-8H18', 4, '#7a80b0'),
  }) +
  oval(0, -34, 22, 6, '#1c3450') +
  oval(0, -35, 15, 3, '#7fc4ee', 0.8) +
  line('M-22,-34C-20,-60 20,-60 22,-34', 3.5, '#23264e');

/** A boundary post that fell over; the sign on it says "stay". */
const post = () =>
  place(
    0,
    0,
    78,
    1,
    paint('M-15,0V-100L0,-114L15,-100V0Z', dim.stone, {
      outline: 4,
      size: 0.6,
      inside: line('M0,-92V-70M-8,-82H8M-8,-56H8M0,-56V-34M-8,-34H8', 4.5, '#c03a4a'),
    }),
  );

/** A rock with a flat top, from below the road. */
const cliff = () =>
  paint('M-170,20L-150,-60L-110,-84L-84,-150L-30,-172L40,-164L70,-120L120,-100L150,-30L176,20Z', dim.stone, {
    inside: line('M-84,-150L-60,-90L-90,-20M-30,-172L-10,-110M40,-164L30,-70L60,0M120,-100L100,-40', 5, '#30346e'),
  });

export const ridge: Region = {
  sky: () =>
    nightSky(['#0c0d34', '#231f62', '#4a3f96', '#8a5fb0', '#d0809c'], 9, '#9a8ad8') +
    place(860, 470, 0, 1.1, cloud('#6a6fb8', 0.9)),
  // Two chains from back to front, each followed by its haze, which therefore veils the feet of
  // that chain but not the hills drawn after it.
  far: () =>
    hills({
      seed: 4,
      count: 10,
      base: 790,
      height: 440,
      width: 38,
      steepness: 1.5,
      colours: ['#5a4a9c', '#c08ab4', '#e0c0e8'],
    }) +
    haze(740, 240, '#e0a8c0', 0.5) +
    hills({
      seed: 15,
      count: 8,
      base: 860,
      height: 360,
      width: 52,
      steepness: 1.7,
      colours: ['#3a3680', '#8a6aa8', '#b09ae0'],
    }) +
    haze(850, 190, '#c8a0d0', 0.5),
  // The index becomes the seed, so these are pines 3 to 7. The one at 1400 reaches 130 * 0.95 =
  // 123.5 further, past 1500, and is therefore drawn again at the other end.
  middle: () =>
    hills({
      seed: 33,
      count: 7,
      base: ground - 20,
      height: 150,
      width: 84,
      steepness: 2,
      colours: ['#2c2a6c', '#554888', '#9a86d0'],
    }) +
    along(
      [
        [150, 1.05],
        [420, 0.8],
        [1010, 1],
        [1120, 0.75],
        [1400, 0.95],
      ],
      130,
      i => pine(i + 3),
    ) +
    along([[700, 0.95]], 230, temple, ground - 4) +
    haze(880, 120, '#b498d8', 0.42),
  // The red line is 15 pieces, one per 100 units, and stays between 6 and 1496, so nothing has to
  // be repeated at the seam. Pieces 2, 6, 10 and 14 stop at 62 instead of 96 and are paler: those
  // are the scuffed spots. Bucket and post follow the floor because they lie on top of it.
  near: () =>
    floor({
      surface: ['#75689c', '#51477e', '#282050'],
      // the faded line runs through everything; here and there somebody has scuffed it
      marks:
        slabs(21, ['#8276aa', '#746899', '#9084b8'], '#cfc4ee') +
        Array.from({ length: 15 }, (_, i) =>
          line(
            `M${i * 100 + 6},${ground + 58 + (i % 3)}C${i * 100 + 30},${ground + 54} ${i * 100 + 60},${ground + 62} ${i * 100 + (i % 4 === 2 ? 62 : 96)},${ground + 58}`,
            7,
            '#d83a48',
            i % 4 === 2 ? 0.4 : 0.62,
          ),
        ).join(''),
      kerb: ['#b0a4d8', '#3a3268'],
      bank: ['#4a4a78', '#282a58'],
      edge:
        grass(5, ['#3f7a80', '#2d5a6c', '#599a94'], 20) +
        scatter(8, 16, 30, (x, next) =>
          place(
            x,
            ground + 124,
            next() * 30,
            0.5 + next() * 0.5,
            paint('M-24,8C-26,-12 -8,-20 4,-16C18,-18 28,-2 24,8Z', dim.stone, { outline: 4, size: 0.4 }),
          ),
        ),
    }) +
    along([[330, 1]], 40, bucket, ground + 30) +
    along([[1130, 0.9]], 120, post, ground + 26),
  // The pines have their feet 50 below the lower edge, so their trunks are cut off there. They
  // share seeds with the first four of `middle`; `shadows` darkens them and renames their
  // gradients.
  front: () =>
    along(
      [
        [120, 1.1],
        [700, 1.2],
        [890, 0.9],
        [1220, 1],
      ],
      130,
      i => pine(i + 3),
      height + 50,
    ) +
    along(
      [
        [400, 1],
        [1040, 0.8],
        [1400, 1.1],
      ],
      190,
      cliff,
      height,
    ),
  // The paper slip is the last thing drawn in both states. Closed, it hangs upright across the
  // leaf; open, it is smaller, turned by 18 degrees and moved up to the top of the arch, out of
  // the way of the glow.
  door: open =>
    paint('M-104,0V-170C-104,-236 104,-236 104,-170V0Z', dim.stone, {
      outline: 5,
      inside: line(
        'M-104,-60H-70M-104,-120H-76M70,-60H104M76,-120H104M-40,-214L-34,-182M0,-222V-188M40,-214L34,-182',
        4,
        '#30346e',
      ),
    }) +
    fill('M-70,0V-150C-70,-196 70,-196 70,-150V0Z', '#120c30') +
    (open
      ? glow(0, -76, 84, '#ff6a5a', 0.6)
      : paint('M-64,0V-148C-64,-186 64,-186 64,-148V0Z', dim.wood, {
          outline: 4,
          size: 0.7,
          inside:
            line('M-32,0V-176M0,0V-184M32,0V-176', 4, '#2c2048') +
            fill('M-70,-120H70V-108H-70ZM-70,-44H70V-32H-70Z', '#454a7c'),
        })) +
    place(
      0,
      open ? -196 : -112,
      open ? -18 : 0,
      open ? 0.7 : 1,
      paint('M-22,-40H22V34L14,28L6,36L-2,28L-10,36L-22,30Z', 'paper', {
        outline: 4,
        size: 0.5,
        inside:
          fill('M-26,-44H26V-30H-26Z', '#d93a33') +
          line('M-10,-18H10M0,-18V-6M-10,-4C8,-8 10,6 -4,10V20', 4, '#c42a35'),
      }),
    ),
};
