import { isEnglish } from '#frame/language/text';
import { vell } from '#frame/vell';
import { TimeSeparator } from './TimeSeparator';

const DAY = 86_400_000;

/** What stands after days, hours, minutes and seconds. */
const UNITS: Record<TimeSeparator, readonly string[]> = {
  [TimeSeparator.Chinese]: ['天', '时', '分', '秒'],
  [TimeSeparator.English]: ['d', 'h', 'm', 's'],
  [TimeSeparator.Colon]: [':', ':', ':', ':'],
};

/** Days, weeks and countdowns on the player's calendar. Times are milliseconds; without one, "now" is meant. */
export class TimeUtil {
  /** How many dates apart two times are; a minute can be enough. */
  static daysBetween(a: number, b = now()): number {
    return Math.abs(midnight(a) - midnight(b)) / DAY;
  }

  static secsBetween(a: number, b: number): number {
    return Math.floor(Math.abs(a - b) / 1000) + 1;
  }

  /** 0 is Sunday. */
  static getTodayWeek(): number {
    return new Date(now()).getDay();
  }

  /** The first week ends with the year's first Saturday; every Sunday starts the next. */
  static getWeekOfYear(date: Date): number {
    const year = date.getFullYear();
    const day = (Date.UTC(year, date.getMonth(), date.getDate()) - Date.UTC(year, 0, 1)) / DAY;
    return Math.floor((day + new Date(year, 0, 1).getDay()) / 7) + 1;
  }

  /** Whether a new week has begun since; a new year always begins one. */
  static isSecondWeek(since: number): boolean {
    const [today, then] = [new Date(now()), new Date(since)];
    return today.getFullYear() > then.getFullYear() || TimeUtil.getWeekOfYear(today) > TimeUtil.getWeekOfYear(then);
  }

  static sleep(milliseconds: number): Promise<void> {
    return new Promise(resolve => vell.timer.scheduleOnce(() => resolve(), milliseconds / 1000));
  }

  /** Milliseconds until midnight. */
  static getTomorrowRefreshTime(): number {
    const today = new Date(now());
    return new Date(today.getFullYear(), today.getMonth(), today.getDate() + 1).getTime() - now();
  }

  static getDaysToNextWeek(): number {
    return 7 - TimeUtil.getTodayWeek();
  }

  /** 01:02:05 */
  static getSecondTime(seconds: number): string {
    return `${two(Math.floor(seconds / 3600))}:${TimeUtil.getTwoSecondTime(seconds)}`;
  }

  /** 02:05, without the hours. */
  static getTwoSecondTime(seconds: number): string {
    return `${two(Math.floor((seconds % 3600) / 60))}:${two(seconds % 60)}`;
  }

  /** What is left of a wait, in the two largest units. */
  static countdown(milliseconds: number): string {
    const separator = isEnglish() ? TimeSeparator.English : TimeSeparator.Chinese;
    return TimeUtil.getSecondToFormat(milliseconds, true, separator);
  }

  /** A countdown: the short form names the two largest units, the long one all from the days on. */
  static getSecondToFormat(milliseconds: number, short: boolean, separator: TimeSeparator): string {
    const seconds = Math.floor(milliseconds / 1000);
    const parts = [
      Math.floor(seconds / 86400),
      Math.floor((seconds % 86400) / 3600),
      Math.floor((seconds % 3600) / 60),
      seconds % 60,
    ];
    const largest = parts.findIndex(part => part > 0);
    const allFour = !short && (largest === 0 || largest === 1);
    const first = allFour ? 0 : largest < 0 ? 3 : largest;
    const last = allFour ? 3 : first + 1;
    const texts = parts
      .slice(first, last + 1)
      .map((part, i) => (i === 0 ? part : two(part)) + UNITS[separator][first + i]);
    return texts.join('').replace(/:$/, '');
  }
}

const now = () => vell.timer.getClientTime();

const two = (number: number) => String(number).padStart(2, '0');

function midnight(time: number): number {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();
}
