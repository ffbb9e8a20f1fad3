import { chestRig } from '#drawing/chests/chestRig';
import { buildFigure } from '#drawing/rig/buildFigure';

/** The box on the task screen: waiting, opening, and empty until tomorrow. */
export default () => buildFigure(chestRig({ golden: { waits: 'box_g', opens: 'box_2', spent: 'box_1' } }, 0.8));
