/*
 * Builds an outfit around black hair: the shared robe and bare head, a ponytail spread in after
 * them, and two hair loops made by one helper with different turns. The ponytail's spread stands
 * before the single entries, so the back hair, fringe and crests written here win over it. All the
 * hair is painted in the same black, and the red of the bands, the mark and the robe ties the rest
 * together.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, black, ponytail, shine } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { glow, line, materials, oval, paint, place } from '#drawing/paint';

/**
 * Two contours in one path: the loop, and the opening in it. The opening runs the other way round,
 * so it stays a hole under either of SVG's fill rules; keep that direction when redrawing it.
 */
const loop =
  'M2,8C-30,4 -58,-34 -48,-70C-38,-98 -4,-98 8,-70C18,-44 16,-14 2,8Z M-4,-18C6,-34 4,-54 -4,-64C-14,-76 -28,-70 -32,-58C-36,-40 -22,-24 -4,-18Z';
/**
 * The loop's foot lies at 0,0, so turning it swings the tip and leaves the foot in place. The red
 * band covers that foot and turns with it.
 */
const hairLoop = (turn: number) => () =>
  place(
    0,
    0,
    turn,
    1,
    paint(loop, black.hair, { size: 0.7, inside: line('M-40,-58C-38,-84 -8,-90 2,-66', 4, black.streak, 0.7) }) +
      paint('M-12,-8L12,-14L14,2L-8,8Z', 'red', { outline: 4, size: 0.3 }),
  );

/** Senior Sister: red and paper yellow, two long loops of hair, a lantern for a hairpin. */
export const li: Dress = {
  ...robe(
    {
      robe: materials.red,
      trim: materials.paper,
      thread: '#8d1c37',
      lining: materials.paper,
      sash: materials.dark,
      trousers: materials.cream,
      boots: materials.dark,
    },
    [1, 0, 1],
  ),
  ...bareHead,
  faces: faces({
    eyes: ['#a8324a', '#ffb08a'],
    lashes: true,
    lids: 0.6,
    lips: '#c22f3c',
    // A red mark about 8 wide and 17 high, right below the point at 26,-117 where the fringe
    // parts.
    over: () => paint('M27,-100C32,-93 32,-88 27,-83C22,-88 22,-93 27,-100Z', 'red', { outline: 0, size: 0.1 }),
  }),
  ...ponytail(black),
  hairBack: () =>
    paint('M-40,-126C-84,-110 -78,-44 -64,-20C-66,-4 -60,14 -50,26C-44,10 -34,0 -20,-4L40,-30L56,-110Z', black.hair),
  // The parting is the highest point of the lower edge, at 26,-117, and the dark stroke begins
  // there and climbs to the crown. Move both together.
  fringe: () =>
    paint(
      'M-58,-40C-76,-112 -34,-160 18,-158C66,-156 88,-116 80,-44C72,-64 66,-82 50,-97C42,-105 34,-112 26,-117C10,-109 -14,-97 -26,-74C-32,-60 -34,-42 -38,-24C-50,-26 -56,-32 -58,-40Z',
      black.hair,
      { shade: [5, -10], inside: shine(black) + line('M26,-117C24,-132 20,-146 16,-156', 3, '#17152f') },
    ),
  away: behind(black),
  crestBack: hairLoop(-28),
  crestFront: hairLoop(36),
  // The pin is stroked twice, 9 wide and then 4.5 in gold, which leaves a rim of about 2 on each
  // side. The lantern has its own place without a turn, so it hangs straight from the slanting
  // pin: its cord starts at -2 within -130, at the pin's end of y -132. The glow comes first to
  // stay behind the paper.
  headgear: () =>
    line('M-30,-132L34,-150', 9) +
    line('M-30,-132L34,-150', 4.5, '#f0b940') +
    place(
      -30,
      -130,
      0,
      1,
      glow(0, 20, 34, '#ff8a35', 0.7) +
        line('M0,-2V8', 4.5) +
        paint('M-8,6H8C18,14 18,30 8,38H-8C-18,30 -18,14 -8,6Z', 'orange', {
          outline: 4,
          size: 0.4,
          inside: line('M-5,6C-9,16 -9,28 -5,38M5,6C9,16 9,28 5,38', 2, '#ac3328') + oval(0, 22, 4, 7, '#fff3bd', 0.9),
        }) +
        line('M0,40V54', 4.5) +
        line('M0,40V54', 2, '#d93a33'),
    ),
};
