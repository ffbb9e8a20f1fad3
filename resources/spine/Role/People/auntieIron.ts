/*
 * Builds the auntieIron figure from her ready description when called.
 */
import { auntieIron } from '#drawing/people/auntieIron';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(auntieIron);
