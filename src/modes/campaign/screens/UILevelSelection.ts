import { enterBattle } from '#battle/enterBattle';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Label } from '#engine/visuals/Label';
import { payForBattle } from '#features/stamina/stamina';
import { GameComponent } from '#frame/GameComponent';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { FormatTool } from '#frame/util/FormatTool';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { SCROLL_VERTICAL, ScrollList } from '#frame/widgets/ScrollList';
import { Showcase } from '#frame/widgets/Showcase';
import { wayAlong } from '#frame/widgets/wayAlong';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { backToMainPanel, closeHub, HUB } from '#hub/hubBelow';
import { GameBg } from '#hub/scenery/GameBg';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import type { LevelParam } from '#modes/campaign/LevelParam';
import { bountyChests, grandPrize, LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { announceBuff, buffOnSeat } from '#modes/campaign/levelBuffs';
import { claimGrandPrize } from '#modes/campaign/levelRewards';
import { AwardBoxItem } from './AwardBoxItem';
import { BountyChest } from './BountyChest';
import { LevelPropItem } from './LevelPropItem';
import { SelectionLevelItem } from './SelectionLevelItem';

/** Guides that lead the player over this map. */
const GUIDES = [GuideType.UIPropPopup_1, GuideType.UIRoleEquipGuide, GuideType.UIRoleEquipDecomposeGuide];

/** The map of the campaign: the player chooses a level, takes a help along and sets out; beaten demons fill his chests here. */
export class UILevelSelection extends GameComponent.links({
  scroll: ScrollList,
  des: Label,
  customsPassAnim: Showcase,
  /** One for each seat. */
  LevelPropGroup: [LevelPropItem] as const,
  scheduleBar: ProgressBar,
  awardGroup: [AwardBoxItem] as const,
  removalAward: BountyChest,
  removalCount: Label,
  beginAdventure: ButtonExt,
  pass: ButtonExt,
  close: ButtonExt,
}) {
  /** The level that would be started; 0 before any was chosen. */
  selected = 0;

  override start(): void {
    this.beginAdventure.onClick(() => this.OnBeginAdventure());
    this.pass.onClick(() => this.OnPass());
    this.close.onClick(() => this.Hide());
    this.removalAward.btn.onClick(() => this.OnRemovalAward());
  }

  override onEnable(): void {
    this.RefreshBuffUnlock();
    // The list knows in the next step how much room it has.
    this.scheduleOnce(this.UpdateScroll);
    this.UpdateBountyAward();
    this.UpdateLevelProp();
    goOnHere(...GUIDES);
    closeHub();
  }

  /** Shows what the levels ahead open. */
  OnPass(): void {
    vell.gui.open(UIID.UILevelAdvanceNotice);
  }

  Hide(): void {
    backToMainPanel(UIID.UILevelSelection);
  }

  // ---- levels ------------------------------------------------------------------------------------------------------

  /** The level that was started last, until the campaign goes on; then the next one. */
  get remembered(): number {
    return LevelSelectionDataManager.getInstance().Data.lastSelectedLevelId || GameDataManager.getInstance().Data.level;
  }

  private readonly UpdateScroll = (): void => {
    const levels = Array.from({ length: LevelSelectionDataManager.getInstance().GetMaxLevel() }, (_, i) => i + 1);
    this.scroll.setDataList(levels, SCROLL_VERTICAL, [20, 20, 10], this);
    this.scroll.scroll2Index(this.remembered - 1);
  };

  UpdateSelectedLevelDes({ level, levelParam }: SelectionLevelItem): void {
    this.selected = level;
    for (const row of this.scroll.content.getComponentsInChildren(SelectionLevelItem)) row.mark(level);
    const { Lock_js, Lock_cs, Lock_ys } = levelParam;
    const prospect = Lock_js ? `<color=${Lock_ys}>${text(Lock_cs)}</color>` : text(Lock_cs);
    this.des.text = FormatTool.FormatString(text(Lock_js || 'UILevelSelection_r_1'), prospect);
    this.customsPassAnim.show(battlefield(levelParam), GameBg, land => land.move());
  }

  OnBeginAdventure(): void {
    const { selected } = this;
    if (selected === 0) refuse('UILevelSelection_t_1');
    else if (selected > GameDataManager.getInstance().Data.level) refuse('UILevelSelection_t_2');
    // A battle is paid once, however fast the player taps.
    else if (!vell.gui.has(UIID.UISwitch) && payForBattle()) this.setOut(selected);
  }

  private setOut(level: number): void {
    const map = LevelSelectionDataManager.getInstance();
    const plan = map.GetLevelInfoById(level);
    enterBattle([...HUB, UIID.UILevelSelection], (driver, ready, failed) => {
      map.SetLastSelectedLevelId(level);
      driver.startGame(plan, ready, failed);
    });
  }

  // ---- chests for beaten demons ------------------------------------------------------------------------------------

  UpdateBountyAward(): void {
    const rows = bountyChests();
    this.awardGroup.forEach((item, i) => {
      item.node.active = i < rows.length;
      if (rows[i]) item.UpdateItem(rows[i], this);
    });
    const { Data } = LevelSelectionDataManager.getInstance();
    this.scheduleBar.value = wayAlong([0, ...rows.map(({ Monster }) => Monster)], Data.killedEnemyCount);
    const prize = grandPrize();
    this.removalCount.text = `${Data.bigPrizeKilledEnemyCount}/${prize.Monster}`;
    const isFull = Data.bigPrizeKilledEnemyCount >= prize.Monster;
    this.removalAward.show(prize, isFull, Data.isBifPrizeAwardReceived);
  }

  OnRemovalAward(): void {
    if (claimGrandPrize(grandPrize())) this.UpdateBountyAward();
  }

  // ---- helps for the next battles ----------------------------------------------------------------------------------

  UpdateLevelProp(): void {
    this.LevelPropGroup.forEach((card, i) => {
      const buff = buffOnSeat(i + 1);
      card.node.active = buff !== null;
      if (buff) card.UpdateItem(buff, this);
    });
  }

  /** Tells of the next kind of help that has opened; the announcement asks again when it closes. */
  RefreshBuffUnlock(): void {
    announceBuff();
  }
}

/** The landscape of the region in which a level is fought; for `animation_2` that is the second one. */
const battlefield = ({ Map_d }: LevelParam) => Const.Prefab_BG + Map_d.replace('animation', 'MainBg');
