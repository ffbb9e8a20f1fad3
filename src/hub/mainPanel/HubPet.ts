import { PetRole } from '#battle/pet/PetRole';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { Showcase } from '#frame/widgets/Showcase';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { FIRST_PET, PetDataManager } from '#pets/PetDataManager';
import { gk_level_info } from '#tables/gk_level_info';
import { lock_t_info } from '#tables/lock_t_info';
import { pet_tj_info } from '#tables/pet_tj_info';

/** Follows the hero: his pet, or, still grey, the one that he gets first, with what it waits for. */
export class HubPet extends GameComponent.links({
  petPos: Showcase,
  /** Stands beside a pet that the player has not got yet. */
  sign: Node,
  petUnLockDes: Label,
}) {
  override onLoad(): void {
    this.on(GameEvent.Event_AddPet, () => this.refresh());
    this.on(GameEvent.Event_TextChange, () => this.refresh());
  }

  override onEnable(): void {
    this.refresh();
  }

  refresh(): void {
    const { petList, goFightPetId } = PetDataManager.getInstance().Data;
    const hasPet = petList.length > 0;
    this.sign.active = !hasPet;
    this.petUnLockDes.text = hasPet ? '' : conditionOfFirst();
    const row = pet_tj_info.get(hasPet ? goFightPetId : FIRST_PET);
    this.petPos.show(row ? Const.Prefab_PetRole + row.Pet_DH : '', PetRole, pet => {
      pet.enabled = false;
      pet.anim.setOrientation(true);
      pet.anim.switchAnimState('walk');
      pet.node.grey = !hasPet;
    });
  }
}

function conditionOfFirst(): string {
  const rule = lock_t_info.getAll().find(row => row.FunctionType === FunctionType.Pet);
  const level = gk_level_info.get(rule?.Gk);
  if (!level) return LevelAdvanceNoticeDataManager.getInstance().getUnlockFunctionTip(FunctionType.Pet);
  return phrase(text('UIMainPanel_n_1'), text(level.Name), text('UIMainPanel_n_2'));
}
