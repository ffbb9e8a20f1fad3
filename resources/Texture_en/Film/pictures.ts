import type { Pictures } from '#drawing/Picture';
import { label, slip } from '#drawing/papers';

export default {
  label: () => label(['Cinnabar'], { size: 46 }, 164, 64),
  slip: () => slip(['Back for', 'break-', 'fast'], { size: 34 }),
} as Pictures;
