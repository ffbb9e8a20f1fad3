/*
 * Draws a dragon out of a neck, clouds and a head whose jaw opens by a given angle, and moves it
 * through three stages. "inhale" brings it out of the cloud and gathers sparks at its mouth,
 * "animation" loops the stream of fire, and "exhale" lets the fire go and draws the dragon back.
 * The stages share the places NECK, HEAD, CLOUD and MOUTH, so that one takes over where the other
 * stops. They are meant to be played in that order.
 */
import { cloud } from '#drawing/motifs';
import { fill, ink, line, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { flame, lights, needle, shine } from './sparks';

/** A dragon that leans out of a cloud above the hero and breathes to the right. 0,0 is at his hands. */

const tooth = (x: number, y: number, size: number) =>
  fill(`M${x - 7},${y}L${x},${y + size}L${x + 7},${y}Z`, '#fffbe9') +
  line(`M${x - 7},${y}L${x},${y + size}L${x + 7},${y}`, 3);

const mane = 'M-30,-62L-84,-96L-74,-62L-134,-70L-104,-34L-156,-18L-112,4L-150,40L-96,40L-110,78L-60,56L-20,40Z';
/**
 * Stroked twice, 22 wide in ink and 11 wide in bone colour, which leaves an edge of 5.5 on both
 * sides.
 */
const antler = 'M-26,-64C-44,-92 -78,-100 -104,-128M-58,-94C-62,-112 -58,-124 -48,-138';

/** Its mouth open by so many degrees. */
const head =
  (open: number): Drawing =>
  () =>
    place(
      0,
      0,
      0,
      0.88,
      paint(mane, 'gold', { size: 0.8 }) +
        line(antler, 22, ink) +
        line(antler, 11, '#f0d9a8') +
        place(
          -34,
          14,
          open,
          1,
          paint('M-22,-8C10,4 40,10 92,8C110,10 108,32 88,36C46,44 4,42 -22,24Z', 'jade', { size: 0.6 }) +
            line('M-4,6C24,12 56,14 84,12', 9, '#8d1c37') +
            tooth(66, 10, -17) +
            tooth(44, 11, -12),
        ) +
        paint(
          'M-60,-16C-70,-60 -34,-86 4,-76C26,-74 38,-56 66,-54C88,-60 112,-50 112,-30C114,-12 96,-8 80,-10C54,-8 30,2 2,14C-26,26 -54,16 -60,-16Z',
          'jade',
        ) +
        tooth(84, -11, 18) +
        tooth(58, -8, 13) +
        oval(94, -38, 7, 5, '#14766f') +
        paint('M-14,-74C2,-92 34,-84 44,-62C26,-68 6,-66 -8,-56Z', 'gold', { outline: 4, size: 0.4 }) +
        oval(8, -46, 17, 14, ink) +
        oval(9, -45, 13, 10.5, '#ffe26a') +
        oval(13, -44, 4, 9, ink) +
        oval(5, -49, 3.5, 3, '#ffffff') +
        line('M104,-22C140,-10 146,24 118,40', 9, ink) +
        line('M104,-22C140,-10 146,24 118,40', 4, '#ffd65a'),
    );

/** From the cloud down to its head. */
const neck: Drawing = () =>
  paint(
    'M-46,-150C-10,-156 22,-120 26,-74C30,-36 8,10 -30,14C-66,16 -60,-26 -46,-52C-38,-78 -60,-98 -78,-112Z',
    'jade',
    {},
  ) +
  line('M8,-112C20,-84 18,-48 2,-18', 13, '#f0b940', 0.9) +
  line('M4,-100L18,-104M12,-78L26,-78M10,-52L24,-48M0,-28L14,-20', 4, '#a65a22');

/**
 * The white cloud comes last and covers the two ghostly ones behind it.
 */
const clouds: Drawing = () =>
  place(-44, 6, 0, 1.5, cloud('ghost')) + place(40, 8, 0, 1.5, cloud('ghost')) + place(0, -6, 0, 2, cloud('white'));

/** Where its parts hang. */
const CLOUD = { x: -64, y: 266 };
const NECK = { x: -8, y: 154 };
const HEAD = { x: 50, y: 152 };
/**
 * Start of the stream, 30 to the right of HEAD and 20 below it. It does not follow HEAD by itself:
 * move one and the other has to move too.
 */
const MOUTH = { x: 80, y: 132 };

/** What streams out of its mouth, 420 long: a body of fire with an edge of ink. */
const stream =
  (wave: 1 | -1): Drawing =>
  () => {
    // Outline of the fire, out along the upper edge and back along the lower. A smaller share
    // makes it thinner but hardly shorter, which is why the inner layers are also narrowed below.
    const edge = (share: number) => {
      // Half the thickness near the mouth, further out and close to the end. A share of 0.4 makes
      // them 10.4, 24.8 and 33.6.
      const [a, b, c] = [26, 62, 84].map(half => half * share);
      // Bends the edges one way or the other; streams with 1 and -1 in turn make the fire billow.
      const s = 10 * wave;
      return (
        `M0,0C40,${-a} 90,${-a - s} 140,${-a}C210,${-b + s} 270,${-b - s} 330,${-c}C372,${-c - 8} 400,${-b + s} 420,${-a}` +
        `C398,${-6 * share} 430,${12 * share} 416,${a + 10}C392,${c - s} 360,${c + 4} 322,${c - 4}C260,${b + s} 200,${b - s} 140,${a}C90,${a + s} 40,${a} 0,0Z`
      );
    };
    const [bright, middle, dark] = lights.fire;
    // Dark, middle and bright lie on top of each other. The inner two end earlier, at 4 + 0.95 *
    // 420 = 403 and 8 + 0.86 * 420 = 369, so the dark rim still shows at the tip.
    return (
      `<path d="${edge(1)}" fill="${dark}" stroke="${ink}" stroke-width="6" stroke-linejoin="round"/>` +
      place(4, 0, 0, [0.95, 1], fill(edge(0.72), middle)) +
      place(8, 0, 0, [0.86, 1], fill(edge(0.4), bright))
    );
  };

/** Down to the feet of whoever stands in it. */
const SLOPE = 22;
/**
 * A point that far to the right of the mouth, on the middle line of the stream. Falling 0.4 for
 * each step is an angle of about 21.8 degrees, so this factor and SLOPE belong together. For 400
 * it gives x 480 and y -28.
 */
const along = (way: number) => ({ x: MOUTH.x + way, y: MOUTH.y - way * 0.4 });

/** Tongues that ride along. */
const riding = (ms: number): Piece[] =>
  [0, 1, 2, 3, 4].map(i => {
    // With 400 ms they start at 0, 50, 100, 150 and 200. Each rides for half the loop, so the last
    // is gone exactly at 400.
    const at = (i * ms) / 8;
    const side = i % 2 ? 1 : -1;
    // Drifts away from the middle line as it goes, by 9 at 60 and by 60 at 400, up or down by
    // turns.
    const off = (way: number) => ({ x: along(way).x, y: along(way).y + side * way * 0.15 });
    return [
      flame(lights.fire, 0.9),
      {
        [at]: { ...off(60), turn: SLOPE + 90 - 10 * side, size: 0.3 },
        [at + ms * 0.25]: { ...off(230), size: 0.9 },
        [at + ms * 0.5]: { ...off(400), size: 0.5, alpha: 0 },
      },
    ];
  });

/**
 * Neck and clouds for a loop of any length: the neck stays put, the clouds swell a little by the
 * middle and are back at size 1 at the end.
 */
const body = (ms: number): Piece[] => [
  [neck, { 0: NECK, [ms]: {} }],
  [clouds, { 0: CLOUD, [ms / 2]: { size: 1.04 }, [ms]: { size: 1 } }],
];

/**
 * In "animation" four streams take turns of 100 ms, each starting when the one before it ends, so
 * there is no gap in the fire. The head ends as it began, at HEAD with a turn of 8, which is also
 * where "inhale" leaves it and "exhale" picks it up. The jaw stands at 24 degrees while it
 * breathes fire and at 4 otherwise.
 */
export const dragonBreath = () =>
  glimmer({
    inhale: {
      ms: 420,
      pieces: [
        [
          neck,
          {
            0: { x: -30, y: 250, size: 0.2 },
            130: { x: -16, y: 160, size: 0.95, ease: 'out' },
            340: {},
            420: { ...NECK, size: 1 },
          },
        ],
        [clouds, { 0: { ...CLOUD, size: 0.2 }, 110: { size: 1.15, ease: 'out' }, 200: { size: 1 }, 420: {} }],
        [
          head(4),
          {
            40: { x: -30, y: 240, size: 0.2, turn: -20 },
            190: { x: 26, y: 166, size: 1, turn: -10, ease: 'out' },
            340: { x: 10, y: 176, turn: -18, size: 1.06 },
            420: { ...HEAD, turn: 8, size: 1.04, ease: 'in' },
          },
        ],
        ...[0, 1, 2, 3].map(
          (i): Piece => [
            needle(lights.fire, 36, 7),
            {
              [150 + i * 30]: { x: 330, y: 150 - i * 60, turn: 180, size: 0.4, alpha: 0.5 },
              [290 + i * 30]: { x: 120, y: 160, size: 1, alpha: 1, ease: 'in' },
            },
          ],
        ),
      ],
    },
    animation: {
      ms: 400,
      loop: true,
      pieces: [
        [
          shine(lights.fire, 190, 0.5),
          { 0: { x: 400, y: 0, size: [1.5, 0.8] }, 200: { size: [1.6, 0.9] }, 400: { size: [1.5, 0.8] } },
        ],
        [stream(1), { 0: { ...MOUTH, turn: SLOPE, size: 1.12 }, 100: { size: [1.15, 1.18] } }],
        [stream(-1), { 100: { ...MOUTH, turn: SLOPE, size: 1.12 }, 200: { size: [1.1, 1.06] } }],
        [stream(1), { 200: { ...MOUTH, turn: SLOPE, size: [1.12, 1.03] }, 300: { size: 1.15 } }],
        [stream(-1), { 300: { ...MOUTH, turn: SLOPE, size: [1.14, 1.16] }, 400: { size: 1.12 } }],
        ...riding(400),
        ...body(400),
        [
          head(24),
          {
            0: { ...HEAD, turn: 8 },
            100: { x: 47, turn: 10 },
            200: { x: 52, turn: 6 },
            300: { x: 48, turn: 9 },
            400: { ...HEAD, turn: 8 },
          },
        ],
      ],
    },
    exhale: {
      ms: 380,
      pieces: [
        [
          stream(1),
          { 0: { ...MOUTH, turn: SLOPE, size: 1.12 }, 200: { ...along(180), size: [0.6, 0.5], alpha: 0, ease: 'out' } },
        ],
        [neck, { 0: NECK, 120: {}, 330: { x: -30, y: 250, size: 0.2, ease: 'in' } }],
        [
          head(4),
          { 0: { ...HEAD, turn: 8 }, 120: { turn: -6 }, 330: { x: -30, y: 240, size: 0.2, turn: -20, ease: 'in' } },
        ],
        [clouds, { 0: CLOUD, 260: { size: 1.1 }, 380: { size: 0.4, alpha: 0 } }],
      ],
    },
  });
