import type { Fight, Style } from './Wanderer';

/** Levels that are looked at together, each from here to the next. */
const stretches = [1, 2, 11, 31, 51, 71, 91, 111, 131, 161, 191, 221, 251];

/** How the heroes of each kind fared, stretch by stretch of the campaign. */
export function stretchTable(diaries: { style: Style; fights: Fight[] }[]): Record<string, object> {
  const styles = [...new Set(diaries.map(({ style }) => style))];
  const rows = stretches.slice(0, -1).flatMap((from, i) => {
    const to = stretches[i + 1] - 1;
    const name = from === to ? `${from}` : `${from}-${to}`;
    return styles.flatMap(style => {
      const heroes = diaries.filter(diary => diary.style === style);
      const within = heroes.map(({ fights }) => fights.filter(({ level }) => level >= from && level <= to));
      return within.flat().length > 0 ? [[`${name} ${style}`, summary(within)] as const] : [];
    });
  });
  return Object.fromEntries(rows);
}

function summary(heroes: Fight[][]) {
  const fights = heroes.flat();
  const won = fights.filter(({ won }) => won);
  const seconds = won.map(({ seconds }) => seconds).sort((a, b) => a - b);
  const at = (share: number) => Math.round(seconds[Math.floor(share * (seconds.length - 1))]);
  return {
    battles: fights.length,
    'lost by each': heroes.map(fights => fights.filter(({ won }) => !won).length).join(' '),
    'lost %': Math.round(100 * (1 - won.length / fights.length)),
    'most tries': hardest(heroes),
    'seconds to win': at(0.5),
    'nearly always': `${at(0.1)}-${at(0.9)}`,
    'health left %': Math.round((100 * won.reduce((sum, { health }) => sum + health, 0)) / won.length),
  };
}

/** The levels that took somebody most tries, with their number. */
function hardest(heroes: Fight[][]): string {
  const tries = heroes.flatMap(fights => {
    const lost = fights.filter(({ won }) => !won).map(({ level }) => level);
    return [...new Set(lost)].map(level => ({ level, count: 1 + lost.filter(other => other === level).length }));
  });
  const worst = tries.sort((a, b) => b.count - a.count).slice(0, 3);
  return worst.map(({ level, count }) => `${level}: ${count}`).join(', ');
}
