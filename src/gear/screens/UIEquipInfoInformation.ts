import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import type { EquipSpiritData } from '#frame/types/EquipData';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment } from '#frame/types/GameItemData';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { flash } from '#frame/widgets/flash';
import { HintFinger, SHORT_PATIENCE } from '#frame/widgets/HintFinger';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { tierOfPiece } from '#gear/strengthening';
import { spiritValues } from '#gear/values';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { HeroPopup } from '#hero/screens/HeroPopup';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';
import { AttachQuick } from './AttachQuick';
import { EquipHead } from './EquipHead';
import { Equipinlay } from './Equipinlay';
import { EquipMessage } from './EquipMessage';
import { spiritName } from './statWords';

const STRENGTHENING = 0;
const SOCKETS = 1;
const SPIRITS = 2;

/** What can be made of a worn piece: it is strengthened, gets gems into its sockets, and spirits. */
export class UIEquipInfoInformation extends HeroPopup.links({
  head: EquipHead,
  toggleGroup: [ToggleExt] as const,
  equipMessage: EquipMessage,
  equipinlay: Equipinlay,
  attachQuick: AttachQuick,
  intensifyEffect: Puppet,

  /** Tells what a spirit with a skill does; a tap closes it. */
  closeSkill: ButtonExt,
  skillBg: Sprite,
  icon: Sprite,
  skillName: Label,
  skillDes: RichText,

  /** Counters: what is bought flies there. */
  gold: Node,
  attachQuickItem: Node,
  hint: HintFinger,
}) {
  protected readonly screen = UIID.UIEquipInfoInformation;
  private data!: Equipment;
  private selectIndex = STRENGTHENING;

  /** The opener says which piece. */
  ShowEquipInfo(item: Equipment): void {
    this.data = item;
    this.head.show(item);
    this.toggleGroup[SOCKETS].node.active = item.equipData.equipSlotList.length > 0;
    this.toggleGroup[SPIRITS].node.active = tierOfPiece(item).Enchant !== 0;
  }

  override onLoad(): void {
    const { Event_EquipChanage, Event_GoldChanage, Event_PropChange } = GameEvent;
    for (const event of [Event_EquipChanage, Event_GoldChanage, Event_PropChange]) this.on(event, () => this.refresh());
    this.toggleGroup.forEach((toggle, i) => toggle.initIndex(i, tab => this.onToggleClick(tab)));
  }

  override onEnable(): void {
    this.intensifyEffect.node.active = this.closeSkill.node.active = false;
    const first = this.toggleGroup[STRENGTHENING];
    if (first.checked) this.onToggleClick(STRENGTHENING);
    else first.checked = true;
    goOnHere(GuideType.UIRoleEquipDecomposeGuide);
    this.UpdateFingerGuide();
  }

  /** After a defeat: this would help. */
  UpdateFingerGuide(): void {
    const gear = RoleEquipDataManager.getInstance();
    if (GuideManager.isDoing || !gear.isFailWeakGuideDetail) return;
    gear.isFailWeakGuideDetail = false;
    this.hint.pointAt(this.equipMessage.change.node, SHORT_PATIENCE);
  }

  override start(): void {
    super.start();
    this.closeSkill.onClick(() => this.CloseSkill());
  }

  onToggleClick(index: number): void {
    this.selectIndex = index;
    [this.equipMessage, this.equipinlay, this.attachQuick].forEach((tab, i) => {
      tab.node.active = i === index;
    });
    this.refresh();
  }

  PlayIntensifyEffect(isStronger: boolean): void {
    vell.audio.playEffect(Const.Audios + (isStronger ? 'temper' : 'bend'));
    flash(this.intensifyEffect, isStronger ? 'shengli' : 'shibai');
  }

  UpdateCloseSkill(spirit: EquipSpiritData): void {
    const { Icon, Des } = equip_fl_cz_info.row(spirit.spiritId);
    const { effectValue1, effectValue2, effectValue3, effectValue4 } = spiritValues(spirit);
    const values = [effectValue1, effectValue2, effectValue3, effectValue4].map(
      value => `<color=#CC2929>${percent(value)}</color>`,
    );
    this.skillBg.picture = `${Const.Texture_RoleEquip_AttachQuick}zbfl_bg_${spirit.spiritquality + 1}`;
    this.icon.picture = Const.Texture_RoleEquip_AttachQuickIcon + Icon;
    this.skillName.text = spiritName(spirit);
    this.skillDes.text = FormatTool.FormatString(text(Des), ...values);
    this.closeSkill.node.active = true;
  }

  CloseSkill(): void {
    this.closeSkill.node.active = false;
  }

  buyStones(): void {
    const place = this.attachQuickItem.worldPosition;
    openScreen('UIAttachQuick', screen => screen.UpdateUI(place));
  }

  buyGold(): void {
    const place = this.gold.worldPosition;
    openScreen('UIGold', screen => screen.RefreshFlotageParam(place));
  }

  /** The piece may have been broken down on its card. */
  private refresh(): void {
    const { data, selectIndex } = this;
    if (!RoleEquipDataManager.getInstance().HasEquip(data)) {
      this.Hide();
      return;
    }
    this.head.show(data);
    if (selectIndex === STRENGTHENING) this.RefreshEquipMessage();
    if (selectIndex === SOCKETS) this.RefreshEquipinlay();
    if (selectIndex === SPIRITS) this.RefreshAttachQuick();
  }

  RefreshEquipMessage(): void {
    this.equipMessage.UpdateItem(this.data, this);
  }
  RefreshEquipinlay(): void {
    this.equipinlay.UpdateItem(this.data);
  }
  RefreshAttachQuick(): void {
    this.attachQuick.UpdateItem(this.data, this);
  }
}
