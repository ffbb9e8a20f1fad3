import { chestRig } from '#drawing/chests/chestRig';
import { buildFigure } from '#drawing/rig/buildFigure';

/** What a boss leaves. The battle shows it at a third of its size. */
export default () => buildFigure(chestRig({ golden: { waits: 'box_g2', opens: 'box_2' } }, 1.8));
