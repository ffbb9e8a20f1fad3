import type { Pictures } from '#drawing/Picture';
import { slip } from '#drawing/slip';

export default { slip: () => slip(['Back for', 'break-', 'fast'], 34) } as Pictures;
