/*
 * Paints one complete garden at night as a single SVG string. The garden function lays down sky,
 * distant hills and bamboo, then the wall, the lawn and the objects for the pets, with later
 * pieces covering earlier ones. Shared constants tie the pieces together: the wall and the lawn
 * meet at wallFoot, and the objects are set around mat. Random-looking grass comes from a fixed
 * seed, so the picture is the same on each call.
 */
import { chance, clip, fill, glow, inDrawing, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { bamboo, cloud, lanternString, mist, moon, peaks, range, stars } from '#drawing/scenery';
import { outline } from './strip';

/** Where the pets live: a garden wall with a round gate, a mat, a bowl, and a ball of wool that nobody has touched. */

const width = 1000;
/**
 * These sizes belong to this picture alone; only the outline colour is taken from the strip.
 */
const height = 960;
/** Where the wall stands, and where pets do. */
const wallFoot = 782;
const mat = 896;

/**
 * The circle reaches from y = 460 down to y = 824, which is 42 below wallFoot. The lawn hides that
 * last part, so the gate seems to stand on the grass.
 */
const gate = { x: 500, y: 642, radius: 182 };
const tiles: Material = ['#5b6fc0', '#38478f', '#232a63'];
const plaster: Material = ['#8f86cc', '#625a9e', '#3c3674'];
const rush: Material = ['#d9a878', '#9a6a5e', '#553a56'];

export function garden(): string {
  const sky = linear(
    [
      [0, '#0b0e36'],
      [0.4, '#1d2668'],
      [0.75, '#4a55ae'],
      [1, '#c98fc0'],
    ],
    [0, 0, 0, wallFoot],
    inDrawing,
  );
  // The bamboo is rooted at y = 780, behind the wall, and must be painted before it. The mat comes
  // before bowl and wool because both reach slightly over its ends.
  return (
    `${sky.definition}<rect width="${width}" height="${height}" fill="${sky.url}"/>` +
    stars(41, 70, width, 420) +
    place(250, 262, 0, 0.54, moon()) +
    place(330, 300, 0, 0.9, cloud('#a9b4ff', 0.5)) +
    place(800, 150, 0, 1, cloud('#8f9cf0', 0.55)) +
    range(
      peaks(width, { seed: 5, count: 4, base: 760, height: 260, width: 70 }),
      ['#4a55ae', '#b892d4', '#d5dcff'],
      420,
      800,
    ) +
    mist(640, 240, width, '#e6b9e6', 0.6) +
    [
      [70, 560, 3],
      [150, 470, 8],
      [880, 500, 5],
      [945, 600, 6],
    ]
      .map(([x, tall, seed]) => place(x, 780, 0, 1, bamboo(tall, 16, seed)))
      .join('') +
    wall() +
    lawn() +
    lanternString(30, 970, 300) +
    place(500, mat, 0, 1, rushMat()) +
    place(212, mat + 16, 0, 0.86, bowl()) +
    place(788, mat + 10, 0, 0.8, wool())
  );
}

/** A wall with a cap of tiles; the night looks through its gate. */
function wall(): string {
  const { x, y, radius } = gate;
  const top = 420;
  // The arc ends .1 beside its start because SVG drops an arc whose two ends are the same point.
  // The ring helper below uses the same trick.
  const hole = `M${x},${y - radius}a${radius},${radius} 0 1 0 .1,0Z`;
  const face = linear(
    [
      [0, plaster[0]],
      [0.35, plaster[1]],
      [1, plaster[2]],
    ],
    [0, top, 0, wallFoot],
    inDrawing,
  );
  const ring = (r: number) => `M${x},${y - r}a${r},${r} 0 1 0 .1,0Z`;
  // Joints between the gate stones, 26 spokes from radius 184 to 206. The first has angle 0 and
  // runs from 684.0,642.0 to 706.0,642.0.
  const stones = Array.from({ length: 26 }, (_, i) => {
    const angle = (i / 26) * 2 * Math.PI;
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    return `M${(x + dx * (radius + 2)).toFixed(1)},${(y + dy * (radius + 2)).toFixed(1)}L${(x + dx * (radius + 24)).toFixed(1)},${(y + dy * (radius + 24)).toFixed(1)}`;
  }).join('');
  const caps = Array.from({ length: 26 }, (_, i) => `M${20 + i * 40},${top - 34}V${top + 6}`).join('');
  // The even-odd rule turns the circle into a real hole, so the night painted earlier shows
  // through. Around it, a stroke 36 wide under one 26 wide on the same ring leaves a dark rim of 5
  // on both sides, and the lighter band starts exactly at the gate's edge, radius 182.
  return (
    `${face.definition}<path fill-rule="evenodd" fill="${face.url}" d="M-10,${top}H${width + 10}V${height}H-10Z ${hole}"/>` +
    [150, 850].map(at => place(at, 600, 0, 1, lattice())).join('') +
    `<path d="${ring(radius + 13)}" fill="none" stroke="${outline}" stroke-width="36"/>` +
    `<path d="${ring(radius + 13)}" fill="none" stroke="#7f8ad6" stroke-width="26"/>` +
    line(stones, 3, '#3a3f82') +
    `<path d="${ring(radius + 23)}" fill="none" stroke="#b9c3ff" stroke-width="3" stroke-opacity=".6"/>` +
    paint(`M-20,${top - 36}H${width + 20}V${top + 8}H-20Z`, tiles, {
      outline: 5,
      outlineColour: outline,
      size: 0.6,
      inside: line(caps, 4, '#232a63', 0.9),
    }) +
    paint(`M-20,${top - 50}H${width + 20}V${top - 34}H-20Z`, ['#7f92e0', '#4b5cae', '#2c3474'], {
      outline: 4,
      outlineColour: outline,
      size: 0.4,
    })
  );
}

/** A window for cats: too narrow for everybody else. */
const lattice = () => {
  // The bars reach past this frame on all sides, so they are passed as its inside and not drawn
  // over it.
  const frame = 'M-58,0C-58,-60 58,-60 58,0V54H-58Z';
  return (
    glow(0, 4, 120, '#ffb648', 0.4) +
    paint(frame, ['#ffe08a', '#f2a850', '#b5604a'], {
      outline: 7,
      outlineColour: outline,
      size: 0.5,
      inside: line('M-30,-60V60M0,-60V60M30,-60V60M-60,-14H60M-60,22H60', 6, '#6a3450'),
    })
  );
};

function lawn(): string {
  const meadow = linear(
    [
      [0, '#5a74b0'],
      [0.4, '#3c5690'],
      [1, '#22336a'],
    ],
    [0, wallFoot, 0, height],
    inDrawing,
  );
  const edge = `M-10,${wallFoot + 8}C200,${wallFoot - 8} 330,${wallFoot + 6} 500,${wallFoot + 2}C680,${wallFoot - 4} 820,${wallFoot + 10} ${width + 10},${wallFoot}V${height + 10}H-10Z`;
  // The order of calls to next fixes the meadow; one more or one fewer moves the tufts that
  // follow.
  const next = chance(23);
  const tufts = Array.from({ length: 60 }, (_, i) => {
    const [x, y] = [Math.round(next() * width), Math.round(wallFoot + 14 + next() * 150)];
    // Keeps the grass off the mat. Both random numbers are already drawn by now, so a skipped tuft
    // leaves the others where they were.
    if (Math.abs(x - 500) < 290 && Math.abs(y - mat) < 60) return '';
    // Tufts grow towards the viewer, from 15.4 at y = 796 to 30.4 at y = 946.
    const tall = 14 + (y - wallFoot) * 0.1;
    return fill(
      `M${x - 7},${y}Q${x - 9},${y - tall * 0.6} ${x - 12},${y - tall}L${x},${y - tall * 0.5}L${x + 10},${y - tall * 1.1}Q${x + 8},${y - tall * 0.4} ${x + 7},${y}Z`,
      ['#5f9aa8', '#4a7c98', '#7ab8b0'][i % 3],
      0.85,
    );
  }).join('');
  // The clip cuts off grass that would stick up over the wall: a tuft at y = 796 reaches about
  // 779, above the lawn's edge.
  return (
    `${meadow.definition}<path d="${edge}" fill="${meadow.url}" stroke="${outline}" stroke-width="4"/>` +
    clip(edge, oval(500, wallFoot + 40, 330, 90, '#d9b4e0', 0.28) + tufts)
  );
}

/**
 * The woven rings keep nearly the mat's own proportions: a reach of 200 gives a height of 29.0,
 * and 56 gives 8.1.
 */
const rushMat = () =>
  oval(0, 10, 264, 42, '#120c30', 0.35) +
  paint('M0,-36C150,-36 250,-20 250,0C250,20 150,38 0,38C-150,38 -250,20 -250,0C-250,-20 -150,-36 0,-36Z', rush, {
    outline: 5,
    size: 0.7,
    inside: [200, 152, 104, 56]
      .map(
        reach =>
          `<ellipse rx="${reach}" ry="${(reach * 0.145).toFixed(1)}" fill="none" stroke="#553a56" stroke-width="5" stroke-opacity=".55"/>`,
      )
      .join(''),
  });

/**
 * The food goes first, so the bowl's rim at y = -40 closes over its flat underside.
 */
const bowl = () =>
  oval(0, 4, 78, 14, '#120c30', 0.4) +
  paint('M-58,-40C-40,-62 -20,-46 -4,-58C16,-70 44,-56 58,-40Z', ['#ffd9b0', '#e08a5a', '#9a4a4a'], {
    outline: 4.5,
    size: 0.4,
  }) +
  paint('M-70,-40H70C68,-14 52,2 34,4H-34C-52,2 -68,-14 -70,-40Z', 'teal', {
    outline: 5,
    size: 0.5,
    inside: fill(
      'M-9,-26a7,7 0 1 1 .1,0ZM9,-26a7,7 0 1 1 .1,0ZM-16,-12C-14,-24 14,-24 16,-12C14,-4 -14,-4 -16,-12Z',
      '#d8fff6',
      0.9,
    ),
  });

/**
 * The loose thread is stroked twice, dark at 9 and pink at 4.5, for an edge of 2.25 on both sides.
 * The ball then hides where it starts.
 */
const wool = () =>
  oval(0, 6, 62, 12, '#120c30', 0.4) +
  line('M40,0C70,12 96,-2 126,8', 9, outline) +
  line('M40,0C70,12 96,-2 126,8', 4.5, '#ff8fae') +
  paint('M0,-88a46,46 0 1 0 .1,0Z', 'pink', {
    outline: 5,
    size: 0.5,
    inside: line(
      'M-44,-56C-20,-84 20,-88 42,-62M-46,-40C-20,-66 24,-70 46,-42M-40,-20C-14,-48 28,-50 44,-26M-20,-88C-40,-50 -34,-16 -10,4M4,-90C-14,-50 -8,-14 16,2',
      4,
      '#b23a6c',
      0.75,
    ),
  });
