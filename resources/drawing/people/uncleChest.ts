/*
 * Builds a chest with feet, a face and a hanging paper from the shared chest drawings, all asked
 * for in 'copper' so that they match. The open lid is the slot gap and comes before the box, the
 * shut lid comes after eye and pupil and can cover them. The pupil has its own slot and bone, so
 * it can move without redrawing the eye.
 */
import { box, lidOpen, lidShut } from '#drawing/chests/parts';
import { fill, ink, line, oval, paint, place } from '#drawing/paint';
import { part, type Rig } from '#drawing/rig/Rig';
import { body, idle, talk } from './motions/uncleChest';

const foot = () =>
  paint('M-26,-14C-16,-26 16,-26 26,-14C34,-6 34,6 30,12H-30C-34,6 -34,-6 -26,-14Z', 'wood', {
    outline: 5,
    size: 0.4,
    inside: line('M-10,12V2M8,12V2', 3, '#452335'),
  });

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
        // The heavy upper line follows the top edge of the eye about 4 higher, so it has to change
        // along with the outline.
        open: () =>
          paint('M-44,0C-30,-34 30,-34 44,0C30,30 -30,30 -44,0Z', 'cream', { outline: 6, size: 0.5, moon: false }) +
          line('M-46,-4C-30,-38 30,-38 46,-4', 8, '#452335'),
        // Has the same outline as the open eye, so a blink swaps the filling and leaves the size
        // alone. The pupil isn't part of either picture.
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
