/** A gift code: who may redeem it and when, and up to three rewards, each as kind, id and count. */
export class GiftCodeInfo {
  ID = '';
  /** Comma-separated players; empty for everybody. */
  openid = '';
  startTime = '';
  endTime = '';
  Award_1_1 = 0;
  Award_1_2 = 0;
  Award_1_3 = 0;
  Award_2_1 = 0;
  Award_2_2 = 0;
  Award_2_3 = 0;
  Award_3_1 = 0;
  Award_3_2 = 0;
  Award_3_3 = 0;
}
