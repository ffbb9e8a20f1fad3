import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';

/** Says how often something can still be had today. */
export function leftToday(times: number): string {
  return phrase(text('UIAttachQuick_n_1'), times, text('UIAttachQuick_n_2'));
}
