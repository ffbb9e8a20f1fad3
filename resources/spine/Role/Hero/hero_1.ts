import { hero } from '../../../drawing/hero/hero';
import { buildFigure } from '../../../drawing/rig/buildFigure';

export default () => buildFigure(hero);
