import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment, GameItemData } from '#frame/types/GameItemData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { decomposeBatch, decomposeWorseEquips } from '#gear/decomposition';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { BagGrid, type DrawCell } from '#gear/screens/BagGrid';
import type { EquipItem } from '#gear/screens/EquipItem';
import { GemDataManager } from '#gems/GemDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { visit } from './visit';

// Tabs; the weapons have the second one.
const EQUIPMENT = 0;
const GEMS = 2;
const MATERIALS = 3;

/** A bag shows at least so many places. */
const PLACES = 20;

const store = () => RoleEquipDataManager.getInstance();

/** The hero's four bags, and the ways to break down what he does not need. */
export class HeroBag extends GameComponent.links({
  toggleGroup: [ToggleExt] as const,
  /** Marks the bag of the weapons while a better one lies in it; the badge of the forge stands in the same place. */
  betterWeapon: Node,
  capacity: Label,
  grid: BagGrid,
  /** The buttons of each bag; materials have none. */
  tools: [Node] as const,
  resolve: ButtonExt,
  batchResolve: ButtonExt,
  waiveResolve: ButtonExt,
  affirmResolve: ButtonExt,
  compound: ButtonExt,
  gemCompound: ButtonExt,
  gemWash: ButtonExt,
}) {
  private selectIndex = EQUIPMENT;
  /** The first piece in the bag that the hero should wear: the player has seen it. */
  private better: Equipment | null = null;
  /** What is picked to be broken down together; null while the player isn't picking. */
  private picked: Set<Equipment> | null = null;

  override onLoad(): void {
    const redraw = (tab: number) => () => {
      if (this.selectIndex === tab) this.refresh();
    };
    this.on(GameEvent.Event_EquipChanage, redraw(EQUIPMENT));
    this.on(GameEvent.Event_WeaponChange, () => this.refresh());
    this.on(GameEvent.Event_GemChange, redraw(GEMS));
    this.on(GameEvent.Event_RefreshBagItem, redraw(GEMS));
    this.on(GameEvent.Event_PropChange, redraw(MATERIALS));
    this.toggleGroup.forEach((toggle, i) => toggle.initIndex(i, tab => this.choose(tab)));
  }

  override onEnable(): void {
    const first = this.toggleGroup[EQUIPMENT];
    if (first.checked) this.choose(EQUIPMENT);
    else first.checked = true;
  }

  override start(): void {
    this.resolve.onClick(() => this.onResolveClick());
    this.batchResolve.onClick(() => this.pickFor(new Set()));
    this.waiveResolve.onClick(() => this.pickFor(null));
    this.affirmResolve.onClick(() => this.onAffirmResolve());
    this.compound.onClick(() => visit(UIID.UIEquipmentCompound));
    this.gemCompound.onClick(() => visit(UIID.UIGemCompound));
    this.gemWash.onClick(() => visit(UIID.UIGemWash));
  }

  private choose(tab: number): void {
    this.selectIndex = tab;
    this.grid.scrollTo(0);
    this.better = null;
    if (tab === EQUIPMENT) {
      this.picked = null;
      if (store().IsEquipFull()) tell('UIRoleEquip_t_1');
    }
    this.refresh();
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  private refresh(): void {
    const { selectIndex, picked } = this;
    this.tools.forEach((tools, tab) => {
      tools.active = tab === selectIndex;
    });
    this.betterWeapon.active =
      !store().WeaponSynthesisRedPoint() &&
      store()
        .GetAllWeapons()
        .some(weapon => store().IsBetterWeapon(weapon));
    this.resolve.node.active = picked === null;
    this.batchResolve.node.grey = picked !== null;
    this.waiveResolve.node.active = this.affirmResolve.node.active = picked !== null;
    this.capacity.text = '';
    [this.showEquipment, this.showWeapons, this.showGems, this.showMaterials][selectIndex].call(this);
  }

  private showEquipment(): void {
    const pieces = store().SortRoleEquips(store().GetAllEquips());
    this.capacity.text = `${pieces.length}/${store().maxEquipCount}`;
    this.draw(pieces, (cell, piece) => {
      if (!this.picked) return;
      cell.SetResolveAll(!!piece && this.picked.has(piece));
      cell.setShowInfoAction(() => this.pick(cell, piece));
    });
    this.showBetter(pieces);
  }

  /** The best quality lies on top, but what makes the hero stronger may lie farther down. */
  private showBetter(pieces: readonly Equipment[]): void {
    const before = this.better;
    const better = pieces.find(piece => store().IsBetter(piece)) ?? null;
    this.better = better;
    // A bag that has just been opened finds its height first.
    if (better && better !== before) this.scheduleOnce(() => this.grid.reveal(better, before ? 0.3 : 0));
  }

  private showWeapons(): void {
    const weapons = store().SortRoleEquipment(false);
    this.capacity.text = `${weapons.length}/${store().maxWeaponCount}`;
    this.draw(weapons, (cell, weapon) => {
      cell.SetPutOn(!!weapon?.weaponData.isPutOn);
      cell.SetRed(!!weapon && store().IsBetterWeapon(weapon));
    });
  }

  /** The jeweller's tables show the gems in this order, too. */
  private showGems(): void {
    this.draw((GemDataManager.getInstance().Data.gemList ?? []).sort((a, b) => b.quality - a.quality));
  }

  private showMaterials(): void {
    const quality = ({ id }: GameItemData) => prop_dj_info.get(id)?.Quality ?? 0;
    const { propList = [] } = PropDataManager.getInstance().Data;
    this.draw(propList.sort((a, b) => quality(b) - quality(a) || a.id - b.id));
  }

  private draw<Item extends GameItemData>(items: readonly Item[], mark: DrawCell<EquipItem, Item> = () => {}): void {
    this.grid.show(items, PLACES, (cell: EquipItem, item) => {
      cell.UpdateUI(item);
      cell.RefreshArrow();
      mark(cell, item);
    });
  }

  // ---- breaking down several pieces --------------------------------------------------------------------------------

  /** Everything that is worse than what the hero wears. */
  onResolveClick(): boolean {
    return decomposeWorseEquips();
  }

  private pickFor(picked: Set<Equipment> | null): void {
    if (!picked === !this.picked) return;
    this.picked = picked;
    this.refresh();
  }

  private pick(cell: EquipItem, piece: Equipment | null): void {
    const { picked } = this;
    if (!piece || !picked) return;
    if (store().IsEquipLocked(piece)) {
      tell('UIRoleEquip_n_1');
      return;
    }
    if (!picked.delete(piece)) picked.add(piece);
    cell.SetResolveAll(picked.has(piece));
  }

  /** The picking ends, whatever comes of it. */
  private onAffirmResolve(): void {
    const { picked } = this;
    if (!picked) return;
    this.pickFor(null);
    decomposeBatch([...picked]);
  }
}
