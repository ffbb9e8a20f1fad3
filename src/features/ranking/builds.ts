import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { tell } from '#frame/screens/notices';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { daoism_info } from '#tables/daoism_info';
import { genius_info } from '#tables/genius_info';
import { gk_list_info } from '#tables/gk_list_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import type { RankingParam } from './RankingParam';

/** Copying a build of the leaderboard, as far as the player has what it takes. */

const PLACES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

/** The talents of a row of `gk_list`; the last rows name some that don't exist. */
export const talentsOf = (row: gk_list_info): number[] =>
  PLACES.map(place => row[`Genius_${place}`]).filter(id => genius_info.get(id));

export function copyBuild({ weaponParamId, propParamId, talentParamId }: RankingParam, done: () => void): void {
  SDKManager.showVideo(VideoType.One_click_application, () => {
    copyWeapons(gk_list_info.row(weaponParamId));
    copySpells(gk_list_info.row(propParamId));
    copyTalents(gk_list_info.row(talentParamId));
    tell('RankingItem_t_1');
    done();
  });
}

/** The best that the player has of each; two of one kind leave only the second in his hand. */
function copyWeapons({ Weapon1, Weapon1_id, Weapon2, Weapon2_id }: gk_list_info): void {
  const bag = RoleEquipDataManager.getInstance();
  bag.TakeOffAllWeapon();
  for (const [id, type] of [
    [Weapon1_id, Weapon1],
    [Weapon2_id, Weapon2],
  ]) {
    const [best] = bag.GetWeaponByIdAndType(id, type)?.toSorted((a, b) => b.quality - a.quality) ?? [];
    if (best) bag.PutOnWeapon(best);
  }
}

function copySpells({ Daoism1, Daoism2, Daoism3, Daoism4, Daoism5 }: gk_list_info): void {
  const magic = RoleTaoistMagicDataManager.getInstance();
  magic.ClearPutOnTaoistMagic();
  for (const id of [Daoism1, Daoism2, Daoism3, Daoism4, Daoism5]) {
    const spell = magic.IsTaoistMagicUnlocked(id) && magic.GetTaoistMagicById(id);
    if (spell) magic.SetPutOnTaoistMagic(daoism_info.row(id).Type, spell);
  }
}

function copyTalents(row: gk_list_info): void {
  const tower = RoleGeniusDataManager.getInstance();
  tower.ClearLitGenius();
  tower.RestoreUnusedGeniusPoints();
  for (const id of talentsOf(row)) if (tower.UseGeniusPoints(1)) tower.AddLitGenius(id);
}
