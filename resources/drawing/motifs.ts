/*
 * Draws the single signs from which larger pictures are put together, as SVG strings that callers
 * scale and move. Closed shapes mostly go through `solid`, which gives them the same ink and
 * shading; open ones are stroked several times over the same path, wide in ink first and narrower
 * in colour after. Most functions take a tone with a default, so a caller can recolour a sign
 * without a new drawing. Parts are joined from back to front.
 */
import { fill, ink, line, type Material, type MaterialName, oval, paint, place } from './paint';
import { coin } from './weapons/Weapon';

/**
 * The words of the picture language: skills, states and items are put together from these. Each is drawn around 0,0 and
 * about 92 across; light comes from the top right as everywhere.
 */

type Tone = MaterialName | Material;

/**
 * Shared by `solid`, the flame and the chain, so that their ink matches when motifs stand side by
 * side.
 */
const outline = 5;

/** Size of the shade on a motif, against a figure's torso. */
const size = 0.62;

/**
 * `inside` is drawn on the surface of the shape. Some motifs let it run past the edge and count on
 * it being cut there.
 */
const solid = (path: string, of: Tone, inside = '') => paint(path, of, { outline, size, inside, moon: false });

/**
 * The root is at 0,44 and the tip at y -61; `flame` needs that 44 to keep its layers together.
 */
const tongue =
  'M0,44C-24,38 -32,12 -21,-10C-17,-1 -11,0 -8,-2C-17,-26 -4,-48 9,-61C7,-42 22,-35 26,-14C30,-20 30,-25 28,-31C43,-7 37,34 0,44Z';

/** A flame of three colours, from outside to inside. */
export function flame(colours: readonly [string, string, string] = ['#e8283a', '#ff8a2a', '#ffe26a']): string {
  // Scaling around 0,0 would lift the root, so the shift puts it back: at 0.74 the root comes to
  // 32.56, and 44 - 32.56 = 11.44 is added, which gives 44 again. The inner tongues thus grow from
  // the same foot as the outer one.
  const layer = (scale: number, colour: string) => place(1, 44 - 44 * scale, 0, scale, fill(tongue, colour));
  // The tongue alone is too tall and sits too high. At 0.9 and 8 lower it runs from about y -47 to
  // 48, the usual size of a motif. The stroke is painted under the fill, so only its outer half
  // shows.
  return place(
    0,
    8,
    0,
    0.9,
    `<path d="${tongue}" fill="${colours[0]}" stroke="${ink}" stroke-width="${outline * 2}" stroke-linejoin="round" paint-order="stroke"/>` +
      layer(0.74, colours[1]) +
      layer(0.42, colours[2]),
  );
}
export const spiritFlame = () => flame(['#2a5fd0', '#4fb4ff', '#d9fbff']);
export const poisonFlame = () => flame(['#1f7a4a', '#5cd45a', '#e2ffb8']);
export const soulFlame = () => flame(['#6a2ab8', '#b46af0', '#f3d2ff']);

export const bolt = (of: Tone = 'gold') => solid('M14,-50L-32,6H-5L-18,50L32,-11H5L25,-50Z', of);

export const drop = (of: Tone = 'blue') =>
  solid('M0,-48C27,-12 32,40 0,45C-32,40 -27,-12 0,-48Z', of, oval(-11, 14, 6, 13, '#fff', 0.6));

/**
 * The gloss is placed by itself because `oval` has no angle; `place` turns it by -35 degrees along
 * the curve of the left lobe.
 */
export const heart = (of: Tone = 'red') =>
  solid(
    'M0,44C-30,24 -47,4 -45,-17C-43,-39 -14,-44 0,-22C14,-44 43,-39 45,-17C47,4 30,24 0,44Z',
    of,
    place(-24, -16, -35, 1, oval(0, 0, 11, 6, '#fff', 0.6)),
  );

/**
 * The white line follows the edge at a distance and comes before the boss, which has its middle at
 * 0,0 and a radius of 15.
 */
export const shield = (of: Tone = 'steel', boss: Tone = 'gold') =>
  solid('M0,-48C14,-38 28,-36 40,-37V4C38,26 18,40 0,48C-18,40 -38,26 -40,4V-37C-28,-36 -14,-38 0,-48Z', of) +
  line(
    'M0,-37C11,-30 21,-28 31,-28V3C29,20 14,31 0,37C-14,31 -29,20 -31,3V-28C-21,-28 -11,-30 0,-37Z',
    3,
    '#fff',
    0.55,
  ) +
  solid('M0,-15a15,15 0 1 0 .1,0Z', boss);

/**
 * Two separate halves with jagged inner edges. They are pushed apart by -7 and 9 and tilted in
 * opposite directions, so the crack opens towards the top.
 */
export const brokenShield = (of: Tone = 'steel') =>
  place(-7, 0, -8, 1, solid('M-2,-48C-14,-38 -28,-36 -40,-37V4C-38,26 -20,40 -4,46L4,22L-12,8L6,-8L-8,-24Z', of)) +
  place(9, 3, 9, 1, solid('M4,-46C16,-38 28,-36 40,-37V4C38,24 20,38 6,46L12,22L-4,8L14,-8L0,-24Z', of));

export const taiji = () =>
  solid(
    'M0,-46a46,46 0 1 0 .1,0Z',
    'white',
    fill('M0,-46a23,23 0 0 1 0,46a23,23 0 0 0 0,46a46,46 0 0 1 0,-92Z', '#2b2b52'),
  ) + `<circle cy="-23" r="7" fill="#2b2b52"/><circle cy="23" r="7" fill="#fff"/>`;

/**
 * Walks around the circle in half steps, starting at the top: odd corners are the notches, even
 * ones the tips, by turns 49 and 40 long. With the defaults the notch radius is 48 * 0.55 = 26.4,
 * and the path starts 0.0,-49.0 and then 9.0,-24.8. Only an even number of points alternates all
 * the way round; with nine, the first and the last tip are both long. A larger `inner` makes the
 * star blunter.
 */
export function burst(of: Tone = 'gold', points = 9, inner = 0.55): string {
  let path = '';
  for (let i = 0; i < points * 2; i++) {
    const angle = (i * Math.PI) / points - Math.PI / 2;
    const radius = i % 2 ? 48 * inner : i % 4 ? 40 : 49;
    path += `${i ? 'L' : 'M'}${(Math.cos(angle) * radius).toFixed(1)},${(Math.sin(angle) * radius).toFixed(1)}`;
  }
  return solid(`${path}Z`, of);
}

/**
 * The circles are added after the white and not cut to it, so they have to fit the opening.
 * Between the lids there is room from y -23.5 to 24.5 in the middle, and the ink circle runs from
 * -19 to 21.
 */
export const eye = (iris = '#2fb3b0') =>
  solid('M-48,2C-26,-32 26,-32 48,2C26,32 -26,32 -48,2Z', 'white') +
  `<circle r="20" cy="1" fill="${ink}"/><circle r="15.5" cy="1" fill="${iris}"/><circle r="8" cy="1" fill="${ink}"/><circle r="5" cx="6" cy="-6" fill="#fff"/>`;

/**
 * The middle scratch is larger and sits 7 higher than its neighbours, which keeps the three from
 * looking like a pattern.
 */
export const claws = (of: Tone = 'red') =>
  [-27, 0, 27]
    .map((x, i) =>
      place(x, i === 1 ? -3 : 4, 0, i === 1 ? 1 : 0.88, solid('M14,-48C8,-16 0,14 -17,46C-20,12 -8,-24 14,-48Z', of)),
    )
    .join('');

export const leaf = (of: Tone = 'green') =>
  solid('M-38,38C-50,-10 -12,-48 43,-43C49,6 12,46 -38,38Z', of) +
  line('M-34,34C-12,14 12,-10 32,-32M-14,16V-8M-14,16H10M4,-2V-22M4,-2H22', 3.4, '#17695a', 0.75);

/**
 * Only the jagged lower line of the snow matters. Its upper part goes to y -60, far above the peak
 * at -46, and relies on being cut to the mountain.
 */
export const mountain = (of: Tone = 'rock') =>
  solid(
    'M-48,40L-20,-16L-8,-2L10,-46L28,-8L34,-16L48,40Z',
    of,
    fill('M-30,-30V-4L-20,-12L-12,0L-2,-14L8,-22L16,-14L24,-18V-60H-30Z', '#f3f6ff'),
  );

export const wave = (of: Tone = 'blue') =>
  solid('M-48,42C-48,-14 -16,-48 20,-43C44,-39 48,-14 31,-5C32,-20 14,-26 5,-10C-6,10 14,30 48,28V42Z', of) +
  line('M-34,32C-34,-6 -12,-30 14,-30M-18,34C-22,12 -12,-6 -4,-14', 4, '#fff', 0.65);

export const cloud = (of: Tone = 'white') =>
  solid('M-44,26C-54,4 -32,-12 -18,-4C-18,-34 22,-38 26,-10C44,-16 56,10 42,26Z', of) +
  line('M-18,-4C-6,-4 -4,10 -14,12C-20,12 -20,4 -15,3M26,-10C14,-6 16,8 25,7C31,5 29,-1 24,1', 3.6, '#7d8fc0', 0.9);

/**
 * The rays come first with their own ink. The disc has a radius of 29 and an outline of 5, so it
 * covers their feet at 30 and closes the gap between them.
 */
export const sun = (of: Tone = 'gold') =>
  [0, 45, 90, 135, 180, 225, 270, 315].map(turn => place(0, 0, turn, 1, solid('M-8,-30L0,-50L8,-30Z', of))).join('') +
  solid('M0,-29a29,29 0 1 0 .1,0Z', of);

export const moon = (of: Tone = 'paper') =>
  solid(
    'M14,-46C-8,-40 -18,-20 -12,2C-6,26 20,36 40,24C26,46 -8,52 -30,32C-54,10 -50,-26 -24,-40C-12,-47 2,-49 14,-46Z',
    of,
  );

export const feather = (of: Tone = 'white') =>
  solid(
    'M-36,48L-31,32C-40,-2 -6,-40 46,-50C46,-36 42,-26 35,-17L21,-18L29,-8C22,2 12,11 0,17L-10,10L-8,22L-18,28L-29,48Z',
    of,
  ) + line('M-30,40C-14,12 8,-14 34,-40', 3, '#a9a3d6', 0.9);

/**
 * Sole and cuff are painted over the boot and hide its lower and upper edge, so the boot itself
 * needs no detail there.
 */
export const boot = (of: Tone = 'dark') =>
  solid('M-26,-44H10V-4C22,2 42,6 42,26V38H-28Z', of) +
  solid('M-32,34H46V46H-32Z', 'white') +
  solid('M-30,-48H14V-34H-30Z', 'gold');

/** A spinning head: a spiral that no one can follow. */
export const swirl = (colour = '#ffe26a') => {
  // An open path, therefore stroked and not filled: 20 wide in ink, 10.5 in colour, 3.5 in white.
  // The ink shows (20 - 10.5) / 2 = 4.75 on both sides, close to the 5 of the solid shapes.
  const path = 'M2,2C-8,-8 -14,8 0,14C18,18 24,-8 6,-18C-18,-28 -36,-2 -26,20C-14,44 26,42 38,14C46,-8 36,-32 18,-42';
  return line(path, 20, ink) + line(path, 10.5, colour) + line(path, 3.5, '#fff', 0.55);
};

/**
 * The sand is a flat fill and needs one colour: three given colours supply their middle one, while
 * a name gives the fixed amber whichever name it is. To tint the sand, pass three colours. The
 * wooden plates come last and overlap the ends of the glass by 2.
 */
export const hourglass = (sand: Tone = 'gold') =>
  solid('M-24,-38H24C24,-14 6,-8 6,0C6,8 24,14 24,38H-24C-24,14 -6,8 -6,0C-6,-8 -24,-14 -24,-38Z', 'ghost') +
  fill(
    'M-17,-18H17C14,-10 4,-6 2,0H-2C-4,-6 -14,-10 -17,-18ZM-20,34C-18,22 -6,18 0,12C6,18 18,22 20,34Z',
    typeof sand === 'string' ? '#f0a030' : sand[1],
  ) +
  solid('M-34,-48H34V-36H-34Z', 'wood') +
  solid('M-34,36H34V48H-34Z', 'wood');

/** Links of a chain from corner to corner. */
export const chain = (of: Tone = 'iron') =>
  [-30, 0, 30]
    .map((at, i) =>
      place(
        at,
        at,
        i % 2 ? 45 : 45,
        1,
        i % 2
          ? solid('M-20,-6H20V6H-20Z', of)
          : paint(
              'M-12,-13H12A13,13 0 0 1 12,13H-12A13,13 0 0 1 -12,-13ZM-10,-5A5,5 0 0 0 -10,5H10A5,5 0 0 0 10,-5Z',
              of,
              { outline, size: 0.4, moon: false },
            ),
      ),
    )
    .join('');

/**
 * The red band is wider than the paper (30 against 26 to each side) and starts above it, so that
 * it covers the top edge fully once it is cut.
 */
export const talisman = () =>
  solid('M-26,-48H26V40L17,34L8,42L0,35L-8,42L-17,34L-26,40Z', 'paper', fill('M-30,-52H30V-36H-30Z', '#d93a33')) +
  line('M-13,-24H13M0,-24V-10M-14,-7C10,-12 13,6 -6,10C-14,16 13,15 9,27M0,27v5', 5, '#c42a35');

/** A paper stand-in for a person. */
export const paperDoll = (of: Tone = 'paper') =>
  solid(
    'M0,-48C13,-48 18,-34 12,-24L46,-14V2L16,2L22,46H4L0,26L-4,46H-22L-16,2L-46,2V-14L-12,-24C-18,-34 -13,-48 0,-48Z',
    of,
  ) +
  line('M-6,-37v4M6,-37v4M-3,-28H3', 3.4, ink) +
  line('M-8,-12H8M0,-12V14M-7,2H7', 4, '#c42a35');

/** A small Taoist in a wide robe, without a face: a double, a shadow, a target. */
export const person = (of: Tone = 'saffron') =>
  solid(
    'M0,-50C7,-50 9,-43 5,-40C17,-36 18,-20 9,-14C24,-11 32,4 39,18L23,23L18,12L25,46H-25L-18,12L-23,23L-39,18C-32,4 -24,-11 -9,-14C-18,-20 -17,-36 -5,-40C-9,-43 -7,-50 0,-50Z',
    of,
    line('M-8,-12L4,8M8,-12L-2,4M-19,14H19', 3, '#fff', 0.6),
  );

/** A fist that comes towards you. */
export const fist = (of: Tone = 'skin') =>
  solid(
    'M-44,-18C-46,-34 -30,-40 -22,-34C-18,-44 -4,-45 0,-36C6,-45 20,-43 23,-33C32,-38 46,-30 44,-16V14C44,34 28,44 2,44C-26,44 -42,34 -43,14Z',
    of,
  ) +
  line('M-22,-32V-2M0,-34V-2M22,-31V-2M-42,0C-20,8 22,8 43,0', 4.4, ink, 0.85) +
  solid('M-30,12C-12,6 14,6 24,12C30,18 28,28 18,28C2,26 -14,28 -28,28C-38,26 -38,16 -30,12Z', of);

/**
 * The short lines part the fingers; they belong to the surface, because palm and fingers are one
 * single shape.
 */
export const palm = (of: Tone = 'gold') =>
  solid(
    'M-30,8V-22C-30,-32 -17,-32 -17,-22V-36C-17,-47 -3,-47 -3,-36V-40C-3,-51 11,-51 11,-40V-32C11,-42 25,-42 25,-32V6L32,-4C40,-12 50,-2 44,8L24,38C14,50 -14,50 -24,38C-30,30 -30,20 -30,8Z',
    of,
    line('M-17,-20V-2M-3,-32V-4M11,-32V-2', 3.6, ink, 0.7),
  );

/** A hand out of the hero's sleeve; its finger points up. */
export const pointing = () =>
  solid('M-22,36H34L38,62H-26Z', 'saffron') +
  solid(
    'M-9,-44C-9,-55 8,-55 8,-44V-10C9,-19 22,-19 23,-9V-4C25,-12 36,-10 37,-1V4C40,-3 49,0 48,9V20C48,34 36,42 20,42H2C-9,42 -16,37 -22,28L-37,6C-42,-3 -31,-11 -24,-4L-9,12Z',
    'skin',
    line('M8,-8V8M23,-4V10M37,4V14', 4, ink, 0.7),
  );

export const skull = (of: Tone = 'bone') =>
  solid(
    'M0,-46C30,-46 46,-26 44,-2C43,12 34,18 28,22L26,42H-26L-28,22C-34,18 -43,12 -44,-2C-46,-26 -30,-46 0,-46Z',
    of,
  ) +
  fill(
    'M-30,-6C-26,-16 -8,-14 -7,-2C-7,12 -28,14 -30,-6ZM30,-6C26,-16 8,-14 7,-2C7,12 28,14 30,-6ZM0,8L7,20H-7Z',
    ink,
  ) +
  line('M-10,29V40M0,30V41M10,29V40', 4, ink);

/**
 * The clapper is first, since the bell must hide its upper part: it spans y 28 to 54 and the bell
 * ends at 38, so 16 units hang out.
 */
export const bell = (of: Tone = 'gold') =>
  solid('M0,28a13,13 0 1 0 .1,0Z', 'dark') +
  solid(
    'M0,-48C7,-48 10,-42 8,-36C32,-30 30,2 34,18C36,26 44,30 46,38H-46C-44,30 -36,26 -34,18C-30,2 -32,-30 -8,-36C-10,-42 -7,-48 0,-48Z',
    of,
  ) +
  line('M-36,24C-12,30 12,30 36,24M-28,-12C-10,-7 10,-7 28,-12', 3.6, '#a65a22', 0.8);

export const snowflake = () => {
  const arm = 'M0,0V-46M0,-28L-12,-40M0,-28L12,-40M0,-14L-9,-23M0,-14L9,-23';
  // Draws all six arms in one width. The caller finishes the ink of the whole flake before the
  // next colour; drawing arm by arm would lay the ink of a later arm over the colour of an earlier
  // one in the middle.
  const arms = (width: number, colour: string) =>
    [0, 60, 120, 180, 240, 300].map(turn => place(0, 0, turn, 1, line(arm, width, colour))).join('');
  return arms(15, ink) + arms(7, '#7fd0ff') + arms(2.6, '#ffffff');
};

export const spiderWeb = () => {
  const threads = 'M0,0L0,-48M0,0L42,-26M0,0L44,24M0,0L0,48M0,0L-42,26M0,0L-44,-24';
  const rings = [16, 30, 43]
    .map(r => {
      // Corner i of a ring, counted clockwise from the top in steps of 60 degrees; 6 falls on 0
      // again and closes the ring.
      const at = (i: number) =>
        `${(Math.sin((i * Math.PI) / 3) * r).toFixed(1)},${(-Math.cos((i * Math.PI) / 3) * r).toFixed(1)}`;
      // Between two corners the thread sags inwards, because its control point lies at 0.7 of the
      // radius. For r 30 that is 21, and the thread passes the middle at about 23.5 instead of the
      // 26 of a straight one.
      return `M${at(0)}${[1, 2, 3, 4, 5, 6].map(i => `Q${(Math.sin(((i - 0.5) * Math.PI) / 3) * r * 0.7).toFixed(1)},${(-Math.cos(((i - 0.5) * Math.PI) / 3) * r * 0.7).toFixed(1)} ${at(i)}`).join('')}`;
    })
    .join('');
  // Threads and rings are joined before stroking, so the ink stays below the white at their
  // crossings.
  return line(threads + rings, 10, ink) + line(threads + rings, 4.6, '#f3efff');
};

export const arrowUp = (of: Tone = 'jade') => solid('M0,-48L42,2H18V44H-18V2H-42Z', of);
/**
 * The upward arrow turned by half a circle; a change to its path changes both.
 */
export const arrowDown = (of: Tone = 'red') => place(0, 0, 180, 1, arrowUp(of));

export const plus = (of: Tone = 'jade') => solid('M-15,-44H15V-15H44V15H15V44H-15V15H-44V-15H-15Z', of);

export const cash = () => coin(45);

/** Three strokes of speed behind something that moves to the right. */
export const speedLines = (colour = '#d9fbff') =>
  line('M-46,-24H-10M-50,0H-18M-46,24H-6', 11, ink) + line('M-46,-24H-10M-50,0H-18M-46,24H-6', 5, colour);

/** Bottle gourd, stopper up. */
export const gourd = (of: Tone = 'violet') =>
  solid('M-7,-49H7V-36H-7Z', 'leather') +
  solid(
    'M-9,-38H9C24,-32 24,-12 10,-6C34,0 42,22 30,36C18,50 -18,50 -30,36C-42,22 -34,0 -10,-6C-24,-12 -24,-32 -9,-38Z',
    of,
    oval(-16, 18, 5, 11, '#fff', 0.6),
  ) +
  line('M-12,-6H12', 9, ink) +
  line('M-12,-6H12', 4.6, '#f0b940');

export const lotus = (of: Tone = 'pink') => {
  // The petal's root is at 0,0, so `turn` swings it around the common foot at 0,34. `length`
  // scales the width too: 0.72 gives a petal about 53 long instead of 74, and narrower in
  // proportion.
  const petal = (turn: number, length: number) =>
    place(0, 34, turn, length, solid('M0,0C-20,-18 -18,-48 0,-74C18,-48 20,-18 0,0Z', of));
  // From the outside to the middle, so that the upright petal lies over the others.
  return petal(-62, 0.72) + petal(62, 0.72) + petal(-32, 0.95) + petal(32, 0.95) + petal(0, 1);
};

/** A crack that opens in the ground. */
export const crack = (light = '#ffb03a') => {
  // Used three times: with a stroke as the ink edge, as the light, and at 0.6 as the pale core.
  // The core is moved down by 4 to stay in the middle of the opening.
  const path = 'M-50,-8L-26,-16L-12,4L6,-12L20,8L34,-4L50,4L34,14L22,24L8,8L-10,26L-28,4Z';
  return (
    `<path d="${path}" fill="${ink}" stroke="${ink}" stroke-width="9" stroke-linejoin="round"/>` +
    fill(path, light) +
    place(0, 4, 0, 0.6, fill(path, '#fff3b0'))
  );
};

/** Two tiles of an old wall, seen from the front. */
export const wall = (of: Tone = 'blue') =>
  solid(
    'M-44,44V-20L-30,-36L-16,-18V44ZM-18,44V-34L0,-50L18,-34V44ZM16,44V-16L32,-32L45,-14V44Z',
    of,
    line('M-36,-10V30M-6,-24V34M26,-6V30', 4, '#fff', 0.7),
  );

export const antlerHorn = (of: Tone = 'horn') =>
  solid(
    'M-34,44C-44,4 -14,-34 40,-48C30,-20 14,4 6,44Z',
    of,
    line('M-30,24C-16,28 -4,28 8,24M-28,4C-14,10 0,10 14,4M-16,-14C-4,-8 8,-8 22,-16', 3.4, '#7c5560', 0.7),
  );

export const bat = (of: Tone = 'purple') =>
  solid(
    'M0,-14L7,-26L12,-14C24,-30 40,-28 49,-18C42,-14 42,-4 44,6C34,0 28,6 26,14C18,10 6,14 0,28C-6,14 -18,10 -26,14C-28,6 -34,0 -44,6C-42,-4 -42,-14 -49,-18C-40,-28 -24,-30 -12,-14L-7,-26Z',
    of,
  ) + fill('M-8,-4l6,3l-5,3zM8,-4l-6,3l5,3z', '#ffe14a');

/**
 * The handle comes first so that the canopy hides its upper end. Its ink and colour are two
 * strokes of one path, 11 and 5 wide.
 */
export const umbrella = (of: Tone = 'red') =>
  line('M0,-30V34C0,46 14,46 14,36', 11, ink) +
  line('M0,-30V34C0,46 14,46 14,36', 5, '#b9774a') +
  solid(
    'M0,-46C30,-42 48,-20 49,4C42,-4 34,-4 28,4C20,-6 8,-6 0,4C-8,-6 -20,-6 -28,4C-34,-4 -42,-4 -49,4C-48,-20 -30,-42 0,-46Z',
    of,
    line('M0,-44V2M-2,-44C-16,-30 -24,-14 -28,2M2,-44C16,-30 24,-14 28,2', 3, '#561030', 0.6),
  );

/** A shoot that winds around whatever stands there. */
export const vine = (of: Tone = 'green') => {
  const stem = 'M-34,48C-44,10 34,28 28,-2C22,-24 -30,-8 -28,-30C-26,-46 0,-50 14,-40';
  // Within this function the name stands for the small leaf of the vine and hides the motif `leaf`
  // above. Its stalk is at 0,0, so x and y are the point on the stem where it grows and `turn`
  // swings it around that point.
  const leaf = (x: number, y: number, turn: number, scale: number) =>
    place(x, y, turn, scale, solid('M0,0C4,-16 20,-22 34,-18C32,-2 18,8 0,0Z', of));
  return (
    line(stem, 18, ink) +
    line(stem, 9, '#2f9a5a') +
    line(stem, 3, '#b8f08a', 0.8) +
    leaf(-30, 22, -150, 0.95) +
    leaf(27, 6, -20, 0.85) +
    leaf(-27, -22, -175, 0.8) +
    leaf(12, -40, -12, 0.9)
  );
};

export const question = (colour = '#fffbe8') => {
  // The last piece, only 0.1 long, is the dot: stroked with round ends it becomes as wide as the
  // line, 14 in colour within 26 of ink.
  const hook = 'M-18,-20C-20,-46 20,-46 19,-20C18,-4 0,-6 0,14M0,34v.1';
  return line(hook, 26, ink) + line(hook, 14, colour);
};
