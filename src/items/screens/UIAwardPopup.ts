import { Component } from '#engine/Component';
import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { reachScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fanfare } from '#frame/widgets/fanfare';
import { fillRows } from '#frame/widgets/fillRows';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { lookOf } from '#items/itemLooks';
import { AwardItem } from '#items/widgets/AwardItem';
import { unveil } from '#items/widgets/unveil';

/** Up to so many rewards stand in one row, in the middle; more fill rows from the left. */
const CENTRED = 5;
/** Slots in a row, the size of a row, and how many rows are seen without scrolling. */
const COLUMNS = 4;
const ROW = { width: 600, height: 142 };
const ROWS = 4;
/** Five have room in a row when everything in it is so much smaller. */
const FIVE = 0.81;
/** Height of the board beyond its rows. */
const BOARD = 124;
/** Room for a name. */
const NAME = 34;

/** Seconds until the rewards appear. */
const FANFARE = 0.3;

/** Guides that go on when the player has seen his reward. */
const WAITING = [
  GuideType.UIRoleEquipDecomposeGuide,
  GuideType.OnlineBoxGuide,
  GuideType.StoreGuide,
  GuideType.SignInGuide,
  GuideType.TaskGuide,
  GuideType.TaoistMagicBoxGuide,
  GuideType.TreasureCollectionGuide,
];

/** Shows what the player has got. A tap anywhere closes it; then something may fly to where the reward lives now. */
export class UIAwardPopup extends Component.links({
  board: Node,
  list: ScrollView,
  awardGroup: Layout,
  /** What a single reward is called; several have no room for names. */
  goodsName: Label,
  bgBtn: [ButtonExt] as const,
  anim: Puppet,
}) {
  private clickAction: (() => void) | null = null;
  private flotageParam: FlotageParam | null = null;

  // ---- the opener says in this order what is to happen -------------------------------------------------------------

  initSingle(item: GameItemData): void {
    this.init([item]);
  }

  init(items: readonly GameItemData[]): void {
    vell.audio.playEffect(`${Const.Audios}gxhd`);
    fanfare(this.anim);
    this.goodsName.text = (items.length === 1 && lookOf(items[0])?.name) || '';
    this.makeRoom(items.length);
    const awards: AwardItem[] = [];
    fillRows(this.awardGroup.node, items, `${Const.Prefab_UI_Common}AwardItem`, (slot, item) => {
      const award = slot.getComponent(AwardItem)!;
      award.SetData(item);
      award.setWearableActive(false);
      awards.push(award);
    });
    unveil(awards, FANFARE);
  }

  /** What happens once when it closes. */
  setClickAction(action: (() => void) | null): void {
    this.clickAction = action;
  }

  /** What flies when it closes. */
  StartFloatAnimation(flight: FlotageParam | null): void {
    this.flotageParam = flight;
  }

  // ------------------------------------------------------------------------------------------------------------------

  override start(): void {
    for (const button of this.bgBtn) button.onClick(() => this.Hide());
  }

  override onEnable(): void {
    goOnHere(GuideType.OnlineBoxGuide);
  }

  Hide(): void {
    const { clickAction } = this;
    this.clickAction = null;
    clickAction?.();
    this.fly();
    goOnHere(...WAITING);
    vell.gui.remove(UIID.UIAwardPopup);
  }

  private fly(): void {
    const flight = this.flotageParam;
    this.flotageParam = null;
    if (!flight?.pos) return;
    const { itemPos, index, pos, name, gameItem } = flight;
    const start = itemPos ?? this.awardGroup.node.children[index]?.worldPosition ?? { x: 0, y: 0 };
    reachScreen('UIFairyPanel', panel => panel.showSkillItem(start, pos, name, gameItem));
  }

  private makeRoom(count: number): void {
    const { board, list, awardGroup, goodsName } = this;
    const rows = count > CENTRED ? Math.ceil(count / COLUMNS) : 1;
    const scale = count === CENTRED ? FIVE : 1;
    list.node.scale = scale;
    list.node.width = awardGroup.node.width = ROW.width / scale;
    list.node.height = Math.min(rows, ROWS) * ROW.height;
    board.height = list.node.height * scale + BOARD + (goodsName.text ? NAME : 0);
    list.scrollTo(0);
    awardGroup.justify = count > CENTRED ? 'start' : 'center';
  }
}
