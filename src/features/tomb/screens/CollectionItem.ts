import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { findTreasure } from '#features/tomb/treasures';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { openScreen } from '#frame/screens/openScreen';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GuideManager } from '#guides/GuideManager';
import { awaken } from '#items/widgets/unveil';
import type { treasure_info } from '#tables/treasure_info';
import type { CollectionPage } from './CollectionPage';
import { specialWords } from './treasureWords';

/** A treasure on its card: out of reach, found, or awake. A tap wakes it, and later leads to its details. */
export class CollectionItem extends Component.links({
  bgBtn: ButtonExt,
  ground: Node,
  /** Shines behind what is awake. */
  openEffect: Node,
  collectionName: Label,
  icon: Sprite,
  addition: Label,
  levelBg: Node,
  level: Label,
  unlockable: Node,
  lock: Node,
  lockDes: Label,
  red: Node,
}) {
  treasure!: treasure_info;
  private page!: CollectionPage;

  override start(): void {
    this.bgBtn.onClick(() => this.OnClick());
  }

  UpdateItem(treasure: treasure_info, page: CollectionPage): void {
    this.treasure = treasure;
    this.page = page;
    const treasures = CollectionDataManager.getInstance();
    const info = treasures.GetCollectionInfo(treasure.ID);
    const isReached = treasures.IsUnlock(treasure.ID);
    const isAwake = isReached && info.isActive;
    this.collectionName.text = text(treasure.Name);
    this.icon.picture = Const.Texture_TreasureHunt_Collection + treasure.icon;
    this.addition.text = specialWords(treasure, treasures.GetCollectionAddition(info));
    this.level.text = `Lv${info.collectionLevel}`;
    this.lockDes.text = phrase(text('CollectionItem_n_1'), treasure.LV_js, text('CollectionItem_n_2'));
    this.icon.node.grey = this.ground.grey = !isAwake;
    this.openEffect.active = this.levelBg.active = isAwake;
    // One hand is enough: while a guide runs it is the one that points.
    this.unlockable.active = isReached && !info.isActive && !GuideManager.isDoing;
    this.lock.active = !isReached;
    this.addition.node.active = isReached;
    this.red.active = treasures.CanTreasureUpgrade(treasure.ID);
  }

  OnClick(): void {
    const { ID } = this.treasure;
    if (CollectionDataManager.getInstance().IsUnlockCollection(ID)) {
      openScreen('UICollectionPopup', screen => screen.UpdateItem(ID));
    } else if (findTreasure(ID)) {
      this.page.UpdateItem();
      awaken(this.node, this.page.burst);
    }
  }
}
