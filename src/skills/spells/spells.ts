import { BurningFlame } from './BurningFlame';
import { DragonmanBreathing } from './DragonmanBreathing';
import { EarthShield } from './EarthShield';
import { FireTalisman } from './FireTalisman';
import { FiveThunderStrike } from './FiveThunderStrike';
import { GiantWoodFist } from './GiantWoodFist';
import { GreenVine } from './GreenVine';
import { Healing } from './Healing';
import type { HeroSkillBase } from './HeroSkillBase';
import { HeroSkillType } from './HeroSkillType';
import { IceWall } from './IceWall';
import { MountainMover } from './MountainMover';
import { SpiritSword } from './SpiritSword';
import { Substitution } from './Substitution';
import { ThunderMovement } from './ThunderMovement';
import { TianBengDiLie } from './TianBengDiLie';
import { WaterPhantom } from './WaterPhantom';

export const spells: Record<HeroSkillType, new () => HeroSkillBase> = {
  [HeroSkillType.FireTalisman]: FireTalisman,
  [HeroSkillType.GiantWoodFist]: GiantWoodFist,
  [HeroSkillType.Healing]: Healing,
  [HeroSkillType.EarthShield]: EarthShield,
  [HeroSkillType.Substitution]: Substitution,
  [HeroSkillType.SpiritSword]: SpiritSword,
  [HeroSkillType.IceWall]: IceWall,
  [HeroSkillType.GreenVine]: GreenVine,
  [HeroSkillType.MountainMover]: MountainMover,
  [HeroSkillType.BurningFlame]: BurningFlame,
  [HeroSkillType.ThunderMovement]: ThunderMovement,
  [HeroSkillType.WaterPhantom]: WaterPhantom,
  [HeroSkillType.FiveThunderStrike]: FiveThunderStrike,
  [HeroSkillType.TianBengDiLie]: TianBengDiLie,
  [HeroSkillType.DragonmanBreathing]: DragonmanBreathing,
};
