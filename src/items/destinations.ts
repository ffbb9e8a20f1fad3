import type { Node } from '#engine/Node';
import { LayerType } from '#frame/screens/LayerType';
import { openedScreen } from '#frame/screens/openScreen';
import { UIConfigData } from '#frame/screens/UIConfigData';
import { UIID } from '#frame/screens/UIID';
import type { UISwitch } from '#frame/screens/UISwitch';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { HubPage } from '#hub/HubPage';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { GoToType } from './GoToContent';

/** Where links such as "more of this can be had there" lead. */
interface Destination {
  screen: UIID;
  /** The picture beside its name. */
  icon: string;
  /** The feature that has to be open. */
  feature?: FunctionType;
  /** For those that need more than the screen to be opened. */
  go?(): void;
}

const TOWER_SHOP = 1;

/** Screens that stand in place of the hub, at most one at a time; from them the shop is reached through the doors. */
const AWAY = [
  ...[UIID.UICollectionPopup, UIID.UITreasureHunt, UIID.UITownTowerMain, UIID.UIChasm, UIID.UILevelSelection],
  ...[UIID.UISkin, UIID.UIRoleGenius, UIID.UIPet, UIID.UISignPopup, UIID.UITaskPopup],
];

/** Screens that open over whatever is there. */
const POPUPS = Object.keys(UIConfigData)
  .map(Number)
  .filter((id: UIID) => UIConfigData[id].layer === LayerType.PopUp && !AWAY.includes(id));

const closeAll = (screens: readonly UIID[]) => {
  for (const screen of screens) if (vell.gui.has(screen)) vell.gui.remove(screen);
};
/** Closes the popups that are seen as the player would: some have something to do then. */
const closePopups = () => {
  for (const popup of POPUPS) {
    const screen: { Hide?(): void } | undefined = vell.gui.get(popup)?.getComponent(UIID[popup] as 'UISkip');
    if (screen?.Hide) screen.Hide();
    else if (screen) vell.gui.remove(popup);
  }
};
const open = (screen: UIID, fill: (node: Node) => void = () => {}) => {
  if (vell.gui.has(screen)) return;
  vell.gui.open(screen, undefined, {
    onAdded(node) {
      if (AWAY.includes(screen)) closeAll(AWAY.filter(other => other !== screen));
      fill(node);
    },
  });
};

const shop = (tab: number, icon: string): Destination => ({
  screen: UIID.UIShoppingMall,
  icon: Const.Texture_Main + icon,
  feature: FunctionType.Store,
  go: () => goShopping(tab),
});

export const DESTINATIONS: Partial<Record<GoToType, Destination>> = {
  [GoToType.ChestShop]: shop(0, 'function_1'),
  [GoToType.DailyShop]: shop(1, 'function_1'),
  [GoToType.VIPShop]: shop(2, 'entry_honours'),
  [GoToType.SealedTomb]: {
    screen: UIID.UITreasureHunt,
    icon: `${Const.Texture_Main}function_3`,
    feature: FunctionType.Chasm,
  },
  [GoToType.TreasureVault]: {
    screen: UIID.UIChasm,
    icon: `${Const.Texture_Main}function_4`,
    feature: FunctionType.TreasureHunt,
  },
  [GoToType.DemonTower]: {
    screen: UIID.UITownTowerMain,
    icon: `${Const.Texture_Main}function_5`,
    feature: FunctionType.DemonTower,
  },
  [GoToType.DemonTowerShop]: {
    screen: UIID.UITownTowerMain,
    icon: `${Const.Texture_Main}function_5`,
    feature: FunctionType.DemonTower,
    go() {
      const enter = (tower: Node) => tower.getComponent('UITownTowerMain').OnGoChallengeClick(TOWER_SHOP);
      const tower = vell.gui.get(UIID.UITownTowerMain);
      if (tower) enter(tower);
      else open(UIID.UITownTowerMain, enter);
    },
  },
  [GoToType.GemSynthesis]: { screen: UIID.UIGemCompound, icon: `${Const.Texture_PropIcon}icon_prop_dj_48` },
  [GoToType.Skin]: { screen: UIID.UISkin, icon: `${Const.Texture_Main}function_9`, feature: FunctionType.Skin },
  [GoToType.StageChallenge]: { screen: UIID.UILevelSelection, icon: `${Const.Texture_Main}page_3` },
  [GoToType.WatchAd]: { screen: UIID.UIDiamond, icon: `${Const.Texture_PropIcon}icon_prop_dj_3` },
  [GoToType.OnlineChest]: {
    screen: UIID.UISweepBox,
    icon: `${Const.Texture_Main}function_8`,
    feature: FunctionType.OnlineBox,
  },
  [GoToType.Pet]: { screen: UIID.UIPet, icon: `${Const.Texture_Main}function_11`, feature: FunctionType.Pet },
};

/** Popups stay behind: they would lie over the place. One popup opens over the others, and leads back to them. */
export function goTo({ screen, go }: Destination): void {
  if (!POPUPS.includes(screen)) closePopups();
  if (go) go();
  else open(screen);
}

/** Whoever is away from the hub comes back through the doors. */
function goShopping(tab: number): void {
  if (vell.gui.get(UIID.UIMain) || !AWAY.some(screen => vell.gui.has(screen))) showShop(tab);
  else vell.gui.open(UIID.UISwitch, (doors: UISwitch) => showShop(tab, () => doors.Open()));
}

/** `shown` always runs, also when the player is in the shop: a link there, or a fast second tap, leads to another counter. */
function showShop(tab: number, shown = () => {}): void {
  const turn = (bar: Node) => bar.getComponent('UIMain').UpdatePanel(HubPage.Shop, tab, 0, shown);
  const bar = vell.gui.get(UIID.UIMain);
  if (vell.gui.has(UIID.UIShoppingMall)) {
    openedScreen('UIShoppingMall')?.OnClickGoToChallenge(tab);
    shown();
  } else if (bar) turn(bar);
  else open(UIID.UIMain, turn);
  closeAll(AWAY);
}
