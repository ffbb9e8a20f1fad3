import { text } from '#frame/language/text';
import { percent } from './percent';

const UNITS = [
  { from: 1e16, text: 'FloatExtension_1' },
  { from: 1e12, text: 'FloatExtension_2' },
  { from: 1e8, text: 'FloatExtension_3' },
  { from: 1e4, text: 'FloatExtension_4' },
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

  /** 15000 becomes 1.50 with the word for ten thousand; below that the number itself. */
  static ToFiveNum(value: number | null | undefined, decimals = 2): string {
    if (value == null || Number.isNaN(value)) return '0';
    const unit = UNITS.find(({ from }) => value >= from);
    return unit ? (value / unit.from).toFixed(decimals) + text(unit.text) : String(value);
  }

  /** The number words from one to ten. */
  static ToChineseNum(value: number | string): string {
    const number = Number(value);
    if (!Number.isInteger(number) || number < 1 || number > 10) return String(value);
    return text(`FloatExtension_${number + 4}`);
  }
}
