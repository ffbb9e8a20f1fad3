/*
 * Draws one figure as named slots, each tied to a bone whose origin its coordinates start from.
 * Brows and hat are hung on the bone 'head' with the head itself, so the three share one set of
 * coordinates and move together. A drawing is a function that returns pieces joined with +, and a
 * later piece covers an earlier one. The spread of body comes first, so the scale, faces, parts,
 * order and motions given here win over fields of the same name. A slot added to parts also needs
 * its key in order.
 */
import { fill, glow, ink, line, type Material, oval, paint } from '#drawing/paint';
import { part, type Rig } from '#drawing/rig/Rig';

/**
 * Light, middle and dark tone for brows and beard. The strands in the beard repeat the dark tone
 * as a literal, so a change here has to be made there too.
 */
const grey: Material = ['#f3efff', '#b9b2d6', '#6d6694'];

import { body, idle } from './motions/oldClapper';

/**
 * The shoulder end stays put round 0,0 and only the far end moves with length, so arms of
 * different length turn on the same joint. With 58 the upper edge ends at 58,4, the cuff stripe
 * runs from 54,4 to 48,36 and the hand reaches from x 48 to about 75. The hand comes second and
 * starts inside the sleeve, which hides the seam. The outer call fixes the length, the inner one
 * draws.
 */
const sleeve = (length: number) => () =>
  paint(
    `M-16,-18C6,-26 ${length * 0.7},-10 ${length},4L${length - 6},34C${length * 0.5},36 -6,34 -20,14C-26,0 -24,-12 -16,-18Z`,
    'hair',
    {
      size: 0.7,
      inside: line(`M${length - 4},4L${length - 10},36`, 7, '#7d86d6'),
    },
  ) +
  paint(
    `M${length - 6},10C${length + 8},4 ${length + 18},10 ${length + 16},22C${length + 10},32 ${length - 4},32 ${length - 10},28Z`,
    'skin',
    { outline: 4.5, size: 0.4 },
  );

/** The night watchman. With no sun in the sky, he decides when a day ends. */
export const oldClapper: Rig<typeof body.controls> = {
  ...body,
  scale: 0.95,
  faces: 'right',
  parts: {
    pole: part('pole', () => line('M40,60L-70,-126', 12) + line('M40,60L-70,-126', 6, '#7d4530')),
    lantern: part(
      'lantern',
      () =>
        glow(0, 40, 96, '#ff8a35', 0.8) +
        line('M0,0V14', 5) +
        paint('M-20,14H20C40,30 40,60 20,76H-20C-40,60 -40,30 -20,14Z', 'orange', {
          inside:
            line('M-12,14C-22,34 -22,56 -12,76M12,14C22,34 22,56 12,76M0,14V76', 3, '#ac3328') +
            oval(0, 45, 12, 18, '#fff3bd', 0.85),
        }) +
        paint('M-16,8H16V18H-16ZM-16,74H16V84H-16Z', 'dark', { outline: 4, size: 0.3 }) +
        line('M0,86V104', 5) +
        line('M0,86V104', 2.5, '#d93a33'),
    ),
    armR: part('armR', sleeve(58)),
    block: part('block', () =>
      paint('M-10,-16C10,-28 42,-24 52,-8C52,10 34,20 10,18C-6,16 -16,2 -10,-16Z', 'wood', {
        size: 0.6,
        inside: fill('M4,-2H44V4H4Z', ink) + line('M4,-16C18,-22 34,-20 42,-12', 3, '#e9ad74', 0.8),
      }),
    ),
    sound: {
      bone: 'block',
      show: null,
      pictures: {
        // The marks sit on the bone of the block and so move with it, starting just outside its
        // upper right edge. Each stroke is drawn 7 wide and again 4 wide in yellow, which leaves a
        // rim of 1.5 on both sides; the two paths must stay equal.
        is: () =>
          line('M36,-44L42,-62M60,-34L74,-46M68,-8L86,-8', 7) +
          line('M36,-44L42,-62M60,-34L74,-46M68,-8L86,-8', 4, '#ffe98a'),
      },
    },
    body: part(
      'body',
      () =>
        paint(
          'M-20,-92C8,-112 50,-102 62,-78C72,-44 72,-8 78,26C40,38 -40,38 -78,24C-74,-20 -54,-68 -20,-92Z',
          'hair',
          {
            inside:
              line('M40,-100C20,-60 18,-20 24,36', 6, '#7d86d6') +
              fill('M-40,-34L-12,-40L-8,-14L-36,-8Z', '#a0603c') +
              line('M-40,-34L-12,-40L-8,-14L-36,-8Z', 2.5, '#e9ad74') +
              line('M-84,10C-40,24 40,24 84,12', 6, '#7d86d6'),
          },
        ) +
        paint('M-74,-6C-30,8 40,8 76,-6L78,8C40,20 -34,20 -76,6Z', 'leather', { outline: 4.5, size: 0.5 }) +
        paint('M-40,24C-50,34 -46,40 -34,40H0C4,34 0,26 -6,24Z', 'dark', { outline: 5, size: 0.4 }) +
        paint('M16,24C8,34 12,40 22,40H58C62,32 56,26 50,24Z', 'dark', { outline: 5, size: 0.4 }),
    ),
    head: part(
      'head',
      () =>
        paint('M-40,-44C-44,-6 -20,18 12,18C44,16 62,-8 58,-44C50,-80 -32,-82 -40,-44Z', 'skin', {
          inside: fill('M-50,-60H70V-36C30,-46 -10,-46 -50,-36Z', '#c9745f', 0.45),
        }) +
        paint('M48,-22C62,-26 70,-14 62,-6C54,-2 46,-6 44,-12Z', 'skin', {
          outline: 4.5,
          size: 0.3,
          inside: oval(60, -12, 8, 7, '#f2705c', 0.5),
        }),
    ),
    eyes: {
      bone: 'head',
      show: 'open',
      pictures: {
        // The white glints come after the dark ovals, or they would be hidden. Both sit 2 to the
        // right of and 3 above the centre of their eye, so an eye that moves must take its glint
        // along.
        open: () =>
          oval(8, -22, 5.5, 7, ink) +
          oval(40, -23, 5, 7, ink) +
          oval(10, -25, 2, 2.4, '#fff') +
          oval(42, -26, 2, 2.4, '#fff'),
        // The lids bow downwards and are centred on x 8 and 40, the same places as the open eyes,
        // so a blink doesn't shift the gaze.
        shut: () => line('M0,-20C5,-15 11,-15 16,-20M33,-21C38,-16 43,-16 47,-21', 4.5),
      },
    },
    brows: part(
      'head',
      () =>
        paint('M-8,-34C0,-44 16,-42 20,-34C16,-28 4,-26 -12,-18C-14,-26 -12,-30 -8,-34Z', grey, {
          outline: 4,
          size: 0.3,
        }) +
        paint('M30,-35C38,-43 50,-41 54,-32C56,-26 56,-22 54,-18C46,-26 38,-28 30,-29Z', grey, {
          outline: 4,
          size: 0.3,
        }),
    ),
    beard: part(
      'beard',
      () =>
        paint('M-26,-4C-10,-12 16,-12 26,-4C32,18 24,50 4,74C-2,60 -6,50 -8,44C-20,36 -30,16 -26,-4Z', grey, {
          size: 0.6,
          inside: line('M-10,6C-8,24 -4,40 2,54M10,4C14,20 12,36 8,50', 3, '#6d6694', 0.7),
        }) + line('M-8,2C-2,6 6,6 12,2', 4, '#7c2b3a'),
    ),
    hat: part('head', () =>
      paint(
        'M-84,-34C-40,-66 -14,-92 4,-104C28,-92 66,-70 100,-44C50,-62 -40,-56 -84,-34Z',
        ['#fff0b0', '#e2b45c', '#8a5a34'],
        {
          inside: line(
            'M4,-102L-60,-40M4,-102L-24,-50M4,-102L16,-54M4,-102L60,-52M-48,-58C-10,-76 40,-76 72,-56',
            3,
            '#a8713c',
            0.8,
          ),
        },
      ),
    ),
    armL: part('armL', sleeve(50)),
    stick: part(
      'stick',
      () =>
        line('M-2,16L40,-22', 11) +
        line('M-2,16L40,-22', 6, '#d9b98a') +
        oval(41, -23, 8, 8, ink) +
        oval(41, -23, 5, 5, '#d9b98a'),
    ),
  },
  order: 'pole lantern armR block sound body head eyes brows beard hat stick armL',
  motions: { idle },
};
