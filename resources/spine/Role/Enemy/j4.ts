/*
 * Builds the poisonDoctor demon; every call uses the same description.
 */
import { poisonDoctor } from '#drawing/demons/poisonDoctor';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(poisonDoctor);
