import { TowerLevel } from '#battle/levels/TowerLevel';
import { Cell } from '#blocks/Cell';

/** Inside the Demon Suppression Tower. */
export default () => <Cell level={TowerLevel} scenery="tower1_1" zenith="#10163e" />;
