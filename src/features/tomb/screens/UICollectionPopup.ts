import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { CollectionDataManager, MAGIC_STONES, SPECIAL } from '#features/tomb/CollectionDataManager';
import type { CollectionInfo } from '#features/tomb/CollectionInfo';
import { claimLevels, feedTreasure, levelsToClaim } from '#features/tomb/treasures';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { held } from '#items/props';
import { AwardItem } from '#items/widgets/AwardItem';
import { awaken } from '#items/widgets/unveil';
import { treasure_info } from '#tables/treasure_info';
import { CollectionAward } from './CollectionAward';
import { CollectionAwardItem } from './CollectionAwardItem';
import { commonWords, specialWords } from './treasureWords';

const STONES = Object.keys(MAGIC_STONES).map(Number);
/** Seconds in which the bar follows. */
const GROW = 0.5;

const treasures = () => CollectionDataManager.getInstance();

/** A treasure of the tomb: the player feeds it magic stones, and takes the diamonds of its levels. */
export class UICollectionPopup extends GameComponent.links({
  close: ButtonExt,
  bgBtn: ButtonExt,
  collectionName: Label,
  iconEffect: Sprite,
  collectionAwardList: [CollectionAward] as const,
  level: Label,
  scheduleBar: ProgressBar,
  scheduleLabel: Label,
  /** What the next level gives. */
  awardItem: AwardItem,
  /** For attack, defence and hit points. */
  stats: [Label] as const,
  effect: Label,
  /** Lights up when the effect of the treasure grows. */
  burst: Puppet,
  hint: Label,
  propGroup: [CollectionAwardItem] as const,
  giveGift: ButtonExt,
  red: Node,
  toggle: ToggleExt,
}) {
  private id = 1;
  private stone = STONES[0];

  override onEnable(): void {
    goOnHere(GuideType.TreasureCollectionGuide);
  }

  override start(): void {
    for (const button of [this.close, this.bgBtn]) button.onClick(() => this.Hide());
    this.giveGift.onClick(() => this.OnClickGiveGift());
    this.toggle.addListener(isOn => this.OnClickToggle(isOn));
    for (const { awardBtn } of this.collectionAwardList) awardBtn.onClick(() => this.GetAward());
  }

  UpdateItem(id: number): void {
    this.id = id;
    this.stone = STONES[0];
    this.toggle.checked = treasures().Data.isOneKeyGiveGift;
    this.RefreshUI();
    this.RefreshAward();
    this.scheduleBar.value = this.progress;
  }

  Hide(): void {
    vell.gui.remove(UIID.UICollectionPopup);
  }

  OnClickGiveGift(): void {
    if (isBeingRewarded()) return;
    const result = feedTreasure(this.id, this.stone);
    if (result === 'refused') return;
    vell.audio.playEffect(Const.Audios + (result === 'risen' ? 'level' : 'socket'));
    const effect = this.effect.text;
    this.RefreshUI();
    if (this.effect.text !== effect) awaken(this.effect.node, this.burst);
    tween(this.scheduleBar as ProgressBar)
      .to(GROW, { value: this.progress }, { easing: 'quadOut' })
      .real()
      .start();
    if (result === 'risen') this.showNewAward();
  }

  GetAward(): void {
    if (!isBeingRewarded() && claimLevels(this.id)) this.RefreshAward();
  }

  OnClickToggle(isOn: boolean): void {
    treasures().SetOneKeyGiveGift(isOn);
  }

  OnClickPropItem(slot: CollectionAwardItem): void {
    this.stone = slot.info!.id;
    this.showStones();
  }

  RefreshUI(): void {
    const row = treasure_info.row(this.id);
    const info = treasures().GetCollectionInfo(this.id);
    const addition = treasures().GetCollectionAddition(info);
    this.collectionName.text = text(row.Name);
    this.iconEffect.picture = Const.Texture_TreasureHunt_Collection + row.icon;
    this.level.text = `Lv${info.collectionLevel}`;
    this.scheduleLabel.text = `${info.collectionExp}/${treasures().GetCollectionLevelExp(info)}`;
    this.awardItem.SetData(GameItemData.of(GameItemType.Diamond, 0, row.LV_z));
    commonWords(addition).forEach((words, i) => {
      this.stats[i].text = words;
    });
    this.effect.text = specialWords(row, addition);
    this.hint.text = addition[SPECIAL[row.EffectType]] >= row.MAX ? text('UICollectionPopup_n_1') : nextRise(row, info);
    this.red.active = treasures().CanTreasureUpgrade(this.id);
    this.showStones();
  }

  private showStones(): void {
    this.propGroup.forEach((slot, i) => {
      const stone = STONES[i];
      slot.SetData(GameItemData.of(GameItemType.Prop, stone, held(stone)));
      slot.SetSelect(stone === this.stone);
      slot.setShowInfoAction(() => this.OnClickPropItem(slot));
    });
  }

  RefreshAward(): void {
    const waiting = levelsToClaim(this.id).length;
    this.collectionAwardList.forEach((bubble, i) => {
      bubble.node.active = i < waiting;
      bubble.rest();
    });
  }

  /** The diamonds of the level that was just gained. */
  private showNewAward(): void {
    const bubble = this.collectionAwardList[levelsToClaim(this.id).length - 1];
    bubble?.riseFrom(this.awardItem.node.worldPosition, () => goOnHere(GuideType.TreasureCollectionGuide));
  }

  private get progress(): number {
    const info = treasures().GetCollectionInfo(this.id);
    return info.collectionExp / treasures().GetCollectionLevelExp(info);
  }
}

/** At which level the special stat rises again. */
const nextRise = ({ LV }: treasure_info, { collectionLevel }: CollectionInfo): string =>
  phrase(text('UICollectionPopup_n_2'), (Math.floor(collectionLevel / LV) + 1) * LV, text('UICollectionPopup_n_3'));
