import { isEnglish, text } from '#frame/language/text';
import { percent } from './percent';

/** What large numbers are counted in. */
const CHINESE_UNITS = [
  { size: 1e16, word: 'FloatExtension_1' },
  { size: 1e12, word: 'FloatExtension_2' },
  { size: 1e8, word: 'FloatExtension_3' },
  { size: 1e4, word: 'FloatExtension_4' },
];
const ENGLISH_UNITS = [
  { size: 1e15, word: 'FloatExtension_1' },
  { size: 1e12, word: 'FloatExtension_2' },
  { size: 1e9, word: 'FloatExtension_3' },
  { size: 1e6, word: 'FloatExtension_15' },
  { size: 1e3, word: 'FloatExtension_4' },
];

/** Numbers as the player reads them. */
export class FloatExtension {
  /** 0.25 becomes 25.0%; whole numbers stay as they are. */
  static ToPercentage(value: number | string, decimals = 1): string {
    return String(value).includes('.') ? percent(value, decimals) : String(value);
  }

  /** 0.25 becomes 25%, 0.255 becomes 25.5%; whole numbers stay as they are. */
  static ToExaminePercentage(value: number): string {
    return String(value).includes('.') ? percent(value).replace('.0%', '%') : String(value);
  }

  /** Always a percentage: 2 becomes 200.0%. */
  static readonly ToDirectConversionPercentage = percent;

  /** 15000 becomes 1.50 with the word for ten thousand, and 15K in English; below ten thousand the number itself. */
  static ToFiveNum(value: number | null | undefined, decimals = 2): string {
    if (value == null || Number.isNaN(value)) return '0';
    if (value < 10_000) return String(value);
    const { size, word } = (isEnglish() ? ENGLISH_UNITS : CHINESE_UNITS).find(unit => value >= unit.size)!;
    return (isEnglish() ? threeDigits(value, size) : (value / size).toFixed(decimals)) + text(word);
  }

  /** The number words from one to ten. */
  static ToChineseNum(value: number | string): string {
    const number = Number(value);
    if (!Number.isInteger(number) || number < 1 || number > 10) return String(value);
    return text(`FloatExtension_${number + 4}`);
  }
}

/** Three digits, cut off and not rounded: whoever reads 1M has a million. */
function threeDigits(value: number, size: number): string {
  const shift = 10 ** Math.max(0, 3 - String(Math.floor(value / size)).length);
  return String(Math.floor(value / (size / shift)) / shift);
}
