import { Secret } from '#battle/levels/Secret';
import { Cell } from '#blocks/Cell';

/** The abyss. */
export default () => <Cell level={Secret} scenery="secre1_1" zenith="#1c1040" />;
