import { box, lidOpen, lidShut } from '../chests/parts';
import { fill, ink, line, oval, paint, place } from '../paint';
import type { Motion } from '../rig/Motion';
import { atRest, thing } from '../rig/plans/thing';
import { part, type Rig } from '../rig/Rig';

const body = thing({
  root: [null, 0, 0],
  box: ['root', 0, -18],
  lid: ['box', 0, -98],
  gap: ['box', 0, -98],
  paper: ['lid', 44, -76],
  eye: ['box', 0, -54],
  pupil: ['eye', 0, 0],
  footL: ['root', -56, -12],
  footR: ['root', 56, -12],
});
type ChestMotion = Motion<typeof body.controls>;

const foot = () =>
  paint('M-26,-14C-16,-26 16,-26 26,-14C34,-6 34,6 30,12H-30C-34,6 -34,-6 -26,-14Z', 'wood', {
    outline: 5,
    size: 0.4,
    inside: line('M-10,12V2M8,12V2', 3, '#452335'),
  });

const look: ChestMotion['keys'] = [
  [0, { box: atRest, lid: atRest, gap: [0, 0, 0, 1, 0.05], pupil: [-3, 0, 0, 1, 1] }],
  [500, { box: [0, 0, 0, 1.015, 0.985] }],
  [900, { pupil: [-3, 0, 0, 1, 1] }],
  [1000, { box: atRest, pupil: [9, 1, 0, 1, 1] }, 'both'],
  [1600, { box: [0, 0, 0, 1.015, 0.985] }],
  [1900, { pupil: [9, 1, 0, 1, 1] }],
  [2000, { pupil: [-9, -2, 0, 1, 1] }, 'both'],
  [2700, { pupil: [-9, -2, 0, 1, 1] }],
  [2800, { pupil: [-3, 0, 0, 1, 1] }, 'both'],
];

/** Never lets the paper on his lid out of his sight for long. */
const idle: ChestMotion = {
  ms: 3200,
  loop: true,
  show: {
    eye: [
      [0, 'open'],
      [2350, 'shut'],
      [2460, 'open'],
    ],
    pupil: [
      [0, 'is'],
      [2350, null],
      [2460, 'is'],
    ],
  },
  keys: [...look, [3200, { box: atRest, lid: atRest }]],
};

/** The lid is his mouth. */
const talk: ChestMotion = {
  ms: 1600,
  loop: true,
  show: {
    eye: [
      [0, 'open'],
      [1250, 'shut'],
      [1340, 'open'],
    ],
    pupil: [
      [0, 'is'],
      [1250, null],
      [1340, 'is'],
    ],
  },
  keys: [
    [0, { box: atRest, lid: atRest, gap: [0, 0, 0, 1, 0.05], pupil: [4, 0, 0, 1, 1], paper: atRest }],
    ...[120, 380, 640, 1020].flatMap((ms, i): ChestMotion['keys'][number][] => [
      [
        ms,
        {
          box: [0, 0, i % 2 ? -2 : 2, 0.98, 1.02],
          lid: [0, 20 + (i % 2) * 10, i % 2 ? -7 : 6, 1, 1],
          gap: [0, 0, 0, 1, 0.3],
          paper: [0, 0, -8, 1, 1],
        },
        'out',
      ],
      [ms + 130, { box: [0, 0, 0, 1.03, 0.97], lid: atRest, gap: [0, 0, 0, 1, 0.05], paper: [0, 0, 5, 1, 1] }, 'in'],
    ]),
    [1600, { box: atRest, lid: atRest, gap: [0, 0, 0, 1, 0.05], paper: atRest }],
  ],
};

/** Sells his relatives, but not himself: a one-eyed chest with a price tag that says no. */
export const uncleChest: Rig<typeof body.controls> = {
  ...body,
  scale: 0.95,
  faces: 'right',
  parts: {
    gap: part('gap', lidOpen('copper')),
    footL: part('footL', foot),
    footR: part('footR', foot),
    box: part('box', box('copper')),
    eye: {
      bone: 'eye',
      show: 'open',
      pictures: {
        open: () =>
          paint('M-44,0C-30,-34 30,-34 44,0C30,30 -30,30 -44,0Z', 'cream', { outline: 6, size: 0.5, moon: false }) +
          line('M-46,-4C-30,-38 30,-38 46,-4', 8, '#452335'),
        shut: () =>
          paint('M-44,0C-30,-34 30,-34 44,0C30,30 -30,30 -44,0Z', 'wood', { outline: 6, size: 0.5 }) +
          line('M-40,4C-20,20 20,20 40,4', 5),
      },
    },
    pupil: part('pupil', () => oval(0, 0, 15, 18, '#d0703a') + oval(0, 0, 8, 12, ink) + oval(5, -7, 4, 4, '#fff')),
    lid: part('lid', lidShut('copper')),
    paper: part('paper', () =>
      place(
        0,
        0,
        7,
        1,
        paint('M-24,-6H24V60H-24Z', 'paper', {
          outline: 4.5,
          size: 0.4,
          inside: fill('M-26,-8H26V2H-26Z', '#d93a33'),
        }) + line('M-13,16H13M-13,26H13M0,16V48M-13,36L-6,44M13,36L6,44', 4.5, '#d93a33'),
      ),
    ),
  },
  order: 'footL footR gap box eye pupil lid paper',
  motions: { idle, talk },
};
