import { Node } from '#engine/Node';
import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { BagGrid } from '#gear/screens/BagGrid';
import { GEMS_TO_MERGE, GemDataManager } from '#gems/GemDataManager';
import { GemMerging, gemsLike } from '#gems/GemMerging';
import { HeroPopup } from '#hero/screens/HeroPopup';
import { GemAwardItem } from './GemAwardItem';

/** The bag shows at least so many places. */
const PLACES = 20;

/** The merging table of the jeweller: three equal gems become one that is a quality better. */
export class UIGemCompound extends HeroPopup.links({
  /** Three gems, each with the mark that it can be taken back, and what comes of them. */
  materialsGemGroup: [GemAwardItem] as const,
  minusGroup: [Node] as const,
  finishGem: GemAwardItem,
  putIn: ButtonExt,
  compound: ButtonExt,
  compound2: ButtonExt,
  bag: BagGrid,
}) {
  protected readonly screen = UIID.UIGemCompound;
  private readonly table = new GemMerging();

  override onLoad(): void {
    this.on(GameEvent.Event_GemChange, () => this.refresh());
  }

  override onEnable(): void {
    GemDataManager.getInstance().PlaceGemToGemList();
    this.bag.scrollTo(0);
    this.refresh();
  }

  override start(): void {
    super.start();
    this.putIn.onClick(() => this.table.putInAny());
    this.compound2.onClick(() => this.table.merge());
    this.compound.onClick(() => this.table.mergeAll());
    for (const cell of this.materialsGemGroup) cell.setShowInfoAction(() => this.table.takeBack());
    this.finishGem.setShowInfoAction(() => {});
  }

  override Hide(): void {
    openedScreen('UIMain')?.RefreshMusic();
    super.Hide();
    GemDataManager.getInstance().PlaceGemToGemList();
  }

  private refresh(): void {
    const { placeGem, gemList } = GemDataManager.getInstance().Data;
    const one = placeGem && gemsLike(placeGem, 1);
    this.materialsGemGroup.forEach((cell, i) => {
      const isTaken = !!placeGem && i < placeGem.count;
      cell.UpdateItem(isTaken ? one : null, true, false);
      this.minusGroup[i].active = isTaken;
    });
    this.finishGem.UpdateItem(one && gemsLike(one, 1, one.quality + 1), true, false);
    this.putIn.node.active = !placeGem;
    this.compound2.node.active = !!placeGem;
    this.compound2.node.grey = !!placeGem && placeGem.count < GEMS_TO_MERGE;
    this.bag.show(gemList, PLACES, (cell: GemAwardItem, gem) => {
      cell.UpdateItem(gem);
      cell.setShowInfoAction(() => gem && this.table.putIn(gem));
    });
  }
}
