import { EnemyRoleAnim } from '#battle/enemies/EnemyRoleAnim';
import { enterBattle } from '#battle/enterBattle';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameItemData } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { FloatExtension } from '#frame/util/FloatExtension';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { Showcase } from '#frame/widgets/Showcase';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { Merchant } from '#hub/screens/Merchant';
import { BuyIconType } from '#items/flights/FlotageParam';
import { flightTo } from '#items/flightTo';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { held } from '#items/props';
import { reveal } from '#items/reveal';
import { numberedReward } from '#items/rewards';
import { AwardItem } from '#items/widgets/AwardItem';
import {
  currentStage,
  hasTokens,
  isRelicCleared,
  openRelicChest,
  previousStage,
  SWEEP_PRICE,
  spendToken,
  sweep,
  tokensForVideo,
  tokenVideosLeft,
} from '#modes/abyss/abyss';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import type { ChasmParam } from '#modes/abyss/ChasmParam';
import { layerCount } from '#modes/abyss/stages';
import { leaveForCamp } from '#modes/camp/leaveForCamp';
import { Token } from './Token';

/** What the boss says in the table `dialogue`: while he waits, and when he is challenged. */
const WAITING = 1;
const CHALLENGED = 2;
/** Seconds of his way along the ledge, and how far to each side it leads. */
const STROLL = 4;
const LEDGE = 150;
/** Seconds that he takes to say what he thinks of the challenge. */
const BOAST = 3;
/** Seconds from the tap until the lid of the relic's chest is up. */
const LID = 0.8;

const CAMP = [UIID.UIMain, UIID.UICampsite];

/** The abyss: the layer that the player has come to, who waits there, and what he guards. */
export class UIChasm extends GameComponent.links({
  token: Token,
  tier: Label,
  fighting: Label,
  scheduleBar: ProgressBar,
  sliderLabel: Label,
  /** What the chest of the relic holds. */
  awardItem: AwardItem,

  /** Seen until the relic is cleared: the boss on his ledge, and what the layer gives. */
  battleTier: [Node] as const,
  walker: Node,
  boss: Showcase,
  speech: Merchant,
  awardGroup: Node,
  challenge: ButtonExt,
  challengeRed: Node,

  /** Seen then: the chest. */
  relicChest: [Node] as const,
  bigBoxAnim: Puppet,
  bigBoxEffect: Puppet,
  openBox: ButtonExt,
  /** The chest itself does as well. */
  chest: ButtonExt,

  previousLevel: ButtonExt,
  previousLevelRed: Node,
  sweep: ButtonExt,
  sweepRed: Node,
  ad: ButtonExt,
  residueCount: Label,
  close: ButtonExt,

  /** The boss steps up to the player; nothing can be touched meanwhile. */
  shade: Node,
  challenger: Showcase,
  boast: Merchant,
}) {
  private isOpenBox = false;

  override start(): void {
    this.challenge.onClick(() => this.OnChallenge());
    this.previousLevel.onClick(() => this.OnPreviousLevel());
    this.sweep.onClick(() => this.OnSweep());
    this.ad.onClick(() => this.OnAd());
    for (const button of [this.openBox, this.chest]) button.onClick(() => this.OnOpenBox());
    this.close.onClick(() => this.Hide());
  }

  override onEnable(): void {
    vell.audio.playMusicLoop(`${Const.AudiosBG}bbz`);
    this.shade.active = false;
    this.UpdateUI();
    goOnHere(GuideType.TreasureHuntGuide);
    // A link may have led here from the tower.
    for (const screen of [...CAMP, UIID.UITownTowerMain]) vell.gui.remove(screen);
  }

  override onDisable(): void {
    this.unschedule(this.descend);
  }

  Hide(): void {
    leaveForCamp(UIID.UIChasm);
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  UpdateUI(): void {
    const stage = currentStage();
    const isCleared = isRelicCleared();
    this.tier.text = phrase(text(stage.Name), text(stage.Name_2));
    this.fighting.text = phrase(text('UIChasm_1'), FloatExtension.ToFiveNum(10_000 * stage.Fight, 1));
    for (const node of this.battleTier) node.active = !isCleared;
    for (const node of this.relicChest) node.active = isCleared;
    if (isCleared) this.showChest();
    else this.showStage(stage);
    this.showProgress(stage);
    this.showTokens();
  }

  private showStage(stage: ChasmParam): void {
    this.boss.show(Const.Prefab_EnemyAnim + stage.Boss, EnemyRoleAnim, figure => figure.switchAnimState('walk'));
    this.stroll();
    this.speech.updateRoleAndType(WAITING, stage.Boss);
    const rewards = [numberedReward(stage, 1), numberedReward(stage, 2), numberedReward(stage, 3)];
    fillRows(
      this.awardGroup,
      stage.Levelprop_1 ? [chestOf(stage), ...rewards] : rewards,
      `${Const.Prefab_UI_Common}AwardItem`,
      (slot, item) => slot.getComponent(AwardItem)!.SetData(item),
    );
  }

  /** Up and down the ledge; his words go along. */
  private stroll(): void {
    const { walker, boss } = this;
    const turn = (side: 1 | -1) => () => {
      boss.node.scaleX = -side;
    };
    Engine.running.tweens.stop(walker);
    walker.x = -LEDGE;
    tween(walker).call(turn(1)).to(STROLL, { x: LEDGE }).call(turn(-1)).to(STROLL, { x: -LEDGE }).repeat().start();
  }

  private showChest(): void {
    if (this.isOpenBox) return;
    this.bigBoxAnim.play('d_1', { loop: true });
    this.bigBoxEffect.node.active = false;
  }

  private showProgress({ Name_1 }: ChasmParam): void {
    const done = ChasmDataManager.getInstance().Data.currentSubLevel - 1;
    const layers = layerCount();
    this.scheduleBar.value = done / layers;
    this.sliderLabel.text = `${done}/${layers}`;
    this.awardItem.SetData(chestOf(ChasmDataManager.getInstance().GetAbyssInfo(Name_1, layers)));
    this.previousLevel.node.active = this.sweep.node.active = done > 0;
  }

  private showTokens(): void {
    const tokens = held(PropId.AbyssToken);
    this.challengeRed.active = this.previousLevelRed.active = tokens >= 1;
    this.sweepRed.active = tokens >= SWEEP_PRICE;
    this.residueCount.text = `${tokenVideosLeft()}/${ChasmDataManager.getInstance().maxAdChallengeCount}`;
  }

  // ---- battles -----------------------------------------------------------------------------------------------------

  private readonly offerTokens = (): void => this.token.OnOpenBuyGold();

  /** The boss has something to say first. The token is taken when the way down is free. */
  OnChallenge(): void {
    if (this.shade.active || isRelicCleared() || !hasTokens(1, this.offerTokens)) return;
    const { Boss } = currentStage();
    this.shade.active = true;
    this.challenger.show(Const.Prefab_EnemyAnim + Boss, EnemyRoleAnim, figure => figure.switchAnimState('idle'));
    this.boast.updateRoleAndType(CHALLENGED, Boss);
    this.speech.stopAnimation();
    this.scheduleOnce(this.descend, BOAST);
  }

  private readonly descend = (): void => {
    if (this.isFree && spendToken(true)) this.startBattle(currentStage());
    else this.shade.active = false;
  };

  OnPreviousLevel(): void {
    const stage = this.isFree && hasTokens(1, this.offerTokens) && previousStage();
    if (stage && spendToken(false)) this.startBattle(stage);
  }

  /** Doors that are moving already lead somewhere else. */
  private get isFree(): boolean {
    return !vell.gui.has(UIID.UISwitch);
  }

  private startBattle(stage: ChasmParam): void {
    enterBattle([...CAMP, UIID.UIChasm], (driver, ready, failed) => driver.startSecretGame(stage, ready, failed));
  }

  // ---- gains without a battle --------------------------------------------------------------------------------------

  OnSweep(): void {
    if (!isBeingRewarded() && sweep(this.offerTokens)) this.UpdateUI();
  }

  OnAd(): void {
    const flight = flightTo(this.token.node.worldPosition, BuyIconType.TreasureHunting);
    tokensForVideo('abyss', flight, () => this.showTokens());
  }

  OnOpenBox(): void {
    if (this.isOpenBox || isBeingRewarded()) return;
    this.isOpenBox = true;
    vell.audio.playEffect(`${Const.Audios}box`);
    this.bigBoxAnim.play('d_3');
    this.bigBoxEffect.node.active = true;
    this.bigBoxEffect.play('d_2');
    reveal(LID, () => {
      this.isOpenBox = false;
      openRelicChest();
      this.UpdateUI();
    });
  }
}

const chestOf = ({ Levelprop_1, LevelType_1, LevelCount_1 }: ChasmParam) =>
  GameItemData.of(Levelprop_1, LevelType_1, LevelCount_1);
