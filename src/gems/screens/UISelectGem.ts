import { Node } from '#engine/Node';
import { GameComponent } from '#frame/GameComponent';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment, GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { SCROLL_VERTICAL, ScrollList } from '#frame/widgets/ScrollList';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { gemsForSocket, setGem } from '#gear/sockets';

/** The gems that fit into a socket, the best first. */
export class UISelectGem extends GameComponent.links({ bg: ButtonExt, itemGroup: ScrollList, empty: Node }) {
  private piece!: Equipment;
  private socket = 0;

  UpdateItem(piece: Equipment, socket: number): void {
    this.piece = piece;
    this.socket = socket;
    this.refresh();
    this.itemGroup.scrollTo(0);
  }

  get inSocket(): GameItemData | null {
    return this.piece.equipData.equipSlotList[this.socket].gemData;
  }

  /** A link leads from a gem to the merging table, and back. */
  override onLoad(): void {
    this.on(GameEvent.Event_GemChange, () => this.refresh());
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
  }

  set(gem: GameItemData): void {
    if (!setGem(this.piece, this.socket, gem)) return;
    vell.audio.playEffect(`${Const.Audios}socket`);
    this.Hide();
  }

  takeOut(): void {
    RoleEquipDataManager.getInstance().TakeOffEquipGem(this.piece, this.socket);
    this.Hide();
  }

  Hide(): void {
    vell.gui.remove(UIID.UISelectGem);
  }

  private refresh(): void {
    const gems = gemsForSocket(this.piece, this.socket);
    this.empty.active = gems.length === 0;
    this.itemGroup.setDataList(gems, SCROLL_VERTICAL, [6, 6, 6], this);
  }
}
