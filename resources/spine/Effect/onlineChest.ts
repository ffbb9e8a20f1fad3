import { chestRig } from '#drawing/chests/chestRig';
import { buildFigure } from '#drawing/rig/buildFigure';

/** The four chests that fill while the player is away. */
export default () =>
  buildFigure(
    chestRig(
      {
        copper: { waits: 'a_1', opens: 'a_3' },
        silver: { waits: 'b_1', opens: 'b_3' },
        golden: { waits: 'c_1', opens: 'c_3' },
        magnificent: { waits: 'd_1', opens: 'd_3' },
      },
      1,
    ),
  );
