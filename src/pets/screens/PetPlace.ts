import { PetRole } from '#battle/pet/PetRole';
import type { PetRoleAnim } from '#battle/pet/PetRoleAnim';
import { Const } from '#frame/types/Const';
import { Showcase } from '#frame/widgets/Showcase';
import { pet_tj_info } from '#tables/pet_tj_info';

/** A place for a pet on a screen. Whoever comes shows a trick, and then does as it likes. */
export class PetPlace extends Showcase {
  private figure: PetRoleAnim | null = null;

  showPet(kind: number): void {
    this.show(Const.Prefab_PetRole + pet_tj_info.row(kind).Pet_DH, PetRole, pet => {
      if (pet.anim === this.figure) return;
      this.figure = pet.anim;
      pet.enabled = false;
      pet.anim.setOrientation(true);
      this.doTrick();
    });
  }

  /** The movement of its battle skill. */
  doTrick(): void {
    const { figure } = this;
    figure?.playOnceAnim('attack2', () => figure.switchAnimState('idle'));
  }
}
