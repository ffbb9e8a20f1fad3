import spells from '#config/game/daoism.json';
import words from '#resources/texts/tables/daoism';
import type { SpellResult } from './trySpell';

/**
 * What each spell is worth: the seconds of a battle, the lives it costs, and half of what share of both the spell saves.
 * The rows stand by group, since only one of a group comes along.
 */
export function spellTable(trials: SpellResult[]): Record<string, object> {
  const result = (spell: number, quality: number) => {
    const own = trials.filter(trial => trial.spell === spell && trial.quality === quality);
    const average = (value: (trial: SpellResult) => number) =>
      own.reduce((sum, trial) => sum + value(trial), 0) / own.length;
    return { seconds: average(({ seconds }) => seconds), lives: average(({ lives }) => lives) };
  };
  const without = result(0, 1);
  const at = (spell: number, quality: number) => {
    const { seconds, lives } = result(spell, quality);
    const worth = 50 * (2 - seconds / without.seconds - lives / without.lives);
    return { seconds: Math.round(seconds), lives: lives.toFixed(1), 'worth %': Math.round(worth) };
  };
  const rows = Object.entries(spells).map(([id, { Name, Type }]) => {
    const [first, best] = [at(Number(id), 1), at(Number(id), 8)];
    const name = `${Type} ${words[Name as keyof typeof words][2].trim()}`;
    return [
      name,
      { ...first, 'seconds at 8': best.seconds, 'lives at 8': best.lives, 'worth % at 8': best['worth %'] },
    ];
  });
  return Object.fromEntries([['without', at(0, 1)], ...rows]);
}
