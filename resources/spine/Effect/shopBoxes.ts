import { chestRig } from '#drawing/chests/chestRig';
import { buildFigure } from '#drawing/rig/buildFigure';

/** Uncle Chest's nephews: the box of spells and the box of weapons. */
export default () =>
  buildFigure(
    chestRig({ tower: { waits: 'box1_1', opens: 'box1_2' }, silver: { waits: 'box2_1', opens: 'box2_2' } }, 1),
  );
