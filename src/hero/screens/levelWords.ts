import { text } from '#frame/language/text';
import { RoleDataManager } from '#hero/RoleDataManager';

/** How far the hero has come: his level, and after a rebirth also which life it is. */
export function levelWords(): string {
  const hero = RoleDataManager.getInstance();
  const { reincarnationCount } = hero.Data;
  const life = reincarnationCount > 0 ? `${reincarnationCount}${text('EquipInfoItem_n_2')} ` : '';
  return `${life}${hero.GetRoleLevel()}${text('EquipInfoItem_n_3')}`;
}
