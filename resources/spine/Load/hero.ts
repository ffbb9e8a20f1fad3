import { only } from '#drawing/rig/only';
import hero from '#spine/Role/Hero/hero_1';

/** The hero of the loading screen only stands and breathes. */
export default () => only('idle', hero());
