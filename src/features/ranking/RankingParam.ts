/** One build on the leaderboard: whose weapons, spells and talents it shows, and how popular it is. */
export class RankingParam {
  rank = 0;
  weaponParamId = 0;
  propParamId = 0;
  talentParamId = 0;
  heatCount = 0;
}
