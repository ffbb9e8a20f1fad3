import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { type GameItemData, isOfKind, type Pet } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fanfare } from '#frame/widgets/fanfare';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { GameItemManager } from '#items/GameItemManager';
import { qualityBadge } from '#items/icons';
import { showAwards } from '#items/showAwards';
import { ring } from '#items/widgets/unveil';
import { drawPets } from '#pets/hatching';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { PetEggType } from '#pets/PetEggType';
import { pet_tj_info } from '#tables/pet_tj_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { PetPlace } from './PetPlace';
import { petSkillWords } from './petSkillWords';

/** Seconds that an egg and a pet are seen at least: a finger that was still tapping doesn't send them away. */
const HELLO = 0.6;
/** So many eggs at most are hatched "again". */
const BATCH = 10;

/** An egg opens, and one new pet after the other introduces itself; at the end everything that was in the eggs is listed. */
export class UIPetDrawCard extends Component.links({
  firstInterface: Node,
  petEggOpen: Puppet,
  firstBtn: ButtonExt,

  secondInterface: Node,
  /** Lights behind the pet. */
  petEggOpen2: Puppet,
  rays: Sprite,
  petPos: PetPlace,
  petName: Label,
  temper: Label,
  qualityBg: Sprite,
  skillFrame: Sprite,
  skillIcon: Sprite,
  skillName: Label,
  skillDes: Label,
  /** Everything around; it answers as soon as the pet has said hello. */
  closeSecond: ButtonExt,

  /** With the last pet of a batch, or with the egg when nobody new is in it. */
  choices: Node,
  again: ButtonExt,
  /** What "again" takes. */
  againEgg: Sprite,
  againCount: Label,
  thirdlyBtn: ButtonExt,

  skipToggle: ToggleExt,
}) {
  private primary = PetEggType.Primary;
  /** All that was in the eggs, and the pets that have yet to be introduced. */
  private petList: GameItemData[] = [];
  private newPetList: Pet[] = [];
  private isHatched = false;
  /** What is heard from the egg. */
  private knocking: number | null = null;

  /** What happens when this closes, and what when the player has also seen the list. */
  private incident: (() => void) | null = null;
  private callback: (() => void) | null = null;

  // ---- what its opener says ----------------------------------------------------------------------------------------

  /** Hatches eggs; the pets are the player's at once, whenever he leaves. */
  SetData(kind: PetEggType, count: number): void {
    this.ShowHatching(kind, drawPets(kind, count));
  }

  /** Shows how pets hatch that the player has got already. */
  ShowHatching(kind: PetEggType, found: readonly GameItemData[]): void {
    this.isHatched = true;
    this.present(
      kind,
      found,
      found.filter(item => isOfKind(item, GameItemType.Pet)),
    );
  }

  /** Introduces new pets that came without an egg to hatch. */
  ShowPet(kind: PetEggType, pets: readonly Pet[], onClose: (() => void) | null = null): void {
    this.callback = onClose;
    this.isHatched = false;
    this.present(kind, pets, pets);
  }

  SetOnCloseCallback(callback: (() => void) | null): void {
    this.incident = callback;
  }

  // ---- what the player does ----------------------------------------------------------------------------------------

  override start(): void {
    this.firstBtn.onClick(() => this.SkipFirst());
    this.closeSecond.onClick(() => this.CloseSecond());
    this.again.onClick(() => this.Again());
    this.thirdlyBtn.onClick(() => this.ThirdlyBtn());
    this.skipToggle.addListener(isOn => this.SetIsSkipAnim(isOn));
  }

  SkipFirst(): void {
    this.OpenSecond();
  }

  CloseSecond(): void {
    this.OpenSecond();
  }

  ThirdlyBtn(): void {
    this.Hide();
  }

  SetIsSkipAnim(isSkipped: boolean): void {
    PetDataManager.getInstance().SetIsSkipAnim(isSkipped);
  }

  Again(): void {
    const count = this.eggsLeft;
    if (count === 0) {
      refuse('UIPetDrawCard_t_1');
      return;
    }
    PetEggDataManager.getInstance().UsePetEgg(this.primary, count);
    this.SetData(this.primary, count);
  }

  Hide(): void {
    const { incident } = this;
    this.incident = this.callback = null;
    vell.gui.remove(UIID.UIPetDrawCard);
    vell.message.dispatchEvent(GameEvent.Event_RefreshPetDebris);
    vell.message.dispatchEvent(GameEvent.Event_RefreshBagItem);
    incident?.();
  }

  // ---- the show ----------------------------------------------------------------------------------------------------

  private present(kind: PetEggType, found: readonly GameItemData[], newPets: readonly Pet[]): void {
    this.primary = kind;
    this.petList = [...found];
    this.newPetList = [...newPets];
    const { isSkipAnim } = PetDataManager.getInstance().Data;
    this.skipToggle.checked = isSkipAnim;
    this.secondInterface.active = false;
    if (isSkipAnim) this.OpenSecond();
    else this.OpenPetEgg();
  }

  private OpenPetEgg(): void {
    const { petEggOpen } = this;
    this.firstInterface.active = true;
    petEggOpen.onComplete = () => this.OpenSecond();
    petEggOpen.play(`egg${this.primary}`);
    this.knocking = vell.audio.playEffect(`${Const.Audios}egg`);
    this.holdOn();
  }

  /** The next new pet; after the last one the list. */
  private OpenSecond(): void {
    this.hush();
    this.firstInterface.active = this.secondInterface.active = false;
    const pet = this.newPetList.shift();
    if (pet) this.introduce(pet);
    else this.Openthirdly();
  }

  private introduce({ id, petInDetailData }: Pet): void {
    const kind = pet_tj_info.row(id);
    const special = petInDetailData.petSkillList[2];
    const { Skill_PZ, Icon, Name } = pet_tj_skill_info.row(special.skillId);
    vell.audio.playEffect(`${Const.Audios}new`);
    ring(kind.Type);
    fanfare(this.petEggOpen2);
    this.rays.node.tint = Number.parseInt(GameItemManager.instance.GetQualityColor(kind.Type).slice(1), 16);
    this.CreatePetModel(kind);
    this.petName.text = text(kind.Name);
    this.temper.text = text(kind.Des);
    this.qualityBg.picture = qualityBadge(kind.Type);
    this.skillFrame.picture = `${Const.Texture_Pet}cw_jnpz_${Skill_PZ}`;
    this.skillIcon.picture = Const.Texture_PetSkillIcon + Icon;
    this.skillName.text = text(Name);
    this.skillDes.text = petSkillWords(special);
    this.secondInterface.active = true;
    this.holdOn();
  }

  private CreatePetModel({ ID }: pet_tj_info): void {
    this.petPos.showPet(ID);
  }

  private hush(): void {
    if (this.knocking !== null) vell.audio.stopEffect(this.knocking);
    this.knocking = null;
  }

  private holdOn(): void {
    this.closeSecond.node.active = this.choices.active = false;
    this.unschedule(this.letGo);
    this.scheduleOnce(this.letGo, HELLO);
  }

  private readonly letGo = (): void => {
    this.closeSecond.node.active = true;
    this.choices.active = this.isHatched && this.newPetList.length === 0;
    this.thirdlyBtn.node.active = this.secondInterface.active;
    this.againEgg.picture = `${Const.Texture_Pet_PetEgg}cwd_icon_${this.primary}`;
    this.againCount.text = `x${this.eggsLeft}`;
    this.again.node.grey = this.eggsLeft === 0;
  };

  private Openthirdly(): void {
    showAwards(this.petList, this.callback ?? undefined);
    this.Hide();
  }

  private get eggsLeft(): number {
    return Math.min(PetEggDataManager.getInstance().GetPetEggCount(this.primary), BATCH);
  }
}
