import { EnemyRoleAnim } from '#battle/enemies/EnemyRoleAnim';

/** Moves a pet's figure, as a demon's is moved; only its movements have other names. */
export class PetRoleAnim extends EnemyRoleAnim {
  override idleAnim = '1_idle_f';
  override walkAnim = '2_walk_f';
  override attackAnim = '6_attack1_f';
  override skillAnim = '7_attack2_f';
}
