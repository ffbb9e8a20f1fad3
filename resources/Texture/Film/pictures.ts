/*
 * Builds the scenery and figures of the film as SVG strings, each made only when its function in
 * the exported table is called. The hall and the doorstep fill a whole picture, while the other
 * pieces have sizes of their own, so that they can be laid over a scene separately. Strings are
 * joined from back to front, so a later piece covers an earlier one. Figures that stand or hang
 * are drawn around the point 0, 0, and their box says how far the picture reaches around it. The
 * lady and the demons share one dark material and one lit rim.
 */
import type { Picture, Pictures } from '#drawing/Picture';
import { clip, fill, glow, ink, line, linear, type Material, oval, paint, place } from '#drawing/paint';
import { label, slip } from '#drawing/papers';

/** The film before the first game: how the night began. Whole pictures are 1000 x 1334, for every window. */

const whole = (svg: string): Picture => ({ width: 1000, height: 1334, density: 1, svg });

/**
 * The gradient's definition travels in the same string as the rectangle, because the fill refers
 * to it by url. The rectangle covers the whole picture, so this has to come first in a scene or it
 * hides what was drawn before.
 */
const dusk = (top: string, bottom: string) => {
  const ground = linear([
    [0, top],
    [1, bottom],
  ]);
  return `${ground.definition}<rect width="1000" height="1334" fill="${ground.url}"/>`;
};

/**
 * y is the upper edge: beam(210, 56) reaches from 210 to 266. It runs from -20 to 1020, past both
 * sides of the 1000 wide picture, so the outline of its ends stays out of sight.
 */
const beam = (y: number, height: number) =>
  paint(`M-20,${y}H1020V${y + height}H-20Z`, ['#4a3a72', '#2f2455', '#1c1540'], { outline: 5, shade: [0, -14] });

/** The hall of the Leaky Temple: a hole in the roof, and moonlight where it should not be. */
const hall = () =>
  whole(
    dusk('#181238', '#2c2152') +
      Array.from({ length: 13 }, (_, i) => line(`M${i * 82 - 10},0V1000`, 5, '#120c30', 0.7)).join('') +
      beam(210, 56) +
      [120, 840].map(x => paint(`M${x},-10h60V1010h-60Z`, ['#7a3a5c', '#56264a', '#341735'], { outline: 5 })).join('') +
      paint('M380,-10L430,60L405,96L470,130L520,104L590,132L604,70L640,-10Z', ['#8f9cf0', '#5b6bd0', '#2c3a90'], {
        outline: 6,
        shade: false,
      }) +
      (() => {
        // The third number of a stop is its opacity: the light starts at 0.55 under the roof and
        // has nearly faded out, at 0.04, where it meets the floor.
        const ray = linear([
          [0, '#cfe0ff', 0.55],
          [1, '#8fb6ff', 0.04],
        ]);
        // The ray starts inside the hole, 190 wide from 410 to 600, and spreads to 580 at the
        // bottom. It ends at 1040 although the floor begins at 1000: the floor is painted
        // afterwards and hides the last 40, so no lower edge shows. The pale oval on the floor
        // carries the light on.
        return `${ray.definition}<path d="M410,90L600,90L790,1040L210,1040Z" fill="${ray.url}"/>`;
      })() +
      paint('M-20,1000H1020V1360H-20Z', ['#4a3f78', '#2f2858', '#17123a'], { outline: 5 }) +
      Array.from({ length: 6 }, (_, i) => line(`M${i * 200 - 40},1000L${i * 280 - 200},1340`, 4, '#17123a', 0.8)).join(
        '',
      ) +
      oval(500, 1096, 250, 40, '#8fb6ff', 0.22),
  );

/** Where the cinnabar was; its label is a picture of its own. */
const jar = (): Picture => ({
  width: 320,
  height: 360,
  box: [-160, -340, 320, 360],
  svg:
    oval(0, 2, 130, 16, '#0a0620', 0.5) +
    paint('M-92,-230C-150,-170 -150,-50 -84,0H84C150,-50 150,-170 92,-230Z', ['#c9765a', '#8a3f45', '#4a1d38'], {
      outline: 6,
    }) +
    paint('M-104,-262C-104,-286 104,-286 104,-262C104,-226 -104,-226 -104,-262Z', ['#d98a68', '#9a4a4c', '#5a2440'], {
      outline: 6,
    }) +
    oval(0, -262, 82, 15, ink) +
    line('M-40,-236C-20,-230 20,-230 40,-236', 4, '#e8604a', 0.8),
});

/**
 * The drop reaches from -28 to 12 and is 22 wide at most; the box leaves room around it for the
 * outline, which would otherwise be cut off.
 */
const raindrop = (): Picture => ({
  width: 30,
  height: 54,
  box: [-15, -34, 30, 54],
  svg: paint('M0,-28C8,-10 11,0 0,12C-11,0 -8,-10 0,-28Z', 'blue', { outline: 3, size: 0.3 }),
});

/**
 * Three shades from light to dark, so close together that a figure reads as a silhouette; the rim
 * is what makes its shape visible against the night.
 */
const night: Material = ['#2b1a58', '#170f3c', '#0d0828'];
/**
 * The first number of rim is its sideways shift. A figure that is drawn mirrored needs the
 * opposite sign, as in ahead, or its light would come from the other side; change both together.
 */
const edge = { outline: 0, shade: false, moon: false, rim: [-5, 7], rimColour: '#8f7ff0', rimOpacity: 0.9 } as const;

/** The lady who bought it, far away on a hill; the tip of her stick is at 574, 40. */
const lady = (): Picture => ({
  width: 1000,
  height: 800,
  density: 1,
  svg:
    paint('M-40,820C120,580 330,500 500,500C690,500 880,590 1040,820Z', night, edge) +
    place(
      -50,
      0,
      0,
      1,
      line('M600,330L624,40', 12, '#0d0828') +
        paint(
          'M404,512C440,440 446,380 440,330C452,282 476,262 488,250C462,232 458,190 482,172C476,146 506,132 524,148C552,140 566,166 552,182C566,206 556,236 530,250C560,262 580,290 600,318C618,322 616,344 598,346C580,352 562,344 556,336C560,390 584,450 620,512Z',
          night,
          edge,
        ) +
        line('M548,152L580,138', 7, '#f0b940'),
    ),
});

/**
 * Where the ribs meet the hem, from left to right, 70 apart. The hem is drawn from right to left,
 * so the path takes them reversed; slice makes a copy first, and the list keeps its order for the
 * lines inside. Each entry ends one scallop and opens the next: 210 gives "210,-6C190,-30
 * 160,-30", which the entry for 140 finishes. The leftmost, -210, is dropped by slice(1) and
 * written by hand, because the closing curve to -260 follows it.
 */
const ribs = [-210, -140, -70, 0, 70, 140, 210];

/** Her umbrella; it covers more than it should. */
const umbrella = (): Picture => ({
  width: 560,
  height: 260,
  box: [-280, -230, 560, 260],
  svg:
    glow(0, -60, 270, '#d93a33', 0.35) +
    paint(
      `M-260,0C-240,-150 -110,-210 0,-214C110,-210 240,-150 260,0C235,-26 205,-26 ${ribs
        .slice(1)
        .reverse()
        .map((x, i) => `${x + 35 - 35},${i % 2 ? -6 : -6}C${x - 20},-30 ${x - 50},-30`)
        .join(' ')} -210,-6C-225,-24 -245,-24 -260,0Z`,
      ['#ff7a55', '#c02a3c', '#5a0f36'],
      {
        outline: 6,
        inside: ribs.map(x => line(`M0,-214C${x * 0.6},-180 ${x},-90 ${x},0`, 5, '#5a0f36', 0.8)).join(''),
      },
    ) +
    paint('M-9,-228H9V-208H-9Z', 'gold', { outline: 4, size: 0.3 }),
});

/**
 * One eye is drawn and mirrored for the other side, so the raised corners both point outwards. The
 * distance from the middle shrinks with the size: at size 0.8 around x 92 the eyes sit at 78.4 and
 * 105.6. Inside ahead the face is mirrored together with the body, so x is given as if the figure
 * looked to the right, and 92 ends up at -92.
 */
const eyes = (x: number, y: number, size = 1, colour = '#ffd23c') =>
  [-1, 1]
    .map(side =>
      place(
        x + side * 17 * size,
        y,
        0,
        [side * size, size],
        fill('M-13,-2C-5,2 6,-4 13,-10C12,6 0,10 -13,-2Z', colour),
      ),
    )
    .join('');

/** Looks to the left, where the queue goes, and has its light on the same side as the others. */
const ahead = (path: string, face: string): string =>
  place(0, 0, 0, [-1, 1], paint(path, night, { ...edge, rim: [5, 7] }) + face);

/** The queue of demons, as somebody sees it who hides behind a wall; each stands on 0. */
const marchers: readonly (() => string)[] = [
  // a paper lantern on one leg
  () =>
    paint('M-10,0V-46H-44C-72,-80 -72,-150 -44,-184H44C72,-150 72,-80 44,-46H12V0Z', night, edge) +
    glow(0, -116, 66, '#ff8a35', 0.8) +
    eyes(0, -120),
  // an ox
  () =>
    ahead(
      'M-120,0L-112,-130C-130,-200 -60,-236 0,-226C10,-250 40,-262 66,-252C60,-300 30,-320 20,-336C70,-330 104,-300 108,-256C140,-240 150,-200 130,-176L112,-170L104,0H70L60,-70H-60L-76,0Z',
      eyes(92, -212, 0.8, '#ff6a5a'),
    ),
  // a thin one with a tall hat and a long tongue
  () =>
    paint(
      'M-34,0C-40,-120 -46,-200 -24,-236C-32,-250 -30,-266 -22,-276L-16,-390H18L24,-276C34,-264 32,-248 24,-236C48,-200 44,-100 38,0Z',
      night,
      edge,
    ) +
    eyes(2, -256, 0.7, '#bff4ff') +
    line('M2,-238C4,-210 -4,-190 4,-168', 10, '#d93a33'),
  // a jar that looks over its own rim
  () =>
    paint('M-70,0C-110,-50 -104,-140 -62,-166H62C104,-140 110,-50 70,0H44V-16H20V0H-20V-16H-44V0Z', night, edge) +
    eyes(0, -150, 1, '#a8ffb0'),
  // a long neck
  () =>
    ahead(
      'M-60,0C-70,-90 -40,-150 -10,-160C-50,-230 -60,-330 20,-350C70,-362 104,-330 96,-296C88,-268 50,-262 36,-280C10,-250 30,-200 34,-158C66,-140 74,-70 66,0Z',
      eyes(60, -314, 0.8),
    ),
  // two of the same kind, one on the other's shoulders
  () =>
    paint(
      'M-40,0V-70C-64,-90 -60,-130 -36,-142C-52,-160 -50,-196 -22,-208C-34,-236 -14,-262 8,-258C34,-256 44,-228 30,-206C54,-194 54,-160 38,-142C62,-128 64,-90 42,-70V0Z',
      night,
      edge,
    ) +
    eyes(4, -232, 0.6, '#f3d2ff') +
    eyes(2, -112, 0.7, '#f3d2ff'),
];

/**
 * Seven places, 222 apart, from 110 to 1442, for six kinds of marcher. The lantern leads on the
 * left and comes again in the fifth place, at 0.8 of its size, so that the two don't look alike.
 * The numbers are positions in marchers: reordering that list changes the queue, and a number
 * beyond its end would throw. The box begins at -410, just above the tallest hat at -390, and
 * leaves 10 below the feet.
 */
const parade = (): Picture => ({
  width: 1560,
  height: 420,
  density: 1,
  box: [0, -410, 1560, 420],
  svg: [0, 1, 2, 3, 0, 4, 5]
    .map((which, i) => place(110 + i * 222, 0, 0, i === 4 ? 0.8 : 1, marchers[which]()))
    .join(''),
});

/** The wall of the temple; everything below it is dark. */
const wall = (): Picture => ({
  width: 1000,
  height: 650,
  density: 1,
  svg:
    paint('M-20,84H1020V690H-20Z', ['#3b2f6a', '#2a2150', '#120c30'], { outline: 5, deep: true }) +
    Array.from({ length: 18 }, (_, i) =>
      place(
        i * 60 - 10,
        84,
        0,
        1,
        paint('M-30,0C-30,-50 30,-50 30,0Z', ['#7f92e0', '#4b5cae', '#2c3474'], { outline: 4, size: 0.5 }),
      ),
    ).join('') +
    paint('M-20,20H1020V44H-20Z', ['#5b6fc0', '#38478f', '#232a63'], { outline: 5, size: 0.5 }),
});

/** The small Taoist from behind, on his toes, with both hands on the wall. He stands on 0. */
const peeper = (): Picture => ({
  width: 400,
  height: 560,
  box: [-200, -540, 400, 560],
  svg:
    [-34, 34]
      .map(x =>
        paint(`M${x - 20},-70V-18C${x - 26},12 ${x + 26},12 ${x + 20},-18V-70Z`, 'bone', { outline: 5, size: 0.5 }),
      )
      .join('') +
    [-1, 1]
      .map(
        side =>
          paint(
            `M${side * 50},-238C${side * 100},-262 ${side * 118},-300 ${side * 122},-336L${side * 172},-330C${side * 176},-262 ${side * 130},-196 ${side * 66},-176Z`,
            'saffron',
            { outline: 5 },
          ) +
          oval(side * 147, -346, 25, 23, ink) +
          oval(side * 147, -346, 20, 18, '#fbd0a6'),
      )
      .join('') +
    paint('M-62,-256C-84,-170 -104,-110 -118,-46C-60,-26 60,-26 118,-46C104,-110 84,-170 62,-256Z', 'saffron', {
      outline: 5,
    }) +
    paint('M-92,-152C-40,-138 40,-138 92,-152L98,-122C40,-106 -40,-106 -98,-122Z', 'red', { outline: 4, size: 0.5 }) +
    [-1, 1].map(side => oval(side * 108, -326, 22, 26, ink) + oval(side * 108, -326, 17, 21, '#fbd0a6')).join('') +
    paint(
      'M0,-450C74,-450 112,-396 110,-332C108,-270 66,-234 0,-234C-66,-234 -108,-270 -110,-332C-112,-396 -74,-450 0,-450Z',
      'hair',
      { outline: 5 },
    ) +
    paint(
      'M-26,-448C20,-452 46,-410 40,-340C36,-280 62,-230 30,-176C0,-204 -26,-260 -22,-330C-20,-380 -40,-420 -26,-448Z',
      'hair',
      {
        outline: 4,
      },
    ) +
    place(0, -474, -8, 1, paint('M-84,-7H84V7H-84Z', 'jade', { outline: 4, size: 0.4 })) +
    paint(
      'M0,-516C30,-516 42,-496 40,-474C38,-450 22,-440 0,-440C-22,-440 -38,-450 -40,-474C-42,-496 -30,-516 0,-516Z',
      'hair',
      {
        outline: 5,
      },
    ),
});

/**
 * The straps are drawn twice along the same path, first 8 wide in ink and then 4 wide in red,
 * which leaves an ink border of 2 on each side. Swapping the two lines would bury the red.
 */
const sandal = (of: Material) =>
  paint('M-20,-52C-26,-10 -24,40 0,48C24,40 26,-10 20,-52C10,-66 -10,-66 -20,-52Z', of, { outline: 5, size: 0.5 }) +
  line('M0,-34L-16,2M0,-34L16,2', 8, ink) +
  line('M0,-34L-16,2M0,-34L16,2', 4, '#d93a33');

/**
 * x is the middle between the two shoes, and their distance grows with the size: pair(280, 1.25)
 * puts them at 242.5 and 317.5. The slightly different heights and turns make them look stepped
 * out of, not set in a row.
 */
const pair = (x: number, size: number, of: Material) =>
  place(x - 30 * size, 1090, -6, size, sandal(of)) + place(x + 30 * size, 1094, 5, size, sandal(of));

/** Three pairs of shoes stood at the door; of the smallest only its place in the dust is left. */
const doorstep = () =>
  whole(
    dusk('#1d1640', '#2c2152') +
      [250, 500]
        .map(x => paint(`M${x},140H${x + 250}V930H${x}Z`, ['#8a4a52', '#5c2c48', '#341735'], { outline: 6 }))
        .join('') +
      [250, 500]
        .map(x =>
          clip(
            `M${x + 34},180H${x + 216}V560H${x + 34}Z`,
            fill(`M${x + 34},180H${x + 216}V560H${x + 34}Z`, '#ffce5e', 0.85) +
              [0, 1, 2, 3]
                .map(i => line(`M${x + 34 + i * 61},180V560M${x + 34},${180 + i * 127}H${x + 216}`, 9, '#341735'))
                .join(''),
          ),
        )
        .join('') +
      glow(500, 380, 420, '#ff9a3c', 0.45) +
      paint('M-20,930H1020V1000H-20Z', ['#8f93d0', '#5b5f9f', '#30346e'], { outline: 5, shade: [0, -16] }) +
      paint('M-20,1000H1020V1360H-20Z', ['#54549a', '#3b3b7c', '#17123a'], { outline: 5, deep: true }) +
      pair(280, 1.25, ['#8f93d0', '#5b5f9f', '#30346e']) +
      pair(500, 1.05, ['#ff9aa8', '#d95a78', '#8a2450']) +
      [-24, 24]
        .map(x =>
          place(
            720 + x,
            1092,
            x / 5,
            0.8,
            line('M-20,-52C-26,-10 -24,40 0,48C24,40 26,-10 20,-52C10,-66 -10,-66 -20,-52Z', 5, '#a9abe6', 0.55),
          ),
        )
        .join(''),
  );

/** A string over the road, for lanterns. */
const rope = (): Picture => ({
  width: 1100,
  height: 150,
  density: 1,
  svg: line('M-10,10Q550,190 1110,10', 5, '#1d1a48'),
});

/**
 * The keys are the names of the pictures, so renaming a function here renames its picture.
 * satisfies checks the shape but keeps the exact keys in the type, which a plain annotation with
 * Pictures would not.
 */
export default {
  rope,
  hall,
  jar,
  raindrop,
  lady,
  umbrella,
  parade,
  wall,
  peeper,
  doorstep,
  // The call inside reaches the imported label, not this entry: a property name makes no variable,
  // so nothing calls itself.
  label: () => label(['朱', '砂'], { size: 54 }, 100, 124),
  // Wrapped for the same reason as the label: the imported function needs its words and size,
  // while a picture is asked for without arguments.
  slip: () => slip(['早', '饭', '回'], { size: 54 }),
} satisfies Pictures;
