/*
 * Builds the clerkLedger figure, passing its description on unchanged.
 */
import { clerkLedger } from '#drawing/people/clerkLedger';
import { buildFigure } from '#drawing/rig/buildFigure';

export default () => buildFigure(clerkLedger);
