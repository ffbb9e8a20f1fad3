import type { Pictures } from '#drawing/Picture';
import { slip } from '#drawing/slip';

export default { slip: () => slip(['早', '飯', '回'], 54) } as Pictures;
