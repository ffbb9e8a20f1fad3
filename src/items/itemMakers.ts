import { fill } from '#engine/fill';
import { EquipData, EquipType } from '#frame/types/EquipData';
import { type Equipment, GameItemData, type Partner, type Weapon } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PetInDetailData } from '#frame/types/PetInDetailData';
import { SkinData } from '#frame/types/SkinData';
import { WeaponData } from '#frame/types/WeaponData';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { rollAmplitude, rollEntries, rollQuality, rollSockets, rollWeapon } from '#gear/rolls';
import { tierOf, toTwoDecimals } from '#gear/tables';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { daoism_id_info } from '#tables/daoism_id_info';
import { daoism_info } from '#tables/daoism_info';
import { equip_cz_info } from '#tables/equip_cz_info';
import { equip_info } from '#tables/equip_info';
import { jade_info } from '#tables/jade_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { skin_skill_info } from '#tables/skin_skill_info';
import { weapon_info } from '#tables/weapon_info';

/** Makes the things that chests, drops and rewards hand out. */

/** The best quality that a spell can reach. */
const TOP_SPELL = 8;

/**
 * What a spell chest of a quality holds: the material for one of the player's spells to advance, or, when the spell is good
 * enough or its material promised already, fragments of it. None while the player owns no spell.
 */
export function spellRewardOf(quality: number, drawnSoFar: readonly GameItemData[]): GameItemData | null {
  const spells = RoleTaoistMagicDataManager.getInstance();
  const { level } = GameDataManager.getInstance().Data;
  const candidates = daoism_info.getAll().filter(row => row.Lock_gk <= level && spells.GetTaoistMagicById(row.ID));
  if (candidates.length === 0) {
    vell.log.info('没有找到解锁的道术:GetTaoistMagicByCount');
    return null;
  }
  const id: number = RandomExtension.GetRandomItem(candidates).ID;
  const owned = spells.GetTaoistMagicById(id)!.quality;
  const next = owned + 1;
  const isPromised =
    drawnSoFar.some(item => item.type === GameItemType.TaoistMagicAdvancementMaterial && item.id === id) ||
    (spells.GetHaveAdvancementMaterialCount(id)?.quality ?? 0) >= next;
  if (owned < quality && owned < TOP_SPELL && !isPromised) {
    return GameItemData.of(GameItemType.TaoistMagicAdvancementMaterial, id, 1, next);
  }
  const fragments = daoism_id_info.getAll().find(row => row.Type === id && row.Type_n !== 0)?.Type_n ?? 0;
  return GameItemData.of(GameItemType.TaoistMagicFragment, id, quality * fragments, owned);
}

/** Melee weapons only, until the shop is open. */
export function randomWeapon(quality: number): Weapon {
  const isShopOpen = isUnlocked(FunctionType.Store);
  const pool = weapon_info.getAll().filter(row => isShopOpen || row.Category === 1);
  const kind = RandomExtension.GetRandomItem(pool);
  const { ID } = RandomExtension.GetRandomItem(pool.filter(row => row.Type === kind.Type));
  return weaponOf(kind, ID, quality);
}

export function weaponById(quality: number, id: number): Weapon | null {
  const row = weapon_info.get(id);
  return row && weaponOf(row, id, quality);
}

/** A weapon's count is 0: nobody counts weapons. */
export function weaponOf(row: weapon_info, id: number, quality: number): Weapon {
  const [fluctuationValue, isPerfect] = rollWeapon(row);
  const kind = { WeaponCategory: row.Category, WeaponType: row.Type };
  const weaponData = fill(new WeaponData(), kind, { fluctuationValue, isPerfect });
  return Object.assign(GameItemData.of(GameItemType.Weapon, id, 0, quality), { weaponData });
}

export function petOfQuality(quality: number): GameItemData | null {
  vell.log.info(`GetPetByQuality quality=${quality}`);
  const pets = pet_tj_info.getAll().filter(row => row.Type === quality);
  return pets.length > 0 ? petOf(RandomExtension.GetRandomItem(pets)) : null;
}

export function petById(id: number): GameItemData | null {
  const row = pet_tj_info.get(id);
  return row && petOf(row);
}

/** The pet itself, or its fragments for a player who has it. */
function petOf(row: pet_tj_info): GameItemData {
  if (!PetDataManager.getInstance().IsNewOnePet(row.ID)) {
    return GameItemData.of(GameItemType.Prop, row.Chip_ID, row.Chip, row.Type);
  }
  const skills = [row.Type_Skill_ID1, row.Type_Skill_ID2, row.Type_Skill_ID3];
  const petSkillList = skills.map(skillId => ({ skillId, skillLevel: 1 }));
  const petInDetailData = fill(new PetInDetailData(), { petLevel: 1, petSkillList });
  return Object.assign(GameItemData.of(GameItemType.Pet, row.ID, 1, row.Type), { petInDetailData });
}

/** A partner as he joins. */
export function skinOf(id: number, isActivated: boolean): Partner {
  const skinSkillDataList = skin_skill_info
    .getAll()
    .filter(row => Number(row.Name) === id)
    .map(row => ({ skillId: row.ID, skillLevel: 1, isActivated: isActivated && row.LockType === 1 }));
  const skinData = fill(new SkinData(), { isActivated, skinLevel: 1, skinStar: 1, skinSkillDataList });
  return Object.assign(GameItemData.of(GameItemType.Skin, id, 1), { skinData });
}

/** A piece of a quality drawn by the weights of qualities 1 to 8; those that the tier lacks don't count. */
export function equipByWeights(weights: readonly number[], stage: number, level: number): Equipment {
  return randomEquip(rollQuality(tierOf(equip_info.getAll(), stage, level), weights), stage, level);
}

export function randomEquip(quality: number, stage: number, level: number): Equipment {
  return equipOf(quality, vell.random.getRandomInt(EquipType.Clothing, EquipType.Ornament + 1), stage, level);
}

export function equipOf(quality: number, equipType: EquipType, stage: number, level: number): Equipment {
  const tier = tierOf(equip_info.getAll(), stage, level);
  const entryTier = tierOf(equip_cz_info.getAll(), stage, level);
  const [fluctuation, isPerfect] = rollAmplitude(tier, quality, equipType);
  const equipEntryList = rollEntries(entryTier, quality, RandomExtension.GetRandomItem(entryTier.Entry), isPerfect);
  if (isPerfect) for (const entry of equipEntryList) entry.entryValue = toTwoDecimals(entry.entryValue * 1.2);

  const equipData = fill(new EquipData(), {
    equipLevel: tier.LV,
    equipStage: tier.Phase,
    equipType,
    isPerfect,
    equipFluctuationValue: fluctuation,
    equipMainEntry: {
      entryType: tier[`Type_zb_${equipType as 1}`],
      entryValue: Math.floor(tier[`Equip_${equipType as 1}`] * (1 + fluctuation)),
    },
    equipEntryList,
    equipSlotList: rollSockets(tier),
  });
  return Object.assign(GameItemData.of(GameItemType.Equip, 0, 1, quality), { equipData });
}

export function gemOf(quality: number, count = 1, excluded: readonly number[] = []): GameItemData {
  const { ID } = RandomExtension.GetRandomItem(jade_info.getAll().filter(row => !excluded.includes(row.ID)));
  return GameItemData.of(GameItemType.Gem, ID, count, quality);
}
