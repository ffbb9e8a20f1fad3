/*
 * Paints the village scene and the loose pieces that go with it, such as leaves, lanterns and
 * title. The scene is one long string joined from back to front, from the sky over the demon and
 * the houses to the dark foreground. The remaining entries are small pictures of their own, some
 * taken over from the kit.
 */
import { gameTitle } from '#drawing/gameTitle';
import type { Picture, Pictures } from '#drawing/Picture';
import { fill, glow, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { shadows } from '#drawing/regions/strip';
import { bamboo, cloud, cornerLeaves, house, lantern, mist, moon, peaks, range, road, stars } from '#drawing/scenery';
import kit from '#Texture/Common/kit/pictures';

/** The first thing that the player sees: the village at night, and who stands behind it. */

const width = 1000;
const height = 1334;
/** The line on which figures stand. */
const ground = 970;

const shadow: Material = ['#4a2a86', '#2c1456', '#2c1456'];
/**
 * The rim is shifted straight down, with nothing sideways, so the mirrored horn is lit just like
 * the first one.
 */
const ember = { outline: 0, shade: false, moon: false, rim: [0, 8], rimColour: '#ff6a5a', rimOpacity: 0.95 } as const;

/** The demon behind the houses: dark shapes with a red rim, and two eyes. */
function demon(): string {
  // Only the left horn is drawn; the right one is the same string mirrored.
  const horn = paint('M-70,-40C-150,-40 -214,-110 -206,-226C-168,-170 -130,-130 -52,-116Z', shadow, ember);
  const eye =
    glow(0, 0, 80, '#ffb52e', 0.9) +
    fill('M-34,-2C-14,2 14,-8 34,-24C32,8 6,26 -16,20C-26,16 -32,8 -34,-2Z', '#ffd23c') +
    fill('M-14,4C-4,4 8,0 16,-6C14,6 4,14 -6,12Z', '#fffbe0');
  // The order matters: the head comes after the horns and hides their roots, and the eyes come
  // last, 42 to each side.
  return (
    paint('M-300,330C-310,140 -220,60 -110,50L110,50C220,60 310,140 300,330Z', shadow, ember) +
    horn +
    place(0, 0, 0, [-1, 1], horn) +
    paint(
      'M-98,-60C-80,-140 80,-140 98,-60C150,-76 160,-50 150,-34C130,-20 112,-20 96,-26C96,30 70,110 0,112C-70,110 -96,30 -96,-26C-112,-20 -130,-20 -150,-34C-160,-50 -150,-76 -98,-60Z',
      shadow,
      ember,
    ) +
    [-1, 1].map(side => place(side * 42, -30, 0, [side, 1], eye)).join('')
  );
}

function village(): Picture {
  const sky = linear([
    [0, '#0b0e36'],
    [0.28, '#1d2668'],
    [0.48, '#3d4aa0'],
    [0.62, '#7b6cc0'],
    [0.72, '#c98fc0'],
  ]);
  // Narrow phones show more of the sky: it goes on in one colour where the picture ends.
  const heights = linear([
    [0, '#0b0e36'],
    [1, '#0b0e36', 0],
  ]);
  // Lies over 860 to 1334, so its stop at 0.6 falls near 1144. It comes after the road and darkens
  // it, but before the roofs in front, which keep their own colour.
  const dusk = linear([
    [0, '#0a0620', 0],
    [0.6, '#0a0620', 0.8],
    [1, '#0a0620', 0.94],
  ]);
  // x, height, thickness and seed. The stems keep to both edges and leave the middle free for the
  // demon and the houses.
  const stems: [number, number, number, number][] = [
    [20, 560, 13, 3],
    [70, 690, 16, 4],
    [128, 480, 12, 8],
    [872, 700, 15, 5],
    [930, 600, 16, 6],
    [980, 520, 12, 7],
  ];
  // x, storeys and size.
  const houses: [number, 1 | 2, number][] = [
    [300, 2, 1.05],
    [520, 1, 0.8],
    [716, 2, 0.92],
  ];
  // Every gradient's definition stands right before the rectangle that uses it.
  return {
    width,
    height,
    density: 1.25,
    svg:
      `${sky.definition}<rect width="${width}" height="${height}" fill="${sky.url}"/>` +
      stars(5, 70, width, 520) +
      place(500, 300, 0, 1, moon()) +
      place(380, 392, 0, 1.3, cloud('#8f9cf0', 0.75)) +
      place(640, 268, 0, 0.8, cloud('#a9b4ff', 0.6)) +
      place(190, 236, 0, 1, cloud('#6c79d8', 0.6)) +
      `${heights.definition}<rect width="${width}" height="210" fill="${heights.url}"/>` +
      range(
        peaks(width, { seed: 11, count: 4, base: 800, height: 330, width: 92 }),
        ['#4a55ae', '#a68ccf', '#c9d2ff'],
        460,
        840,
      ) +
      mist(760, 220, width, '#d9b4e0', 0.55) +
      glow(500, 590, 430, '#ff4a5a', 0.6) +
      place(500, 660, 0, 1.3, demon()) +
      range(
        peaks(width, { seed: 41, count: 5, base: ground - 40, height: 90, width: 100, steepness: 1.1 }),
        ['#27357f', '#4a4d9c', '#7f92e0'],
        820,
        980,
      ) +
      stems.map(([x, tall, thick, seed]) => place(x, ground, 0, 1, bamboo(tall, thick, seed))).join('') +
      houses.map(([x, storeys, size]) => place(x, ground - 4, 0, size, house(storeys))).join('') +
      // A string for lanterns, which swing by themselves.
      line('M400,716Q545,786 690,716', 3, '#1d1a48') +
      mist(ground - 20, 130, width, '#b6a8ee', 0.5) +
      road(ground, width, height) +
      `${dusk.definition}<rect y="860" width="${width}" height="474" fill="${dusk.url}"/>` +
      shadows([180, 560, 900].map((x, i) => place(x, height + 180, 0, 1.8 - 0.15 * i, house(1))).join('')),
  };
}

const leaves = (): Picture => ({ width: 380, height: 340, svg: place(0, 0, 0, 1, cornerLeaves()) });

/**
 * Returns a function and not a picture, so the table below can call it with the lamp already
 * chosen. The box puts 0, 0 in the middle.
 */
const hanging = (lit: boolean) => (): Picture => ({
  width: 190,
  height: 190,
  box: [-95, -95, 190, 190],
  svg: lantern(lit),
});

const shade = (): Picture => ({ width: 160, height: 30, svg: oval(80, 15, 78, 13, '#120c30', 0.5) });

/** The building blocks of all screens come in large sheets: here are a few a second time, for what is seen before those. */
const { trough, bar_gold, button_red, medallion, spark } = kit;

/**
 * The five from the kit are the very same functions, so a change there shows here too.
 */
export default {
  trough,
  bar_gold,
  button_red,
  medallion,
  spark,
  title: () => gameTitle('zh'),
  village,
  leaves,
  lantern: hanging(true),
  lantern_out: hanging(false),
  shade,
} satisfies Pictures;
