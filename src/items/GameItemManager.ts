import { CameraFollow } from '#battle/camera/CameraFollow';
import { fill } from '#engine/fill';
import type { Node, Point } from '#engine/Node';
import { perGame } from '#engine/perGame';
import { text } from '#frame/language/text';
import { doByKind, GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { flyIcons } from './flyingIcons';
import {
  equipOf,
  gemOf,
  petById,
  petOfQuality,
  randomEquip,
  randomWeapon,
  skinOf,
  spellRewardOf,
  weaponById,
} from './itemMakers';
import { showAward, showAwards } from './showAwards';

/** Colours of the qualities, from plain to rainbow. */
const QUALITY_COLORS = ['#CDCDCD', '#4EAE4E', '#A5B8FF', '#D8A5FF', '#E6853B', '#E04B4E', '#36CE7D', '#F756FF'];

/** The one way in which the player gets anything; it also makes the items that chests, drops and rewards hand out. */
export class GameItemManager {
  static get instance(): GameItemManager {
    return perGame(GameItemManager, () => new GameItemManager());
  }

  // ---- granting ----------------------------------------------------------------------------------------------------

  /**
   * Hands an item to whoever keeps its kind; answers false when nothing could be granted. With `showPopup` the player sees it,
   * and `onClose` runs when he has.
   */
  AddGameItem(item: GameItemData, showPopup = false, onClose = () => {}, flotage: FlotageParam | null = null): boolean {
    const { keepers, counters } = vell.owners;
    const isKept = item.type in keepers;
    const given = isKept ? this.roleClone(item) : item;
    if (showPopup) showAward(given, onClose, flotage);
    const takers = isKept ? keepers : counters;
    return item.type in takers && doByKind(takers, given) !== false;
  }

  AddGameItems(
    items: readonly GameItemData[],
    showPopup = false,
    onClose = () => {},
    flotage: FlotageParam | null = null,
  ): void {
    if (showPopup) showAwards(items, onClose, flotage);
    for (const item of items) this.AddGameItem(item);
  }

  /** A copy that shares nothing with the item. */
  roleClone<Item extends GameItemData>(item: Item): Item {
    return fill(new GameItemData(), structuredClone(item)) as Item;
  }

  // ---- reward lists ------------------------------------------------------------------------------------------------

  /** Adds rewards to a list: equipment and weapons one by one, everything else to what is there of its kind. */
  MergeAwardList(
    list: GameItemData[] | null | undefined,
    added: readonly GameItemData[] | null | undefined,
  ): GameItemData[] {
    const merged = list ?? [];
    for (const item of added ?? []) {
      const isUnique = item.type === GameItemType.Equip || item.type === GameItemType.Weapon;
      const same =
        !isUnique &&
        merged.find(({ type, id, quality }) => type === item.type && id === item.id && quality === item.quality);
      if (same) same.count += item.count;
      else merged.push(isUnique ? item : this.roleClone(item));
    }
    return merged;
  }

  MergeAwardListSingle(list: readonly GameItemData[]): GameItemData[] {
    return this.MergeAwardList([], list);
  }

  // ---- qualities ---------------------------------------------------------------------------------------------------

  GetQualityName(quality: number): string {
    return text(`GameItemManager_n_${colorIndex(quality) + 1}`);
  }

  GetQualityColor(quality: number): string {
    return QUALITY_COLORS[colorIndex(quality)];
  }

  // ---- makers: they make an item and grant nothing -----------------------------------------------------------------

  readonly GetTaoistMagicByQuality = spellRewardOf;
  readonly GetWeaponOrMagicByQuality = randomWeapon;
  readonly GetWeaponOrMagicByQualityAndTypeAndId = weaponById;
  readonly GetPetByQuality = petOfQuality;
  readonly GetPetById = petById;
  readonly SkinToSkinFragment = skinOf;
  readonly GetEquipByQualityStageLevel = randomEquip;
  readonly GetEquipByQualityTypeStageLevel = equipOf;
  readonly GetGemByQuality = gemOf;

  // ---- icons that fly to where a thing lives now -------------------------------------------------------------------

  readonly showSkillFlyItem = flyIcons;

  showSkillItem(
    start: Point,
    target: Point,
    prefab: string,
    parent: Node,
    landed?: () => void,
    ...values: unknown[]
  ): void {
    this.showSkillFlyItem({ start, target, prefab, parent, landed, values });
  }

  /** Several icons; with `isLocal` they start at a place within `parent`. */
  showSkillItem2(
    start: Point,
    target: Point,
    prefab: string,
    parent: Node,
    landed?: () => void,
    count = 1,
    isLocal = false,
    duration = 0.5,
    ...values: unknown[]
  ): void {
    this.showSkillFlyItem({ start, target, prefab, parent, landed, count, isLocal, duration, values });
  }

  /** Where a place of the battle is seen, as a place within a node of a screen. */
  transition(point: Point, node: Node): Point {
    return node.toLocal(CameraFollow.instance.toScreen(point));
  }
}

const colorIndex = (quality: number) => (quality >= 1 && quality <= 7 ? quality : 8) - 1;
