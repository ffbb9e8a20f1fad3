import { percent } from '#frame/util/percent';

/** What a value gains with the next level, to stand behind it on paper; nothing where it stays. */
export function gainWords(now: number, next: number, isShare: boolean): string {
  const gain = next - now;
  if (gain === 0) return '';
  const amount = isShare ? percent(gain) : Number(gain.toFixed(2));
  return ` <color=#2A4D00>(${gain > 0 ? '+' : ''}${amount})</color>`;
}
