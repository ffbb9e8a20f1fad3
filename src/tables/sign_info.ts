import type { Reward } from './Reward';
import { Table } from './Table';

/** The rewards of a check-in day, up to three: rows 1 to 7 for checking in, rows 8 to 14 on top of it. */
export interface SignInColumns extends Reward<1>, Reward<2>, Reward<3> {
  Day: number;
  /** 1 for checking in, 2 on top of it. */
  SignType: number;
  /** On top of it: 1 for a video, 2 free. */
  AD: number;
}

export class sign_info extends Table<SignInColumns>('sign') {}
