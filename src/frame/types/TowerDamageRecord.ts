/** What somebody did to the boss of the town tower. */
export class TowerDamageRecord {
  roleName = '';
  damage = 0;
}
