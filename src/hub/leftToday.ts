import { vell } from '../frame/vell';
import { phrase } from './phrase';

/** Says how often something can still be had today. */
export function leftToday(times: number): string {
  const text = (key: string) => vell.language.getLangByID(key);
  return phrase(text('UIAttachQuick_n_1'), times, text('UIAttachQuick_n_2'));
}
