import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ScrollListItem } from '#frame/widgets/ScrollListItem';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import type { LevelParam } from '#modes/campaign/LevelParam';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { claimLevelReward } from '#modes/campaign/levelRewards';
import type { UILevelSelection } from './UILevelSelection';

/** Where the picture of what a level opens lies, by the kind of thing, and how large it is drawn. */
const BADGES: Record<number, readonly [folder: string, scale: number]> = {
  101: [Const.Texture_Main, 0.8],
  102: [Const.Texture_TreasureHunt_Collection, 1],
  103: [Const.Texture_GemCompound_GemIcon, 1],
  104: [Const.Texture_EquipMain, 1],
  105: [Const.Texture_EquipMain, 1],
};
const OTHER_BADGE = [Const.Texture_LevelSelection, 1] as const;

/** A level on the map: its name, what it opens, and the reward for the first victory. */
export class SelectionLevelItem extends ScrollListItem.links({
  bg: ButtonExt,
  chosen: Node,
  levelName: Label,
  place: Label,
  badge: Node,
  badgeIcon: Sprite,
  badgeText: Label,
  award: ButtonExt,
  /** Both say that the reward waits. */
  awardLight: Node,
  redPoint: Node,
  received: Node,
  locked: Node,
}) {
  level = 0;
  levelParam!: LevelParam;
  private map!: UILevelSelection;

  override start(): void {
    this.bg.onClick(() => this.OnBgClick());
    this.award.onClick(() => this.OnLevelClick());
  }

  override onItemRender(level: number, map: UILevelSelection): void {
    this.level = level;
    this.map = map;
    this.levelParam = LevelSelectionDataManager.getInstance().GetLevelInfoById(level);
    this.levelName.text = text(this.levelParam.Name);
    this.place.text = phrase(`${level}.`, text(this.levelParam.Map_n));
    this.showBadge();
    this.showReward();
    if (level === map.remembered) map.UpdateSelectedLevelDes(this);
    this.mark(map.selected);
  }

  /** Shows whether this is the level that the player would start. */
  mark(selected: number): void {
    this.chosen.active = this.level === selected;
  }

  private showBadge(): void {
    const { Lock, Lock_cs, Lock_icon } = this.levelParam;
    this.badge.active = Lock !== 0;
    if (Lock === 0) return;
    const [folder, scale] = BADGES[Lock] ?? OTHER_BADGE;
    this.badgeIcon.picture = folder + Lock_icon;
    this.badgeIcon.node.scale = scale;
    this.badgeText.text = text(Lock_cs);
  }

  private showReward(): void {
    const reached = GameDataManager.getInstance().Data.level;
    const isReceived = LevelSelectionDataManager.getInstance().IsLevelRewardReceived(this.level);
    this.awardLight.active = this.redPoint.active = this.level < reached && !isReceived;
    this.received.active = isReceived;
    this.locked.active = this.level > reached;
  }

  OnBgClick(): void {
    this.map.UpdateSelectedLevelDes(this);
  }

  OnLevelClick(): void {
    if (claimLevelReward(this.level)) this.showReward();
  }
}
