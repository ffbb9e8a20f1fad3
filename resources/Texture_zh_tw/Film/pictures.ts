import type { Pictures } from '#drawing/Picture';
import { label, slip } from '#drawing/papers';

export default {
  label: () => label(['硃', '砂'], { size: 50, font: 'traditional' }, 100, 124),
  slip: () => slip(['早', '飯', '回'], { size: 50, font: 'traditional' }),
} as Pictures;
