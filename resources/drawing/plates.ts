import { type ButtonColour, buttonColours, plate, qualities, qualityRim, rays, roundBox } from './kit';
import type { Picture } from './Picture';
import { clip, fill, ink, line, linear, place, radial } from './paint';

/** Plates behind rows and cells: they stretch, and their colour says how good or how far something is. */

type Stops = Parameters<typeof linear>[0];

const edges = 26;

const stretched = (width: number, height: number, svg: string): Picture => ({
  width,
  height,
  svg,
  slice: [edges, edges, edges, edges + 4],
});

/** A row in the colour of a quality; from the fifth on the rim is metal of that colour. */
export function qualityPlate(quality: number): Picture {
  const { floor, deep } = qualities[quality - 1];
  return stretched(
    160,
    76,
    plate(6, 6, 148, 60, {
      shape: roundBox,
      radius: 14,
      rim: quality >= 5 ? 4 : 3,
      outline: 4,
      rimStops: qualityRim(quality),
      floor: [
        [0, floor],
        [1, deep],
      ],
      inside: fill('M0,0H160V24H0Z', '#fff', 0.13),
    }),
  );
}

/** A row in any colours. */
export const rowPlate = (top: string, bottom: string, rimStops?: Stops): Picture =>
  stretched(
    160,
    76,
    plate(6, 6, 148, 60, {
      shape: roundBox,
      radius: 14,
      rim: 3,
      outline: 4,
      rimStops,
      floor: [
        [0, top],
        [1, bottom],
      ],
      inside: fill('M0,0H160V22H0Z', '#fff', 0.12),
    }),
  );

/** A row that cannot be reached yet. */
export const dullPlate = () =>
  rowPlate('#4a4270', '#2b2448', [
    [0, '#8d86b0'],
    [1, '#4c4670'],
  ]);

/** A card with scooped corners, for a reward or a choice. */
export const cardPlate = (top: string, bottom: string): Picture =>
  stretched(
    120,
    126,
    plate(6, 6, 108, 108, {
      radius: 12,
      rim: 4,
      outline: 4,
      floor: [
        [0, top],
        [1, bottom],
      ],
      inside: fill('M0,0H120V22H0Z', '#fff', 0.12),
    }),
  );

/** A title band that fades to both sides, in the colour of a quality. */
export function qualityBand(quality: number): Picture {
  const { light, rim, deep } = qualities[quality - 1];
  const tone = linear(
    [
      [0, rim, 0],
      [0.16, rim, 0.95],
      [0.5, light, 1],
      [0.84, rim, 0.95],
      [1, rim, 0],
    ],
    [0, 0, 1, 0],
  );
  const under = linear(
    [
      [0, deep, 0],
      [0.18, deep, 1],
      [0.82, deep, 1],
      [1, deep, 0],
    ],
    [0, 0, 1, 0],
  );
  const colours = quality >= 7 ? linear(qualityRim(quality), [0, 0, 1, 0]) : tone;
  return {
    width: 420,
    height: 70,
    slice: [130, 20, 130, 20],
    svg:
      `${tone.definition}${under.definition}${colours.definition}<rect width="420" height="64" y="3" fill="${under.url}"/>` +
      `<rect y="9" width="420" height="52" fill="${tone.url}" opacity=".55"/>` +
      `<rect x="60" width="300" height="3" y="3" fill="${colours.url}"/><rect x="60" width="300" height="3" y="64" fill="${colours.url}"/>`,
  };
}

/** A banner with rays for one of the great chests of the shop. */
export function chestBanner(colour: ButtonColour): Picture {
  const [light, , dark, lip] = buttonColours[colour];
  return {
    width: 666,
    height: 216,
    svg: plate(6, 6, 654, 198, {
      radius: 16,
      outline: 4,
      floor: [
        [0, light],
        [0.45, dark],
        [1, lip],
      ],
      inside: place(116, 105, 0, 1, rays(330, 16, '#ffe58a', 0.55)) + fill('M0,0H666V30H0Z', '#fff', 0.1),
    }),
  };
}

/** A round frame in the colours of a quality, 100 across around 0,0. */
export function roundQualityFrame(quality: number): string {
  const { floor, deep, rim, light } = qualities[quality - 1];
  const metal = linear(qualityRim(quality), [0, 0, quality > 6 ? 1 : 0.3, 1]);
  const ground = radial(
    [
      [0, floor],
      [1, deep],
    ],
    [0.5, 0.38, 0.7],
  );
  const studs =
    quality < 4
      ? ''
      : [45, 135, 225, 315]
          .map(turn =>
            place(
              0,
              0,
              turn,
              1,
              `<path d="M-8,-49H8L5,-38H-5Z" fill="${quality >= 7 ? '#fffbd0' : light}" stroke="${ink}" stroke-width="2.5"/>`,
            ),
          )
          .join('');
  return (
    (quality >= 6 ? `<circle r="52" fill="none" stroke="${rim}" stroke-opacity=".45" stroke-width="9"/>` : '') +
    `${metal.definition}${ground.definition}<circle r="49" fill="${ink}"/><circle r="46" fill="${metal.url}"/>` +
    `<circle r="38" fill="${ground.url}" stroke="${ink}" stroke-width="3"/>` +
    fill('M-28,-18A34,34 0 0 1 28,-18A44,44 0 0 0 -28,-18Z', '#fff', 0.22) +
    studs +
    (quality >= 5
      ? place(0, -46, 45, 1, `<path d="M-7,-7h14v14h-14z" fill="${light}" stroke="${ink}" stroke-width="3"/>`)
      : '')
  );
}

/** A small cut stone that says which quality an ability belongs to. 52 across around 0,0. */
export function qualityStone(quality: number): string {
  const { light, rim, shade } = qualities[quality - 1];
  const colours =
    quality === 8
      ? linear(qualityRim(8), [0, 0, 1, 1])
      : linear(
          [
            [0, light],
            [0.4, rim],
            [1, shade],
          ],
          [0.2, 0, 0.8, 1],
        );
  const shape = 'M0,-23L20,-11V11L0,23L-20,11V-11Z';
  const dots = Array.from(
    { length: Math.ceil(quality / 2) },
    (_, i, all = Math.ceil(quality / 2)) =>
      `<circle cx="${(i - (all - 1) / 2) * 7.5}" cy="10" r="2.6" fill="#fff" stroke="${ink}" stroke-width="1.2"/>`,
  ).join('');
  return (
    `${colours.definition}<path d="${shape}" fill="${ink}" stroke="${ink}" stroke-width="7" stroke-linejoin="round"/><path d="${shape}" fill="${colours.url}"/>` +
    clip(shape, fill('M0,-23L20,-11L0,-2L-20,-11Z', '#fff', 0.45) + fill('M0,-2L20,-11V11L0,23Z', shade, 0.3)) +
    line('M-20,-11L0,-2L20,-11M0,-2V23', 1.4, '#fff', 0.5) +
    dots
  );
}
