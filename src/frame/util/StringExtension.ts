import { FloatExtension } from './FloatExtension';

/** Reads what the design tables write as text. */
export class StringExtension {
  /** "20%" is 0.2, "12 s" is 12, a text without a number 0. */
  static ToFloat(text: string | number | null | undefined): number {
    const written = String(text ?? '');
    const number = written.includes('%') ? Number.parseFloat(written.slice(0, -1)) / 100 : Number.parseFloat(written);
    return Number.isNaN(number) ? 0 : number;
  }

  static ToPercentage(text: string): string {
    return text.includes('.') ? FloatExtension.ToExaminePercentage(StringExtension.ToFloat(text)) : text;
  }

  /** The name or number of an enum that equals the value. */
  static StringToEnum<E extends Record<string, string | number>>(members: E, value: string | number) {
    return Object.values(members).find(member => member === value);
  }
}
