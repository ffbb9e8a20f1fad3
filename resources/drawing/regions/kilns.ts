/*
 * Assembles a valley of burning kilns as SVG text, with layers from sky to foreground and a kiln
 * door in two states. Fire is built from the same few colours throughout: a wide glow below,
 * orange over it and a small yellow core on top. Kilns, chimneys, heaps and carts are drawn around
 * their own origin and spread out by along, sometimes the same shape in several layers at
 * different sizes. The cracks in the floor come from a seeded generator, so they do not change
 * between calls.
 */
import { chance, fill, glow, ink, line, type Material, oval, paint, place } from '#drawing/paint';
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
  width,
} from './strip';

/** Ember Kiln Valley: kilns that climb the slopes like dragons, and an army of one that drills between them. */

const clay: Material = ['#a8607a', '#6a3252', '#341432'];
export const brick: Material = ['#b4707a', '#783c54', '#3f1c38'];
/**
 * Everything scales with size. For 13 the glow gets 44.2, the orange oval 13 by 14.3, and the
 * yellow core sits 3.25 lower, yet still ends inside the orange.
 */
export const fireHole = (x: number, y: number, size: number) =>
  glow(x, y, size * 3.4, '#ff8a35', 0.6) +
  oval(x, y, size, size * 1.1, '#ff8a35') +
  oval(x, y + size * 0.25, size * 0.62, size * 0.7, '#ffe27a');

/** Each chamber stands a little higher than the one before; the last one breathes out. */
function dragonKiln(): string {
  let body = '';
  // Counts down so that the highest chamber is painted first and the lower ones overlap it.
  // Chambers are 104 wide but only 74 apart, so neighbours share 30.
  for (let i = 5; i >= 0; i--) {
    const x = i * 74 - 185;
    // The climb: i = 0 stands at x = -185, y = 0 and i = 5 at x = 185, y = -170.
    const y = -i * 34;
    // Adding i * 34 to the foot cancels the climb, so all six walls end at y = 60 and no gap opens
    // under the high ones. The fire hole is added with its chamber; the next chamber ends 22 left
    // of the hole's centre and so covers part of the glow but not the hole.
    body +=
      paint(
        `M${x - 52},${y + 60 + i * 34}V${y - 20}C${x - 52},${y - 86} ${x + 52},${y - 86} ${x + 52},${y - 20}V${y + 60 + i * 34}Z`,
        brick,
        {
          outline: 4.5,
          outlineColour: outline,
          inside: line(
            `M${x - 50},${y + 6}H${x + 50}M${x - 50},${y + 32}H${x + 50}M${x - 20},${y - 70}V${y + 6}M${x + 20},${y - 70}V${y + 6}`,
            3,
            '#3f1c38',
            0.7,
          ),
        },
      ) + fireHole(x, y - 14, 13);
  }
  // Inside this function the name hides the chimney function declared further down, so that one
  // can't be called from here.
  const chimney = paint('M206,90L222,-372H262L278,90Z', brick, {
    outline: 4.5,
    outlineColour: outline,
    inside: line('M214,-130H270M216,-170H270M217,-210H268M218,-250H268M219,-290H266M220,-330H264', 3, '#3f1c38', 0.7),
  });
  // The glow stays behind the chimney's mouth, and the highest chamber overlaps the chimney's left
  // side.
  return glow(242, -384, 70, '#ff8a35', 0.6) + chimney + body;
}

/**
 * Only an odd i has a fire glowing at the top. The brick lines get shorter going up, from 64 to
 * 48, to follow the taper.
 */
export const chimney = (i: number) =>
  paint('M-34,0L-20,-236H20L34,0Z', brick, {
    outline: 4.5,
    outlineColour: outline,
    inside: line('M-32,-40H32M-30,-84H30M-27,-128H27M-24,-172H24', 3, '#3f1c38', 0.7),
  }) +
  paint('M-26,-248H26V-230H-26Z', dim.iron, { outline: 4, outlineColour: outline, size: 0.4 }) +
  (i % 2 ? glow(0, -250, 40, '#ff8a35', 0.6) : '');

/**
 * The jar's foot is at the origin, so a turn tips it about its base and not about its middle.
 */
const jar = (x: number, size: number, turn: number) =>
  place(
    x,
    0,
    turn,
    size,
    paint('M-16,-58H16L12,-46C34,-38 34,-8 18,0H-18C-34,-8 -34,-38 -12,-46Z', ['#c48a94', '#84505e', '#452038'], {
      outline: 4,
      size: 0.5,
      inside: line('M-28,-26C-10,-20 10,-20 28,-26', 3.4, '#452038'),
    }),
  );

/**
 * The jars come after the heap so that they lie on it, one leaning by 24 and one nearly flat at
 * 70.
 */
export const shards = () =>
  paint('M-90,8L-70,-16L-52,-8L-40,-34L-14,-22L4,-46L24,-26L44,-36L54,-12L78,-16L92,8Z', clay, {
    outline: 4,
    inside: line('M-40,-34L-30,6M4,-46L-4,6M44,-36L34,6', 3, '#341432', 0.8),
  }) +
  jar(-30, 0.62, -24) +
  jar(40, 0.5, 70);

/** It still waits for the order to move. */
export const cart = () =>
  paint('M-72,-70H72L58,-26H-58Z', dim.iron, { outline: 4.5, size: 0.7, inside: line('M-62,-56H62', 4, '#23264e') }) +
  paint('M-60,-70C-40,-96 -10,-92 0,-84C20,-100 50,-90 62,-70Z', ['#8a5468', '#4e2a42', '#2a1228'], {
    outline: 4,
    size: 0.5,
    inside: fill('M-30,-80l10,-6l8,8zM14,-84l12,-4l6,10z', '#ff8a35', 0.8),
  }) +
  [-36, 36]
    .map(x =>
      paint(`M${x},-38a19,19 0 1 0 .1,0Z`, dim.iron, {
        outline: 4,
        size: 0.4,
        inside: `<circle cx="${x}" cy="-19" r="5" fill="${ink}"/>`,
      }),
    )
    .join('');

/** A seam of fire under the crust. */
function seams(seed: number): string {
  const next = chance(seed);
  // Fifteen pieces of 100 make one crack from x = 0 to x = 1500.
  return Array.from({ length: 15 }, (_, i) => {
    let path = `M${i * 100},${ground + 22 + (i % 3) * 20}`;
    // The first three steps wander up to 13 above or below the piece's level. The fourth takes the
    // level of i + 1 without any wobble, so it meets the start of the next piece exactly: i = 2
    // starts at ground + 62 and ends at x = 300, ground + 22, where i = 3 begins. A random part
    // there would tear the crack open.
    for (let step = 1; step <= 4; step++)
      path += `L${i * 100 + step * 25},${(ground + 22 + ((step === 4 ? i + 1 : i) % 3) * 20 + (step === 4 ? 0 : (next() - 0.5) * 26)).toFixed(1)}`;
    // A side crack starts halfway along, close to the main one, leans up to 25 either way and runs
    // 14 to 40 downwards.
    const branch = `M${i * 100 + 50},${ground + 30 + (i % 3) * 16}l${(next() - 0.5) * 50},${14 + next() * 26}`;
    // Three strokes of falling width give the heat. The thin yellow one follows the main crack
    // alone, so branches look cooler.
    return (
      line(path + branch, 11, '#ff6a2a', 0.22) +
      line(path + branch, 4.5, '#ff8a35', 0.9) +
      line(path, 1.8, '#ffe27a', 0.9)
    );
  }).join('');
}

export const kilns: Region = {
  sky: () => nightSky(['#140b2c', '#34184c', '#6a2e5e', '#b4605c', '#e0905c'], 31, '#b0708c'),
  // The far chimneys are faded as a group, so overlapping parts of one chimney do not show through
  // each other. The hills and haze that follow then cover their feet.
  far: () =>
    hills({
      seed: 12,
      count: 6,
      base: 790,
      height: 300,
      width: 120,
      steepness: 1.3,
      colours: ['#7a3a5e', '#d08068', '#f0b088'],
    }) +
    haze(760, 220, '#f0a070', 0.42) +
    along(
      [
        [200, 0.55],
        [520, 0.44],
        [860, 0.6],
        [1240, 0.5],
      ],
      60,
      i => `<g opacity=".75">${chimney(i)}</g>`,
      810,
    ) +
    hills({
      seed: 27,
      count: 7,
      base: 860,
      height: 220,
      width: 110,
      steepness: 1.2,
      colours: ['#4e2450', '#a05a60', '#e09080'],
    }) +
    haze(850, 180, '#e09068', 0.4),
  // The second kiln is mirrored so that it climbs the other way. Scaling by -1 alone would throw
  // it to negative x; the shift by width brings it back, and a point at 420 lands at width - 420.
  middle: () =>
    hills({
      seed: 37,
      count: 6,
      base: ground - 20,
      height: 110,
      width: 120,
      steepness: 1.1,
      colours: ['#3a1a40', '#6e3a54', '#c07888'],
    }) +
    along([[330, 0.92]], 290, dragonKiln, ground - 44) +
    `<g transform="translate(${width} 0) scale(-1 1)">${along([[420, 0.84]], 290, dragonKiln, ground - 40)}</g>` +
    along(
      [
        [700, 0.95],
        [820, 0.7],
        [1440, 0.85],
      ],
      50,
      chimney,
      ground - 4,
    ) +
    haze(880, 120, '#d88a78', 0.36),
  near: () =>
    floor({
      surface: ['#8a5068', '#5e3050', '#2c1632'],
      marks:
        scatter(4, 40, 50, (x, next) =>
          fill(
            `M${x - 22},${ground + 10 + next() * 60}l16,-6l22,3l10,8l-18,7l-24,-2Z`,
            next() < 0.5 ? '#9c607a' : '#4a2444',
            0.5,
          ),
        ) + seams(9),
      kerb: ['#c07a84', '#3a1c3c'],
      bank: ['#4e2a46', '#2a1634'],
      edge:
        grass(13, ['#6a3a50', '#8a4a58', '#4a2844'], 14) +
        scatter(19, 12, 40, (x, next) => {
          // Stored once because glow and spark need the same height; a second call to next would
          // part them.
          const y = Math.round(ground + 136 + next() * 40);
          return glow(x, y, 26, '#ff8a35', 0.5) + oval(x, y, 3, 2.4, '#ffe27a');
        }),
    }) +
    along(
      [
        [120, 0.9],
        [1020, 1],
      ],
      95,
      shards,
      ground + 20,
    ) +
    along([[640, 0.85]], 80, cart, ground + 24),
  front: () =>
    along(
      [
        [220, 1.9],
        [980, 2.1],
        [1340, 1.6],
      ],
      100,
      shards,
      height - 80,
    ) + along([[620, 1.9]], 90, cart, height - 40),
  // The dark mouth is painted for both states. Open, two glows fill it and the iron leaf stands
  // aside at the right. Closed, the leaf covers it, with four glowing slots between two bands at y
  // = -40 and y = -128; the four rivets use those same heights, so bands and rivets have to move
  // together.
  door: open =>
    paint('M-118,0V-150C-118,-258 118,-258 118,-150V0Z', brick, {
      outline: 5,
      outlineColour: outline,
      inside: line(
        'M-118,-50H-78M-118,-100H-78M78,-50H118M78,-100H118M-78,-206L-60,-176M-28,-228L-22,-194M28,-228L22,-194M78,-206L60,-176',
        4,
        '#3f1c38',
      ),
    }) +
    fill('M-76,0V-140C-76,-206 76,-206 76,-140V0Z', '#1a0a20') +
    (open
      ? glow(0, -60, 96, '#ff8a35', 0.9) +
        glow(0, -36, 60, '#ffe27a', 0.8) +
        paint('M78,0L116,-10V-150L84,-168Z', dim.iron, { outline: 4, size: 0.5 })
      : paint('M-72,0V-138C-72,-198 72,-198 72,-138V0Z', dim.iron, {
          outline: 4.5,
          size: 0.8,
          inside: line('M-72,-40H72M-72,-128H72', 7, '#23264e'),
        }) +
        [-42, -14, 14, 42]
          .map(x =>
            paint(`M${x - 7},-108H${x + 7}V-62H${x - 7}Z`, ['#ffe27a', '#ff8a35', '#c8402a'], {
              outline: 3.5,
              size: 0.2,
              moon: false,
            }),
          )
          .join('') +
        [-58, 58]
          .map(x =>
            [-128, -40]
              .map(y => `<circle cx="${x}" cy="${y}" r="5" fill="#8f93c8" stroke="${outline}" stroke-width="2"/>`)
              .join(''),
          )
          .join('')),
};
