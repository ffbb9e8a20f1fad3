/*
 * Assembles the rig of a hatching egg from painted parts, the bones in `body` and one motion for
 * each animation name. Parts and motions meet in the picture names: a motion shows a shell part by
 * its kind, a crack by 'one' to 'three' and the lights by 'is', so a name changed here has to
 * change in hatching as well. The whole egg gives way to a lower and an upper half whose broken
 * edges fit each other.
 */
import { fill, glow, line, linear, type MaterialName, oval, paint, place } from '#drawing/paint';
import type { Part, Rig } from '#drawing/rig/Rig';
import { body, type EggKind, hatching } from './motions/egg';

const shells: Record<EggKind, MaterialName> = { plain: 'cream', waves: 'blue', star: 'violet' };

/** Where the shell breaks. */
const edge = 'L50,-96L30,-78L8,-100L-14,-76L-36,-98L-58,-80L-79,-90';
const marks: Record<EggKind, string> = {
  plain: fill(
    'M-46,-40a15,15 0 1 0 .1,0ZM30,-66a11,11 0 1 0 .1,0ZM40,-22a17,17 0 1 0 .1,0ZM-12,-24a10,10 0 1 0 .1,0ZM-24,-142a12,12 0 1 0 .1,0ZM26,-128a9,9 0 1 0 .1,0Z',
    '#bba59c',
    0.8,
  ),
  waves: fill(
    'M-90,-54L-60,-72L-30,-52L0,-74L30,-52L60,-74L90,-54V-28L60,-48L30,-26L0,-48L-30,-26L-60,-48L-90,-28Z',
    '#fff3bd',
    0.95,
  ),
  star:
    fill('M-90,-62C-50,-42 50,-42 90,-62V-36C50,-16 -50,-16 -90,-36Z', '#ffd65a') +
    fill('M0,-156L10,-134L34,-130L16,-114L20,-92L0,-102L-20,-92L-16,-114L-34,-130L-10,-134Z', '#ffe98a'),
};

const whole = (kind: EggKind) => () =>
  paint('M0,0C-60,0 -86,-40 -79,-90C-70,-140 -40,-190 0,-190C40,-190 70,-140 79,-90C86,-40 60,0 0,0Z', shells[kind], {
    outline: 6,
    inside: marks[kind] + oval(-34, -146, 11, 22, '#fff', 0.7),
  });
/**
 * Runs along the points of `edge` backwards and closes at 79,-90. They are written out here, so a
 * change to `edge` needs the same change in this path, or the halves no longer fit.
 */
const lower = (kind: EggKind) => () =>
  paint(`M79,-90C86,-40 60,0 0,0C-60,0 -86,-40 -79,-90L-58,-80L-36,-98L-14,-76L8,-100L30,-78L50,-96Z`, shells[kind], {
    outline: 6,
    inside: marks[kind],
  });
/**
 * The outline uses the coordinates of the whole egg, but the bone `top` sits 84 above the egg's
 * origin. Moving the drawing down by 84 cancels that, and the lid turns around a point close to
 * the break.
 */
const upper = (kind: EggKind) => () =>
  place(
    0,
    84,
    0,
    1,
    paint(`M79,-90${edge}C-70,-140 -40,-190 0,-190C40,-190 70,-140 79,-90Z`, shells[kind], {
      outline: 6,
      inside: marks[kind] + oval(-34, -146, 11, 22, '#fff', 0.7),
    }),
  );
/**
 * Cuts the edge into its 8 points and keeps the first 2 + count * 2: one crack stops at 8,-100,
 * two at -36,-98, and three reach the far side at -79,-90.
 */
const cracks = (count: number) => () =>
  line(
    `M79,-90${edge}`
      .split('L')
      .slice(0, 2 + count * 2)
      .join('L'),
    7,
    '#1a1230',
  ) +
  line(
    `M79,-90${edge}`
      .split('L')
      .slice(0, 2 + count * 2)
      .join('L'),
    3,
    '#fff3bd',
  );

const nest = () =>
  paint('M-112,-34C-70,-12 70,-12 112,-34C116,-2 80,16 0,16C-80,16 -116,-2 -112,-34Z', 'leather', {
    outline: 6,
    inside: line('M-100,-18L-56,4M-60,-16L0,10M-6,-14L60,8M44,-16L96,-6M-90,4L-40,-14', 5, '#542a34'),
  });

const rays = () => {
  const ray = linear(
    [
      [0, '#fffbe0', 0],
      [1, '#fffbe0', 0.7],
    ],
    [0, 0, 0, 1],
  );
  // Ten wedges at steps of 36 degrees close the circle. Each is turned as a whole, so one gradient
  // that fades towards the tip serves them all.
  const all = Array.from({ length: 10 }, (_, i) =>
    place(0, 0, i * 36, 1, `<path d="M-8,-20L-44,-330H44L8,-20Z" fill="${ray.url}"/>`),
  );
  return ray.definition + all.join('');
};

/** The egg of a pet, in three kinds. */
export function eggRig(animations: Record<string, EggKind>): Rig<typeof body.controls> {
  const kinds = Object.values(animations);
  // Pictures are keyed by kind, so two animations of the same kind share one entry.
  const part = (bone: string, drawing: (kind: EggKind) => () => string): Part => ({
    bone,
    show: null,
    pictures: Object.fromEntries(kinds.map(kind => [kind, drawing(kind)])),
  });
  const hidden = (bone: string, drawing: () => string): Part => ({ bone, show: null, pictures: { is: drawing } });
  return {
    ...body,
    scale: 1.3,
    faces: 'right',
    parts: {
      rays: hidden('rays', rays),
      light: hidden('light', () => glow(0, 0, 170, '#ffe98a', 1)),
      upper: part('top', upper),
      whole: part('egg', whole),
      lower: part('egg', lower),
      crack: { bone: 'crack', show: null, pictures: { one: cracks(1), two: cracks(2), three: cracks(3) } },
      nest: { bone: 'nest', show: 'is', pictures: { is: nest } },
      flash: hidden('flash', () => glow(0, 0, 260, '#fffbe0', 1)),
    },
    order: 'rays light upper lower whole crack nest flash',
    motions: Object.fromEntries(Object.entries(animations).map(([name, kind]) => [name, hatching(kind)])),
    density: 1,
  };
}
