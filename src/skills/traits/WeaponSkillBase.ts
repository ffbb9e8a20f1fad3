import type { HeroRole } from '../../battle/hero/HeroRole';
import { StringExtension } from '../../frame/util/StringExtension';
import { vell } from '../../frame/vell';
import type { weapon_fw_info } from '../../tables/weapon_fw_info';
import { HeroAbility } from '../HeroAbility';

/** The five values of a trait; each reads them in its own way. */
export class WeaponSkillEffectData {
  effectValue0 = 0;
  effectValue1 = 0;
  effectValue2 = 0;
  effectValue3 = 0;
  effectValue4 = 0;
}

/** A trait of a worn weapon: it hangs itself on the hero's hooks for one battle. */
export abstract class WeaponSkillBase extends HeroAbility {
  skillData = new WeaponSkillEffectData();
  info!: weapon_fw_info;

  init(row: weapon_fw_info | null, hero: HeroRole): void {
    if (!row) {
      vell.log.error('技能信息不能为空');
      return;
    }
    this.role = hero;
    this.info = row;
    for (const n of [0, 1, 2, 3, 4] as const) {
      this.skillData[`effectValue${n}`] = StringExtension.ToFloat(row[`Effect${n}`]);
    }
    this.onInit();
  }

  protected abstract onInit(): void;
}
