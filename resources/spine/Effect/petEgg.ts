import { eggRig } from '#drawing/eggs/eggRig';
import { buildFigure } from '#drawing/rig/buildFigure';

/** The three eggs from which pets hatch. */
export default () => buildFigure(eggRig({ egg1: 'plain', egg2: 'waves', egg3: 'star' }));
