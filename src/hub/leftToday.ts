import { text } from '#frame/language/text';
import { phrase } from './phrase';

/** Says how often something can still be had today. */
export function leftToday(times: number): string {
  return phrase(text('UIAttachQuick_n_1'), times, text('UIAttachQuick_n_2'));
}
