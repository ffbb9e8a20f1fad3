/*
 * Builds the inkWolf demon; every call uses the same description.
 */
import { inkWolf } from '#drawing/demons/inkWolf';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(inkWolf);
