import type { EnemyRole } from '../../battle/enemies/EnemyRole';
import { Component } from '../../engine/Component';
import { EnemySkillBuffParam } from '../../frame/types/effectValues';
import { StringExtension } from '../../frame/util/StringExtension';
import type { tower_buff_info } from '../../tables/tower_buff_info';

/** A strength or weakness of the day that the Monster King fights with. */
export abstract class TowerBossBuffBace extends Component {
  skillData = new EnemySkillBuffParam();
  role!: EnemyRole;

  init(boss: EnemyRole, row: tower_buff_info): void {
    this.role = boss;
    for (const n of [1, 2, 3, 4] as const) {
      this.skillData[`effectValue${n}`] = StringExtension.ToFloat(row[`Param${n}`]);
    }
    this.onInit();
  }

  protected abstract onInit(): void;
}
