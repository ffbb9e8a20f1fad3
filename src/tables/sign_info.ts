import { Table } from './Table';

/** The reward of a check-in day: rows 1 to 7 for checking in, rows 8 to 14 on top of it. */
export interface SignInColumns {
  Day: number;
  /** 1 for checking in, 2 on top of it. */
  SignType: number;
  /** Up to three rewards: kind (0 for none), id and count. */
  Getprop_1: number;
  GetType_1: number;
  GetCount_1: number;
  Getprop_2: number;
  GetType_2: number;
  GetCount_2: number;
  Getprop_3: number;
  GetType_3: number;
  GetCount_3: number;
  /** On top of it: 1 for a video, 2 free. */
  AD: number;
}

export class sign_info extends Table<SignInColumns>('sign') {}
