import { Component } from '#engine/Component';
import { Layout } from '#engine/controls/Layout';
import { Node } from '#engine/Node';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { fillRows } from '#frame/widgets/fillRows';
import { AwardItem } from '#items/widgets/AwardItem';

/** Up to so many stand side by side in the middle; more fill rows from the left. */
const CENTRED = 5;
/** Free space around them. */
const [SIDE, EDGE] = [14, 10];

/** What a battle has brought, item by item; the experience comes last. */
export class Loot extends Component.links({ awardGroup: Layout, empty: Node }) {
  /** Answers its slots. `tap` replaces the details that they would show. */
  show(items: readonly GameItemData[], experience: GameItemData | null, tap: (() => void) | null = null): AwardItem[] {
    const shown = experience && experience.count > 0 ? [...items, experience] : items;
    this.empty.active = shown.length === 0;
    this.awardGroup.justify = shown.length <= CENTRED ? 'center' : 'start';
    this.awardGroup.padding = [SIDE, EDGE, SIDE, EDGE];
    const awards: AwardItem[] = [];
    fillRows(this.awardGroup.node, shown, `${Const.Prefab_UI_Common}AwardItem`, (slot, item) => {
      const award = slot.getComponent(AwardItem)!;
      award.SetData(item);
      award.setWearableActive(false);
      award.setShowInfoAction(tap);
      awards.push(award);
    });
    this.centre();
    return awards;
  }

  /** As long as there is room above and below them. */
  private centre(): void {
    const { awardGroup } = this;
    awardGroup.arrange();
    const spare = awardGroup.node.parent!.height - awardGroup.node.height;
    awardGroup.padding = [SIDE, EDGE + Math.max(0, spare / 2), SIDE, EDGE];
  }
}
