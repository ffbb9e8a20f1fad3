import type { HeroSkillType } from '#skills/spells/HeroSkillType';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';

/** The player knows a spell, at a quality. */
export function learnSpell(type: HeroSkillType, quality: number): void {
  const spells = RoleTaoistMagicDataManager.getInstance();
  const spell = spells.GenerateBaseTaoistMagicById(type)!;
  spell.quality = quality;
  spells.AddTaoistMagic(spell);
}
