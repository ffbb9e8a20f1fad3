import type { GameItemData } from '../frame/types/GameItemData';
import { UIRoleEquip } from '../hero/screens/UIRoleEquip';
import type { AwardItem } from '../hub/widgets/AwardItem';
import { GuideBace } from './GuideBace';

/** Seconds until a bag that has just been opened shows what is in it. */
const UNPACKED = 0.25;

/** A guide in which the hero puts on something from his bag. */
export abstract class BagGuide extends GuideBace {
  /** Where it lies. */
  protected cell!: AwardItem;

  /** Points at the first item that fits; when none does, at the first one. */
  protected pointAtItem(...wishes: ((item: GameItemData) => boolean)[]): void {
    this.after(UNPACKED, () => {
      const items = this.screen(UIRoleEquip).equipItemList.filter(({ info }) => info);
      const fitting = wishes.map(fits => items.find(({ info }) => fits(info!)));
      this.cell = fitting.find(cell => cell) ?? items[0];
      this.pointAt(this.cell);
    });
  }
}
