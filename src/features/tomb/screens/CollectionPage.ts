import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { GameComponent } from '#frame/GameComponent';
import { tell } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { treasure_info } from '#tables/treasure_info';
import { CollectionItem } from './CollectionItem';
import { commonWords } from './treasureWords';

/** The treasures of the tomb, and what they are good for together. */
export class CollectionPage extends GameComponent.links({
  collectionGroup: [CollectionItem] as const,
  /** For attack, defence and hit points. */
  totals: [Label] as const,
  comingSoon: ButtonExt,
  /** Lights up where a treasure wakes. */
  burst: Puppet,
}) {
  override onLoad(): void {
    // A treasure was fed, or there is something to feed it with.
    for (const event of [GameEvent.Event_RoleInfoChanage, GameEvent.Event_PropChange]) {
      this.on(event, () => this.UpdateItem());
    }
  }

  override onEnable(): void {
    this.UpdateItem();
  }

  override start(): void {
    this.comingSoon.onClick(() => tell('CollectionPage_n_1'));
  }

  UpdateItem(): void {
    const treasures = treasure_info.getAll();
    this.collectionGroup.forEach((card, i) => {
      card.node.active = i < treasures.length;
      if (treasures[i]) card.UpdateItem(treasures[i], this);
    });
    const words = commonWords(CollectionDataManager.getInstance().GetTotalCollectionAddition());
    this.totals.forEach((total, i) => {
      total.text = words[i];
    });
  }
}
