import { beforeEach, describe, expect, it } from 'vitest';
import Language from '#config/game/Language';
import { FloatExtension } from '#frame/util/FloatExtension';
import { FormatTool } from '#frame/util/FormatTool';
import { RandomExtension } from '#frame/util/RandomExtension';
import { StringExtension } from '#frame/util/StringExtension';
import { TimeSeparator } from '#frame/util/TimeSeparator';
import { TimeUtil } from '#frame/util/TimeUtil';
import { startHeadless } from './headless';

const at = (date: string) => new Date(date).getTime();

beforeEach(() => {
  startHeadless({ tables: { Language } });
});

describe('numbers as the player reads them', () => {
  it.each([
    ['10.0%', () => FloatExtension.ToPercentage(0.1)],
    ['50%', () => FloatExtension.ToPercentage('0.5', 0)],
    ['1', () => FloatExtension.ToPercentage(1)],
    ['20%', () => FloatExtension.ToPercentage('20%')],
    ['25%', () => FloatExtension.ToExaminePercentage(0.25)],
    ['25.5%', () => FloatExtension.ToExaminePercentage(0.255)],
    ['200.0%', () => FloatExtension.ToDirectConversionPercentage(2)],
    // In binary 11 x 0.0075 lies just below the half.
    ['8.3%', () => FloatExtension.ToDirectConversionPercentage(11 * 0.0075)],
    ['0', () => FloatExtension.ToFiveNum(Number.NaN)],
    ['Three', () => FloatExtension.ToChineseNum(3)],
    ['11', () => FloatExtension.ToChineseNum(11)],
  ])('%s', (expected, text) => expect(text()).toBe(expected));

  it.each([
    ['zh', ['9999', '1.00万', '100.00万', '115.00万', '1.50亿', '20.00亿', '3.00兆', '1.00京', '1.2亿']],
    ['zh_tw', ['9999', '1.00萬', '100.00萬', '115.00萬', '1.50億', '20.00億', '3.00兆', '1.00京', '1.2億']],
    ['en', ['9999', '10K', '999K', '1.15M', '150M', '2B', '3T', '10Q', '123M']],
  ] as const)('large ones in %s', (language, texts) => {
    startHeadless({ language, tables: { Language } });
    const numbers = [9999, 10_000, 999_999, 1.15e6, 1.5e8, 2e9, 3e12, 1e16];
    const shown = numbers.map(number => FloatExtension.ToFiveNum(number));
    expect([...shown, FloatExtension.ToFiveNum(123_456_789, 1)]).toEqual(texts);
  });

  it.each([
    ['50%', 0.5],
    ['-20%', -0.2],
    ['3.5x', 3.5],
    ['daoism_37', 0],
    ['%', 0],
    ['', 0],
    [undefined, 0],
  ])('the table text %s is %d', (text, expected) => expect(StringExtension.ToFloat(text)).toBe(expected));
});

it('fills placeholders once, and only those that have a value', () => {
  expect(FormatTool.FormatString('{0}/{1} {01}', 5)).toBe('5/{1} {01}');
  expect(FormatTool.FormatString('{0}{1}', '{1}', 2)).toBe('{1}2');
  expect(FormatTool.Format('{name} {toString}', { name: 'Axe' })).toBe('Axe {toString}');
});

describe('the calendar', () => {
  it('counts dates, not hours', () => {
    expect(TimeUtil.daysBetween(at('2024-03-01 00:01'), at('2024-02-29 23:59'))).toBe(1);
    expect(TimeUtil.daysBetween(at('2024-03-01 00:00'), at('2024-03-01 23:59'))).toBe(0);
  });

  it('starts a week on Sunday and with the year', () => {
    const week = (date: string) => TimeUtil.getWeekOfYear(new Date(date));
    expect([week('2024-01-01 00:00'), week('2024-01-06 23:59'), week('2024-01-07 00:00')]).toEqual([1, 1, 2]);
    startHeadless({ date: '2025-01-01 08:00' });
    expect(TimeUtil.isSecondWeek(at('2024-12-31 08:00'))).toBe(true);
    expect(TimeUtil.isSecondWeek(at('2025-01-04 08:00'))).toBe(false);
  });

  it('knows how long today and this week last', () => {
    startHeadless({ date: '2024-05-04 23:59:59' });
    expect([TimeUtil.getTomorrowRefreshTime(), TimeUtil.getDaysToNextWeek()]).toEqual([1000, 1]);
  });

  const span = (d: number, h: number, m: number, s: number) => (((d * 24 + h) * 60 + m) * 60 + s) * 1000;
  it.each([
    [span(1, 2, 3, 4), true, TimeSeparator.Chinese, '1天02时'],
    [span(1, 2, 3, 4), false, TimeSeparator.Chinese, '1天02时03分04秒'],
    [span(0, 1, 3, 4), true, TimeSeparator.Chinese, '1时03分'],
    [span(0, 1, 3, 4), false, TimeSeparator.English, '0d01h03m04s'],
    [span(0, 0, 2, 5), false, TimeSeparator.Colon, '2:05'],
    [span(0, 1, 0, 0), true, TimeSeparator.Colon, '1:00'],
    [59_999, true, TimeSeparator.Chinese, '59秒'],
    [0, true, TimeSeparator.Chinese, '0秒'],
  ])('%d ms, short %s: %s', (time, short, separator, text) => {
    expect(TimeUtil.getSecondToFormat(time, short, separator)).toBe(text);
  });

  it.each([
    ['zh', ['1天02时', '4时57分', '0秒']],
    ['en', ['1d02h', '4h57m', '0s']],
  ] as const)('counts down in the words of %s', (language, texts) => {
    startHeadless({ language });
    expect([span(1, 2, 3, 4), span(0, 4, 57, 9), 0].map(TimeUtil.countdown)).toEqual(texts);
  });
});

it('draws by weight and never what has none', () => {
  const draw = (weights: number[], chance: number) => {
    startHeadless({ chance: [chance] });
    return RandomExtension.GetRandomIndex(weights);
  };
  expect([0, 0.49, 0.51, 0.999].map(chance => draw([-3, 2, 2], chance))).toEqual([1, 1, 2, 2]);
  expect(draw([0, 0, 5], 0)).toBe(2);
  expect([draw([], 0.9), draw([0, 0], 0.9)]).toEqual([0, 0]);
});
