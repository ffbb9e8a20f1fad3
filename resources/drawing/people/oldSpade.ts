/*
 * Draws one figure with a spade and a mound of earth, in slots that are layered by their place in
 * order. The mound is split in two: hole and heap share the bone 'heap', but hole comes near the
 * start of order and heap at its end. Body, head and claws therefore lie between them and seem to
 * stand in the ground. Putting the two together in one slot would lose that depth. Helmet and head
 * also share a bone and so stay aligned.
 */
import { glow, ink, line, oval, paint, place } from '#drawing/paint';
import { part, type Rig } from '#drawing/rig/Rig';
import { body, idle } from './motions/oldSpade';

/**
 * One drawing serves both arms: flip scales x only, so with -1 the hand's corner at 28,42 lands on
 * -28,42 and the height stays. The pink hand begins at about y 36 while the sleeve runs down to
 * 46, and the overlap covers the joint between them.
 */
const claw = (flip: 1 | -1) => () =>
  place(
    0,
    0,
    0,
    [flip, 1],
    paint('M-16,-14C2,-22 20,-10 24,8C28,26 26,38 22,46H-6C-12,28 -18,6 -16,-14Z', 'hair', { size: 0.6 }) +
      paint('M-10,40C2,32 20,34 28,42C34,54 28,66 26,74L18,60L12,78L4,62L-4,74C-12,62 -14,50 -10,40Z', 'pink', {
        outline: 4.5,
        size: 0.5,
      }),
  );

/** The mole at the tomb. It isn't grave-digging, it's a visit. */
export const oldSpade: Rig<typeof body.controls> = {
  ...body,
  scale: 0.95,
  faces: 'right',
  parts: {
    spade: part('spade', () =>
      place(
        0,
        0,
        -10,
        1,
        paint('M-6,-150H6V-20H-6Z', 'wood', { outline: 5, size: 0.4 }) +
          paint('M-20,-164H20V-150H-20Z', 'wood', { outline: 5, size: 0.4 }) +
          paint('M-26,-52H26V-8C22,12 8,22 0,26C-8,22 -22,12 -26,-8Z', 'steel', {
            size: 0.6,
            inside: line('M0,-48V10', 3, '#6d7fae'),
          }),
      ),
    ),
    hole: part('heap', () => oval(0, -6, 96, 22, ink) + oval(0, -4, 88, 17, '#241a3c')),
    armL: part('armL', claw(-1)),
    body: part(
      'body',
      () =>
        paint('M-62,30C-76,-30 -66,-92 0,-98C68,-92 78,-30 66,30Z', 'hair', {
          inside:
            paint('M-34,40C-42,-10 -34,-52 4,-56C42,-52 50,-10 42,40Z', 'cream', {
              outline: 0,
              size: 0.4,
              moon: false,
            }) + line('M-14,-30h6M12,-22h6M-4,-10h6', 3, '#bba59c'),
        }) + paint('M-50,-84C-20,-66 26,-66 56,-84L50,-64C26,-50 -20,-50 -44,-64Z', 'red', { outline: 4.5, size: 0.5 }),
    ),
    head: part(
      'head',
      () =>
        paint('M-54,-30C-60,6 -34,26 4,26C46,26 74,2 70,-24C62,-76 -46,-82 -54,-30Z', 'hair', {
          inside: oval(36, 4, 30, 18, '#7d86d6', 0.35),
        }) +
        line('M36,10C42,16 50,14 56,8', 4, '#ffc2a8') +
        line('M58,-2L84,-8M58,3L86,4', 3, '#bfd4ea', 0.8),
    ),
    nose: part('nose', () =>
      paint('M0,-12C16,-16 30,-8 28,4C24,14 8,14 0,8C-6,2 -6,-8 0,-12Z', 'pink', {
        outline: 4.5,
        size: 0.4,
        inside: oval(18, -4, 5, 3, '#fff', 0.8),
      }),
    ),
    glasses: part('glasses', () => {
      // The ovals shrink from 18 to 14.5 to 11.5, leaving a dark ring 3.5 wide and a yellow one 3
      // wide, so they must be drawn from the largest to the smallest. The glint's path is relative
      // after its start: for x 20 it runs from 14,-5 to 19,-8.
      const lens = (x: number) =>
        oval(x, 0, 18, 18, ink) +
        oval(x, 0, 14.5, 14.5, '#f0b940') +
        oval(x, 0, 11.5, 11.5, '#d9fbff') +
        oval(x + 1, 1, 3.6, 4.6, ink) +
        line(`M${x - 6},-5l5,-3`, 3, '#fff');
      // The side arm and the bridge go first so that the lenses cover their ends. With centres at
      // -16 and 20 and a radius of 18, the lenses touch at x 2, and the bridge only fills the
      // narrow gap around that point.
      return line('M-22,-2C-40,-6 -52,-4 -62,2', 5) + line('M-6,0H10', 6) + lens(-16) + lens(20);
    }),
    helmet: part(
      'head',
      () =>
        paint('M-58,-44C-58,-92 70,-94 72,-42C40,-60 -22,-62 -58,-44Z', 'gold', {
          size: 0.7,
          inside: line('M6,-82V-56', 5, '#a65a22'),
        }) +
        place(
          40,
          -66,
          12,
          1,
          glow(12, 0, 70, '#ffe58a', 0.8) +
            paint('M-12,-14H10V14H-12Z', 'dark', { outline: 4.5, size: 0.3 }) +
            oval(12, 0, 8, 13, ink) +
            oval(13, 0, 5.5, 10, '#fffbe0'),
        ),
    ),
    heap: part('heap', () =>
      paint(
        'M-130,10C-120,-18 -100,-12 -88,-2C-74,-22 -50,-18 -40,2C-24,-10 14,-12 30,4C44,-18 70,-20 82,0C98,-14 118,-14 128,10C80,22 -80,22 -130,10Z',
        'wood',
        {
          inside:
            oval(-80, 6, 9, 5, '#452335', 0.7) + oval(-10, 8, 7, 4, '#452335', 0.7) + oval(70, 8, 9, 5, '#452335', 0.7),
        },
      ),
    ),
    armR: part('armR', claw(1)),
  },
  order: 'spade hole armL body head nose glasses helmet armR heap',
  motions: { idle },
};
