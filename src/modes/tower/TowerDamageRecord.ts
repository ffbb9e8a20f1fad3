/** What somebody did to the boss of the town tower. */
export class TowerDamageRecord {
  /** '' for a player without a name. */
  roleName = '';
  damage = 0;
}
