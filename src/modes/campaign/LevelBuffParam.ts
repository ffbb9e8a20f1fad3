/** A buff won on the level map, and for how many battles it still lasts. */
export class LevelBuffParam {
  buffId = 0;
  buffType = 0;
  buffRounds = 0;
}
