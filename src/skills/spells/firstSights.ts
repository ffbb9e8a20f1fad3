import { Const } from '#frame/types/Const';
import { HeroSkillType as Spell } from './HeroSkillType';

/** What the player sees first of each spell. It is fetched before the battle, so that it is there when he taps the card. */
export const firstSights: Record<Spell, readonly string[]> = {
  [Spell.FireTalisman]: [`${Const.Prefab_Bullet}fireTalisman`, `${Const.Prefab_BattleEffect}fire`],
  [Spell.SpiritSword]: [`${Const.Prefab_Bullet}spiritSword`],
  [Spell.GiantWoodFist]: [`${Const.Prefab_Bullet}giantWoodFist`],
  [Spell.Healing]: [`${Const.Prefab_BattleEffect}healingEffect`],
  [Spell.EarthShield]: [`${Const.Prefab_BattleEffect}soilShield_effect`],
  [Spell.Substitution]: [`${Const.Prefab_BattleEffect}substitution`],
  [Spell.IceWall]: [`${Const.Prefab_Bullet}IceWallBullet`, `${Const.Prefab_BattleEffect}IceWall`],
  [Spell.GreenVine]: [`${Const.Prefab_Bullet}greenVineBullet`, `${Const.Prefab_BattleEffect}greenVine`],
  [Spell.MountainMover]: [`${Const.Prefab_Bullet}mountain`],
  [Spell.BurningFlame]: [`${Const.Prefab_BattleEffect}flame_effect`],
  [Spell.ThunderMovement]: [
    `${Const.Prefab_BattleEffect}thunderous_effect`,
    `${Const.Prefab_BattleEffect}flash_effect`,
  ],
  [Spell.WaterPhantom]: [`${Const.Prefab_BattleEffect}water_effect`, `${Const.Prefab_BattleEffect}spray_effect`],
  [Spell.FiveThunderStrike]: [`${Const.Prefab_Bullet}thunder`],
  [Spell.TianBengDiLie]: [`${Const.Prefab_Bullet}tianBengDiLieBullet`, `${Const.Prefab_BattleEffect}tianBengDiLie`],
  [Spell.DragonmanBreathing]: [
    `${Const.Prefab_Bullet}dragonmanBreathingBullet`,
    `${Const.Prefab_BattleEffect}dragonmanBreathing`,
  ],
};
