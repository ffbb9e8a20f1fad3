import type { MonsterLevelColumns } from '../../../src/tables/monster_sx_info';
import { plain } from '../curve';
import { demonLevel } from '../curves/demons';
import { rows } from '../rows';

export default rows(
  254,
  (level): MonsterLevelColumns => ({
    HP: plain(demonLevel.hitPoints(level)),
    Attack: plain(demonLevel.attack(level)),
    Defense: plain(demonLevel.defence(level)),
    DPS_min: plain(demonLevel.leastDamage[0](level)),
    DPS_max: plain(demonLevel.leastDamage[1](level)),
  }),
);
