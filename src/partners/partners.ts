import { BuyMaterialType } from '#features/shop/BuyMaterialType';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse, tell } from '#frame/screens/notices';
import type { Partner } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import type { SkinSkillData } from '#frame/types/SkinData';
import { GameItemManager } from '#items/GameItemManager';
import { held, spend } from '#items/props';
import { skin_info } from '#tables/skin_info';
import { skin_skill_info } from '#tables/skin_skill_info';
import { offerMaterial, refund } from './materials';
import { crystalsForLevel, MOST_STARS, RoleSkinDataManager } from './RoleSkinDataManager';

/**
 * Raising partners. Who hasn't joined yet can be looked at, too, and is refused everything. `done` runs when something is to be
 * shown anew: after a reset, or when the offer of a missing material is closed.
 */

export function levelUpPartner(partner: Partner, done: () => void): boolean {
  const partners = RoleSkinDataManager.getInstance();
  const row = skin_info.row(partner.id);
  if (!partner.skinData.isActivated) return refuse('UISkin_n_7');
  if (partner.skinData.skinLevel >= row.LV_Max) return refuse('UISkin_n_8');
  const price = partners.GetLevelUpSkinCostCount(row, partner);
  if (held(PropId.SoulCrystal) < price) return offerMaterial(BuyMaterialType.PartnerUpgrade, done);
  spend(PropId.SoulCrystal, price);
  partners.LevelUpSkin(partner);
  return true;
}

export function starUpPartner(partner: Partner): boolean {
  const partners = RoleSkinDataManager.getInstance();
  if (!partner.skinData.isActivated) return refuse('UISkin_n_9');
  if (partner.skinData.skinStar >= MOST_STARS) return refuse('UISkin_n_10');
  const fragment = skin_info.row(partner.id).Start_ID;
  if (!spend(fragment, partners.GetStarUpFragmentCount(partner))) return refuse('UISkin_t_1');
  partners.StarUpSkin(partner);
  return true;
}

export function takePartnerAlong({ id, skinData }: Partner): boolean {
  if (!skinData.isActivated) return refuse('UISkin_n_11');
  RoleSkinDataManager.getInstance().SetUsedSkin(id);
  return true;
}

export function resetPartnerLevel(partner: Partner, done: () => void): boolean {
  if (partner.skinData.skinLevel <= 1) return refuse('UISkin_n_12');
  SDKManager.showVideo(VideoType.resetSkinLevel, () => {
    const row = skin_info.row(partner.id);
    let spent = 0;
    for (let level = 1; level < partner.skinData.skinLevel; level++) spent += crystalsForLevel(row, level);
    GameItemManager.instance.AddGameItem(refund(PropId.SoulCrystal, spent), true);
    RoleSkinDataManager.getInstance().ResetSkinLevel(partner);
    done();
  });
  return true;
}

export function levelUpPartnerSkill(skill: SkinSkillData, done: () => void): boolean {
  const partners = RoleSkinDataManager.getInstance();
  const row = skin_skill_info.row(skill.skillId);
  if (!skill.isActivated) return refuse('UISkinSkill_n_1');
  if (skill.skillLevel >= row.LV_Max) return refuse('UISkinSkill_n_2');
  const price = partners.GetLevelUpSkinSkillCostCount(row, skill);
  if (held(PropId.SkillBook) < price) return offerMaterial(BuyMaterialType.PartnerSkillUpgrade, done);
  spend(PropId.SkillBook, price);
  partners.LevelUpSkinSkill(skill);
  tell('UISkinSkill_n_3');
  return true;
}

export function resetPartnerSkill(skill: SkinSkillData, done: () => void): boolean {
  if (skill.skillLevel <= 1) return refuse('UISkinSkill_n_4');
  SDKManager.showVideo(VideoType.resetSkinSkill, () => {
    const prices = skin_skill_info.row(skill.skillId).LV_Up.slice(0, skill.skillLevel - 1);
    const spent = prices.reduce((sum, price) => sum + price, 0);
    GameItemManager.instance.AddGameItem(refund(PropId.SkillBook, spent), true);
    RoleSkinDataManager.getInstance().ResetSkinSkillLevel(skill);
    done();
  });
  return true;
}
