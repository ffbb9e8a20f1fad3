import type { Component } from '#engine/Component';
import type { OpenBoxItem } from '#features/shop/screens/OpenBoxItem';
import { UIShoppingMall } from '#features/shop/screens/UIShoppingMall';
import { idOf } from '#frame/screens/idOf';
import { UIID } from '#frame/screens/UIID';
import type { GameItemData } from '#frame/types/GameItemData';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import type { AwardItem } from '#items/widgets/AwardItem';
import { UILevelSelection } from '#modes/campaign/screens/UILevelSelection';
import type { PropItem } from '#spells/screens/PropItem';
import { UIPropPopup } from '#spells/screens/UIPropPopup';
import { UIPropProperty } from '#spells/screens/UIPropProperty';
import type { GuideBace, Step } from './GuideBace';

/** Ways that several guides lead, as steps of their lists. */

/** Seconds until a bag that has just been opened shows what is in it. */
const UNPACKED = 0.25;
/** What a single box of the shop costs. */
const ONE_BOX = 30;

/** From any page over the main panel and the map into the next battle. */
export const setOut = (guide: GuideBace): Step[] => [
  () => guide.pointAtTab(UIID.UIMainPanel),
  () => {
    guide.goTo(UIID.UIMainPanel);
    guide.after(0.2, guide.nextStep);
  },
  () => guide.pointAt(guide.screen(UIMainPanel).battle),
  () => guide.waitFor(() => guide.screen(UIMainPanel).battle.click(), UIID.UILevelSelection),
  () => guide.after(0.3, () => guide.pointAt(guide.screen(UILevelSelection).beginAdventure)),
  () => guide.waitFor(() => guide.screen(UILevelSelection).OnBeginAdventure(), UIID.UISwitch, UIID.UIBattle),
];

/**
 * To an item in the hero's bag, and to the button on its card that puts it on: the first item that fits the first wish, else the next
 * wish. When none does, these steps are left out.
 */
export function takeFromBag<Card extends Component>(
  guide: GuideBace,
  card: new () => Card,
  button: (card: Card) => Component,
  ...wishes: ((item: GameItemData) => boolean)[]
): Step[] {
  let cell: AwardItem;
  const take: Step[] = [
    () => guide.waitFor(() => cell.showInfo(), idOf(card)),
    () => guide.after(0.25, () => guide.pointAt(button(guide.screen(card)))),
  ];
  const choose = () => {
    const { grid } = guide.screen(UIRoleEquip).bag;
    const item = wishes.map(fits => grid.items.find(fits)).find(found => found);
    if (!item) return guide.skip(take.length);
    grid.reveal(item);
    cell = grid.cells.find(({ info }) => info === item)!;
    guide.pointAt(cell);
  };
  return [() => guide.after(UNPACKED, choose), ...take];
}

/** To the talent tower; the words about it stand above its lowest storeys. */
export const climbTower = (guide: GuideBace): Step[] => [
  () => guide.pointAtTab(UIID.UIRoleEquip),
  () => guide.visit(UIID.UIRoleEquip),
  () => guide.pointAt(guide.screen(UIRoleEquip).talentBtn),
  () => guide.waitFor(() => guide.screen(UIRoleEquip).talentBtn.click(), UIID.UIRoleGenius),
  () => {
    guide.openShade();
    guide.after(1, () => {
      guide.closeShade();
      guide.showHeroAndTip({ x: 0, y: 350 });
    });
  },
];

/** To the shop, with the money for one box. */
export const openBox = (guide: GuideBace, box: (shop: UIShoppingMall) => readonly OpenBoxItem[]): Step[] => {
  const button = () => box(guide.screen(UIShoppingMall))[1];
  return [
    () => guide.pointAtTab(UIID.UIShoppingMall),
    () => {
      PlayerDataManager.getInstance().addDiamond(ONE_BOX);
      guide.visit(UIID.UIShoppingMall);
    },
    () => guide.pointAt(button()),
    () => guide.waitForReward(() => button().onClickOpenBoxItem()),
  ];
};

/** The first spell of a group, counted from 0. */
export const firstSpell = (guide: GuideBace, group: number): PropItem =>
  guide.screen(UIPropPopup).PropTypeGroup[group].propGroup[0];

/** On the page of the spells: the first one of a group is put on. */
export const takeSpellAlong = (guide: GuideBace, group: () => number): Step[] => [
  () => guide.pointAt(firstSpell(guide, group())),
  () => guide.waitFor(() => firstSpell(guide, group()).showInfo(), UIID.UIPropProperty),
  () => guide.pointAt(guide.screen(UIPropProperty).equip),
  () => {
    const spell = guide.screen(UIPropProperty);
    spell.onClickEquip();
    spell.Hide();
    guide.showHeroAndTip();
  },
];
