/*
 * Builds the masterToad figure; every call uses the same description.
 */
import { masterToad } from '#drawing/people/masterToad';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(masterToad);
