import { EarthShield } from './EarthShield';
import { FireTalisman } from './FireTalisman';
import { GiantWoodFist } from './GiantWoodFist';
import { Healing } from './Healing';
import type { HeroSkillBase } from './HeroSkillBase';
import { HeroSkillType } from './HeroSkillType';
import { Substitution } from './Substitution';

export const spells: Partial<Record<HeroSkillType, new () => HeroSkillBase>> = {
  [HeroSkillType.FireTalisman]: FireTalisman,
  [HeroSkillType.GiantWoodFist]: GiantWoodFist,
  [HeroSkillType.Healing]: Healing,
  [HeroSkillType.EarthShield]: EarthShield,
  [HeroSkillType.Substitution]: Substitution,
};
