import { Table } from './Table';

/** A gift code. The row key is the code, letter by letter. */
export interface GiftCodeColumns {
  /** Players who alone may use it, separated by commas; '' for everybody. */
  openid: string;
  /** First and last moment: year, month from 0, day, hour, minute, second, separated by commas; '' for always. */
  startTime: string;
  endTime: string;
  /** Up to three rewards: kind, id and count; kind 0 for none. */
  Award_1_1: number;
  Award_1_2: number;
  Award_1_3: number;
  Award_2_1: number;
  Award_2_2: number;
  Award_2_3: number;
  Award_3_1: number;
  Award_3_2: number;
  Award_3_3: number;
}

export class giftCode_info extends Table<GiftCodeColumns, number | string>('giftCode') {}
