import { refuse, tell } from '#frame/screens/notices';
import type { Spell } from '#frame/types/GameItemData';
import { daoism_info } from '#tables/daoism_info';
import { RoleTaoistMagicDataManager } from './RoleTaoistMagicDataManager';

/** What the player does with a spell that he knows. */

export function levelUpSpell(spell: Spell): boolean {
  const magic = RoleTaoistMagicDataManager.getInstance();
  const price = magic.GetTaoistMagicUpgradeNeedMaterial(spell);
  if (!magic.UseTaoistMagicMaterial(spell.id, price)) return refuse('UIPropProperty_n_1');
  magic.AddTaoistMagicLevel(spell);
  tell('UIPropProperty_n_2');
  return true;
}

/** The spell becomes as good as the material is. */
export function advanceSpell(spell: Spell): boolean {
  const magic = RoleTaoistMagicDataManager.getInstance();
  if (!magic.IsTaoistMagicCanAdvancement(spell)) return refuse('UIPropProperty_n_5');
  const material = magic.GetHaveAdvancementMaterialCount(spell.id)!;
  magic.UseAdvancementMaterial(material, material.quality);
  magic.TaoistMagicAdvancement(spell, material.quality);
  tell('UIPropProperty_n_6');
  return true;
}

export function takeSpellAlong(spell: Spell): boolean {
  if (spell.taoistMagicData.isPutOn) return refuse('UIPropProperty_n_3');
  RoleTaoistMagicDataManager.getInstance().SetPutOnTaoistMagic(daoism_info.row(spell.id).Type, spell);
  tell('UIPropProperty_n_4');
  return true;
}
