import { goldenWords } from '#drawing/badges';
import type { Pictures } from '#drawing/Picture';

export default { viptc_zi_2: () => goldenWords('VIP Privileges', 'en') } as Pictures;
