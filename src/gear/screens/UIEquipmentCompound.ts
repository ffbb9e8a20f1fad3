import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData, type Weapon } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { WeaponSynthesis } from '#gear/WeaponSynthesis';
import { HeroPopup } from '#hero/screens/HeroPopup';
import { held } from '#items/props';
import { costWords } from '#items/wallet/amountWords';
import { BagGrid } from './BagGrid';
import { EquipItem } from './EquipItem';

/** What an empty place asks for: any weapon, or one of this kind. */
const ANY = `${Const.Texture_Common_Icon}ty_icon_25`;
const KINDS: Partial<Record<WeaponType, string>> = {
  [WeaponType.sword]: 'wqhc_icon_8',
  [WeaponType.spear]: 'wqhc_icon_7',
  [WeaponType.axe]: 'wqhc_icon_4',
  [WeaponType.tailsman]: 'wqhc_icon_3',
  [WeaponType.bell]: 'wqhc_icon_5',
  [WeaponType.orb]: 'wqhc_icon_6',
};

/** The bag shows at least so many places. */
const PLACES = 25;

/** Auntie Iron's forge: a weapon becomes a quality better, and others are melted into it. */
export class UIEquipmentCompound extends HeroPopup.links({
  effect: Puppet,
  /** What lies on the anvil, and what comes of it. */
  addition: Node,
  materials: EquipItem,
  materials2: EquipItem,
  materials3: EquipItem,
  result: EquipItem,
  /** What the empty places ask for. */
  wanted: [Sprite] as const,
  stones: RichText,
  materialsNumber: Label,
  compound: ButtonExt,
  oneKeyCompound: ButtonExt,
  oneKeyCompoundRed: Node,
  bag: BagGrid,
}) {
  protected readonly screen = UIID.UIEquipmentCompound;
  private readonly anvil = new WeaponSynthesis();
  /** She has lifted her hammer: what lies on the anvil stays there until it falls. */
  private isStriking = false;

  override onEnable(): void {
    this.isStriking = false;
    this.anvil.clear();
    this.rest();
    this.bag.scrollTo(0);
    this.refresh();
  }

  override start(): void {
    super.start();
    this.effect.onEvent = () => this.strike();
    this.effect.onComplete = animation => {
      if (animation === 'animation2') this.rest();
    };
    this.compound.onClick(() => this.Compound());
    this.oneKeyCompound.onClick(() => this.OneKeyCompound());
  }

  override Hide(): void {
    vell.message.dispatchEvent(GameEvent.Event_WeaponChange);
    super.Hide();
  }

  Compound(): void {
    if (this.isStriking || !this.anvil.isReady()) return;
    this.isStriking = true;
    vell.audio.playEffect(`${Const.Audios}blacksmith`);
    this.effect.speed = 1;
    this.effect.play('animation2');
  }

  /** Her hammer falls. */
  private strike(): void {
    this.isStriking = false;
    this.anvil.make();
    this.refresh();
  }

  OneKeyCompound(): void {
    if (this.isStriking || !this.anvil.makeAll()) return;
    vell.audio.playEffect(`${Const.Audios}blacksmith`);
    this.refresh();
  }

  private rest(): void {
    this.effect.speed = 0.7;
    this.effect.play('animation6', { loop: true });
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  private refresh(): void {
    const { anvil } = this;
    this.showAnvil();
    const isPicked = (weapon: Weapon) => weapon === anvil.main || anvil.materials.includes(weapon);
    this.bag.show(RoleEquipDataManager.getInstance().SortRoleEquipment(false), PLACES, (cell: EquipItem, weapon) => {
      cell.UpdateUI(weapon);
      if (!weapon) return;
      cell.setShowInfoAction(() => this.pick(weapon));
      cell.SetShader(isPicked(weapon) || !anvil.fits(weapon));
      cell.SetTick(isPicked(weapon));
      cell.SetPutOn(weapon.weaponData.isPutOn);
      cell.SetRed(RoleEquipDataManager.getInstance().canRaise(weapon));
    });
    this.oneKeyCompoundRed.active = anvil.canMakeAll();
  }

  private pick(weapon: Weapon): void {
    if (!this.isStriking && this.anvil.pick(weapon)) this.refresh();
  }

  private showAnvil(): void {
    const { anvil } = this;
    const { main, materials } = anvil;
    this.materialsNumber.text = text(anvil.hint);
    this.compound.node.grey = !anvil.isComplete;
    this.addition.active = main !== null;
    if (!main) return;
    const better = RoleEquipDataManager.getInstance().GetTemporaryUpEquip(main);
    show(this.materials, main);
    show(this.materials2, materials[0]);
    this.showSecondMaterial(materials[1]);
    show(this.result, better);
    const isAnyKind = main.quality <= RoleEquipDataManager.getInstance().syntheticQuality;
    const kind = Const.Texture_EquipmentCompound + KINDS[main.weaponData.WeaponType];
    this.wanted.forEach((place, i) => {
      place.node.active = !materials[i] && !(i === 1 && anvil.isStarred);
      place.picture = isAnyKind ? ANY : kind;
    });
  }

  /** Starred weapons take orbs of fusing in place of a second weapon. */
  private showSecondMaterial(material: Weapon | null): void {
    const { anvil, materials3, stones } = this;
    stones.node.active = anvil.isStarred;
    if (!anvil.isStarred) {
      show(materials3, material);
      return;
    }
    const owned = held(PropId.FusionOrb);
    materials3.UpdateUI(GameItemData.of(GameItemType.Prop, PropId.FusionOrb, owned));
    materials3.count!.node.active = false;
    stones.text = costWords(owned, anvil.stones, 'dark');
  }
}

/** What lies on the anvil can only be looked at. */
function show(cell: EquipItem, weapon: Weapon | null): void {
  cell.UpdateUI(weapon);
  cell.setShowInfoAction(() => {});
}
