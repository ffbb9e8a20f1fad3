import { expect, it } from 'vitest';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { daoism_info } from '#tables/daoism_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { fightLevel } from '#tools/sim/fightLevel';
import { openBattles } from '#tools/sim/openBattles';
import { learnSpell } from './learnSpell';

/** A whole level of the campaign with everything that a weapon, an artifact, talents, a partner and spells can do. */
async function fight(weapons: number[], partner: number, spells: number[], level: number) {
  const game = await openBattles({ seed: level });
  game.services.language.setLanguage('en', () => {});
  await game.run(0.1);
  RoleDataManager.getInstance().SetRoleLevel(40);
  const worn = RoleEquipDataManager.getInstance();
  for (const id of weapons) {
    const weapon = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(7, id)!;
    worn.AddRoleWeapon(weapon);
    worn.PutOnWeapon(weapon);
  }
  for (let talent = 1; talent <= 29; talent++) RoleGeniusDataManager.getInstance().AddLitGenius(talent);
  const friend = GameItemManager.instance.SkinToSkinFragment(partner, true);
  friend.skinData.skinStar = 5;
  RoleSkinDataManager.getInstance().AddSkin(friend);
  RoleSkinDataManager.getInstance().SetUsedSkin(partner);
  const known = RoleTaoistMagicDataManager.getInstance();
  for (const id of spells) {
    learnSpell(id, 8);
    known.SetPutOnTaoistMagic(daoism_info.row(id).Type, known.GetTaoistMagicById(id)!);
  }
  const { won } = await fightLevel(game, level);
  // The screens around the battle are not what this is about.
  return { won, complaints: game.complaints.filter(line => !line.includes('Prefab/UI/')) };
}

it.each([
  ['sword and talisman', [1, 10], 1, [9, 10], 4],
  ['spear and bell', [5, 14], 6, [8, 11], 6],
  ['axe and orb', [9, 18], 4, [4, 12], 8],
])('%s: everything at once, and nothing gets in the way of anything', async (_, weapons, partner, spells, level) => {
  expect(await fight(weapons, partner, spells, level)).toEqual({ won: true, complaints: [] });
});
