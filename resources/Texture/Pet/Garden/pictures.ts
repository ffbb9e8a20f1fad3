import type { Pictures } from '#drawing/Picture';
import { garden } from '#drawing/regions/garden';

/** The place of the pets' screens. */
export default {
  garden: () => ({ width: 1000, height: 960, svg: garden(), density: 1 }),
} as Pictures;
