import { plain } from '#config/curve';
import { demonLevel } from '#config/curves/demons';
import { rows } from '#config/rows';
import type { MonsterLevelColumns } from '#tables/monster_sx_info';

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
