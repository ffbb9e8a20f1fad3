import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { equip_info } from '#tables/equip_info';

/** The best tier that drops for the hero as he is; null when there is none. */
export function dropTier(): equip_info | null {
  const hero = RoleDataManager.getInstance();
  const rebirths = hero.Data.reincarnationCount;
  const reached = equip_info
    .getAll()
    .filter(({ Phase, LV }) =>
      rebirths > 0 ? Phase !== 0 && Phase <= rebirths : Phase === 0 && LV <= hero.GetRoleLevel(0),
    );
  return reached.at(-1) ?? null;
}

/** The tier of equipment that a level or a chest holds, lowered to what the hero can wear. */
export function tierFor({ Phase, LV }: { Phase: number; LV: number }): [stage: number, level: number] {
  const cap = dropTier();
  if (!cap) {
    vell.log.error('没有找到当前可掉落的最高装备');
    return [Phase, LV];
  }
  if (Phase === 0) return [0, cap.Phase === 0 ? Math.min(LV, cap.LV) : LV];
  return cap.Phase < Phase ? [cap.Phase, cap.LV] : [Phase, LV];
}
