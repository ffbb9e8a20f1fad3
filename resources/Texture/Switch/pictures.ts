import type { Picture, Pictures } from '#drawing/Picture';
import { clip, crescent, fill, glow, ink, line, linear, materials, oval, paint, place } from '#drawing/paint';
import { text } from '#drawing/text';

/** The temple gate that shuts between two screens, and what reaches through it. Drawn for the left wing. */

const lacquer = linear([
  [0, '#a32a3c'],
  [0.5, '#8d1c37'],
  [1, '#6d1330'],
]);

const nail = (x: number, y: number) =>
  oval(x, y + 5, 17, 15, '#3a0a22', 0.55) +
  paint(`M${x - 14},${y}a14,14 0 1 0 28,0a14,14 0 1 0 -28,0Z`, 'gold', { outline: 3, size: 0.5 });

/** A piece of the gate that can be laid side by side: two boards and a nail. */
const boards = (): Picture => ({
  width: 92,
  height: 92,
  svg:
    `${lacquer.definition}<rect width="92" height="92" fill="#861b36"/>` +
    fill('M0,0H46V92H0Z', '#95243c') +
    line('M0,-4V96M46,-4V96M92,-4V96', 5, '#3a0a22') +
    line('M5,-4V96M51,-4V96', 2.5, '#d8566a', 0.45) +
    nail(69, 46),
});

/** The brass edge where the two wings meet. */
const edge = (): Picture => ({
  width: 44,
  height: 60,
  slice: [0, 4, 0, 4],
  svg:
    fill('M0,0H44V60H0Z', ink) +
    (() => {
      const brass = linear(
        [
          [0, '#b8742c'],
          [0.35, '#fff3b8'],
          [0.6, '#f3c250'],
          [1, '#a65a22'],
        ],
        [0, 0, 1, 0],
      );
      return `${brass.definition}<rect x="5" width="32" height="60" fill="${brass.url}"/>`;
    })() +
    line('M13,0V60M30,0V60', 2.5, '#8a4a20', 0.8),
});

const mane = Array.from({ length: 15 }, (_, i) => {
  const angle = (i / 15) * 360;
  return place(
    0,
    0,
    angle,
    1,
    paint('M-24,-66C-20,-98 -4,-112 12,-108C8,-98 22,-90 24,-66Z', 'gold', { outline: 4, size: 0.5 }),
  );
}).join('');

/** The lion on each wing, with the ring in its mouth. */
const lion = (): Picture => ({
  width: 260,
  height: 340,
  box: [-130, -125, 260, 340],
  svg:
    mane +
    paint('M0,-78C54,-78 82,-42 78,4C76,50 44,80 0,80C-44,80 -76,50 -78,4C-82,-42 -54,-78 0,-78Z', 'gold', {
      outline: 5,
    }) +
    [-1, 1]
      .map(side =>
        place(
          side * 34,
          -18,
          0,
          [side, 1],
          paint('M-22,2C-16,-20 16,-24 24,-2C18,16 -12,18 -22,2Z', 'white', { outline: 4, size: 0.4 }) +
            oval(-2, 0, 8, 9, ink) +
            oval(1, -4, 3, 3, '#fff') +
            line('M-28,-20C-10,-36 16,-34 30,-18', 8, '#8a4a20'),
        ),
      )
      .join('') +
    paint('M-22,14C-22,0 22,0 22,14C22,30 8,34 0,34C-8,34 -22,30 -22,14Z', 'gold', { outline: 4, size: 0.4 }) +
    paint('M-46,38C-20,50 20,50 46,38C48,66 24,76 0,76C-24,76 -48,66 -46,38Z', ['#5a1a2c', '#3a0a22', '#2a0818'], {
      outline: 4,
    }) +
    fill('M-34,44L-26,60L-18,48ZM34,44L26,60L18,48Z', '#fffbe9') +
    `<path d="M0,62a62,68 0 1 0 .1,0Z" fill="none" stroke="${ink}" stroke-width="30"/><path d="M0,62a62,68 0 1 0 .1,0Z" fill="none" stroke="#f0b940" stroke-width="19"/><path d="M-46,92C-60,124 -56,164 -30,186" fill="none" stroke="#fff3b8" stroke-width="6" stroke-linecap="round"/>`,
});

const sealPaper =
  'M-92,-200C-60,-206 60,-196 92,-200C98,-120 86,-40 94,40C88,110 96,160 92,206L58,198L20,212L-24,199L-60,212L-92,204C-86,110 -98,40 -90,-60Z';

/** The paper seal across the gap: each wing carries its half, and the wings tear it apart. */
const seal = (half: 'left' | 'right') => (): Picture => ({
  width: 104,
  height: 440,
  box: [half === 'left' ? -104 : 0, -216, 104, 440],
  svg: paint(sealPaper, 'paper', {
    outline: 5,
    inside:
      line('M-74,-182H74V188H-74Z', 7, '#d93a33') +
      text('敕', 0, -46, { font: 'brush', size: 132, colour: '#d93a33', outline: 0 }) +
      text('封', 0, 112, { font: 'brush', size: 132, colour: '#d93a33', outline: 0 }),
  }),
});

const finger = (x: number, turn: number, length: number) =>
  place(
    x,
    0,
    turn,
    1,
    paint(`M-17,20C-20,-20 -17,${-length} -8,${-length - 10}H8C17,${-length} 20,-20 17,20Z`, 'ghost', {
      outline: 5,
      size: 0.5,
    }) +
      paint(
        `M-10,${-length - 2}C-14,${-length - 34} 0,${-length - 56} 14,${-length - 66}C14,${-length - 40} 14,${-length - 20} 10,${-length - 2}Z`,
        'dark',
        {
          outline: 4,
          size: 0.3,
        },
      ),
  );

/** A hand from the other side, gripping the edge; its fingers point to the left. */
const hand = (): Picture => ({
  width: 300,
  height: 260,
  box: [-190, -130, 300, 260],
  svg: place(
    0,
    0,
    -90,
    1,
    glow(0, -20, 120, '#7de8ff', 0.45) +
      finger(-54, -16, 66) +
      finger(-18, -5, 86) +
      finger(20, 5, 84) +
      finger(56, 18, 62) +
      paint('M-76,2C-70,-20 -40,-22 0,-22C40,-22 72,-20 78,2C84,46 62,84 44,104H-42C-62,84 -82,46 -76,2Z', 'ghost', {
        outline: 5,
      }) +
      line('M-40,26C-34,44 -20,50 -6,46M14,30C24,46 40,44 48,32', 4, materials.ghost[2], 0.8),
  ),
});

const slash = 'M-120,-26C-50,-44 60,-40 128,16C50,-10 -44,-12 -120,-26Z';

/** Three claw marks that glow in the wood. */
const scratch = (): Picture => ({
  width: 300,
  height: 300,
  box: [-150, -150, 300, 300],
  svg: [-78, 0, 78]
    .map((y, i) =>
      place(
        i * 8 - 8,
        y,
        -14,
        1,
        glow(0, -14, 110, '#ff6a3a', 0.28) +
          `<path d="${slash}" fill="${ink}" stroke="${ink}" stroke-width="10" stroke-linejoin="round"/>` +
          fill(slash, '#ff8a2a') +
          clip(slash, crescent(slash, [0, 7], '#fff3a0')),
      ),
    )
    .join(''),
});

export default {
  boards,
  edge,
  lion,
  seal_left: seal('left'),
  seal_right: seal('right'),
  hand,
  scratch,
} satisfies Pictures;
