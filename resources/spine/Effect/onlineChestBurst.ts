import { lootBurst } from '#drawing/chests/lootBurst';
import { buildFigure } from '#drawing/rig/buildFigure';

/** What flies out of "onlineChest" when it opens. */
export default () => buildFigure(lootBurst({ a_2: '#ffb46a', b_2: '#b9d2ff', c_2: '#ffd65a', d_2: '#ff9ae8' }, 1));
