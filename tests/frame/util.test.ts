import { beforeEach, describe, expect, it } from 'vitest';
import { TimeSeparator } from '#frame/types/TimeSeparator';
import { FloatExtension } from '#frame/util/FloatExtension';
import { FormatTool } from '#frame/util/FormatTool';
import { RandomExtension } from '#frame/util/RandomExtension';
import { StringExtension } from '#frame/util/StringExtension';
import { TimeUtil } from '#frame/util/TimeUtil';
import { startHeadless } from './headless';

const at = (date: string) => new Date(date).getTime();

beforeEach(() => {
  const units = { FloatExtension_1: 'Q', FloatExtension_2: 'T', FloatExtension_3: 'B', FloatExtension_4: 'W' };
  const Language = Object.fromEntries(Object.entries(units).map(([key, en]) => [key, { en }]));
  startHeadless({ tables: { Language: { ...Language, FloatExtension_7: { en: 'Three' } } } });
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
    ['9999', () => FloatExtension.ToFiveNum(9999)],
    ['1.50W', () => FloatExtension.ToFiveNum(15_000)],
    ['1.2B', () => FloatExtension.ToFiveNum(123_456_789, 1)],
    ['1.00Q', () => FloatExtension.ToFiveNum(1e16)],
    ['0', () => FloatExtension.ToFiveNum(Number.NaN)],
    ['Three', () => FloatExtension.ToChineseNum(3)],
    ['11', () => FloatExtension.ToChineseNum(11)],
  ])('%s', (expected, text) => expect(text()).toBe(expected));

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
