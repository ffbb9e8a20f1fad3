import { isEnglish, text } from '#frame/language/text';
import { RoleDataManager } from '#hero/RoleDataManager';

/** 25级 and 1阶. English says the word first, and never on another line: behind its number, it would belong to the next one. */
const steps = (key: string, number: number): string => {
  const word = text(key).trim();
  return isEnglish() ? `${word}\u00a0${number}` : `${number}${word}`;
};
export const levelStep = (level: number): string => steps('EquipInfoItem_n_3', level);
export const rankStep = (rank: number): string => steps('EquipInfoItem_n_2', rank);

/** How far the hero has come: his level, and after a rebirth also his rank. */
export function levelWords(): string {
  const hero = RoleDataManager.getInstance();
  const { reincarnationCount } = hero.Data;
  const level = levelStep(hero.GetRoleLevel());
  if (reincarnationCount === 0) return level;
  return `${rankStep(reincarnationCount)}${isEnglish() ? ',' : ''} ${level}`;
}
