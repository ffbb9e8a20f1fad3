/*
 * Turns a link target into an opened screen. goTo runs the entry's own `go` if it has one and
 * otherwise opens its screen; it leaves `feature` to its callers. Screens that replace the hub
 * push each other out, while the shop is a tab of the hub and so needs the hub to be there first.
 */
import { UIID } from '#frame/screens/UIID';
import { FunctionType } from '#frame/types/FunctionType';
import { GoToType } from '#frame/types/GoToContent';
import type { UISwitch } from '#frame/ui/UISwitch';
import { vell } from '#frame/vell';
import { HubPage } from './HubPage';
import type { UIMain } from './screens/UIMain';

/** Where links such as "more of this can be had there" lead. */
interface Destination {
  /**
   * Where `go` is given, goTo does not open this screen itself.
   */
  screen: UIID;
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

const closeAll = (screens: readonly UIID[]) => {
  for (const screen of screens) if (vell.gui.has(screen)) vell.gui.remove(screen);
};
const open = (screen: UIID, fill: (node: any) => void = () => {}) => {
  // A screen that is already there is left alone, and `fill` is not run for it.
  if (vell.gui.has(screen)) return;
  vell.gui.open(screen, undefined, {
    onAdded(node) {
      // The others go once the new screen has been added. A screen outside AWAY, such as
      // UIDiamond, closes nothing.
      if (AWAY.includes(screen)) closeAll(AWAY.filter(other => other !== screen));
      fill(node);
    },
  });
};

const shop = (tab: number): Destination => ({
  screen: UIID.UIShoppingMall,
  feature: FunctionType.Store,
  go: () => goShopping(tab),
});

export const DESTINATIONS: Partial<Record<GoToType, Destination>> = {
  [GoToType.ChestShop]: shop(0),
  [GoToType.DailyShop]: shop(1),
  [GoToType.VIPShop]: shop(2),
  [GoToType.SealedTomb]: { screen: UIID.UITreasureHunt, feature: FunctionType.Chasm },
  [GoToType.TreasureVault]: { screen: UIID.UIChasm, feature: FunctionType.TreasureHunt },
  [GoToType.DemonTower]: { screen: UIID.UITownTowerMain, feature: FunctionType.DemonTower },
  [GoToType.DemonTowerShop]: {
    screen: UIID.UITownTowerMain,
    feature: FunctionType.DemonTower,
    go() {
      const enter = (tower: any) => tower.getComponent('UITownTowerMain').OnGoChallengeClick(TOWER_SHOP);
      // An open tower has to be entered directly, because `open` would return without calling
      // `enter`.
      const tower = vell.gui.get(UIID.UITownTowerMain);
      if (tower) enter(tower);
      else open(UIID.UITownTowerMain, enter);
    },
  },
  [GoToType.GemSynthesis]: { screen: UIID.UIGemCompound },
  [GoToType.Skin]: { screen: UIID.UISkin, feature: FunctionType.Skin },
  [GoToType.StageChallenge]: { screen: UIID.UILevelSelection },
  [GoToType.WatchAd]: { screen: UIID.UIDiamond },
  [GoToType.OnlineChest]: { screen: UIID.UISweepBox, feature: FunctionType.OnlineBox },
  [GoToType.Pet]: { screen: UIID.UIPet, feature: FunctionType.Pet },
};

export function goTo({ screen, go }: Destination): void {
  if (go) go();
  else open(screen);
}

function goShopping(tab: number): void {
  if (vell.gui.has(UIID.UIShoppingMall)) return;
  const away = AWAY.filter(screen => vell.gui.has(screen));
  // Gives back a function of the hub's node, so that it serves both a hub that is open and, as
  // `fill`, one that is still to come.
  const showShop = (then?: () => void) => (bar: any) =>
    (bar.getComponent('UIMain') as UIMain).UpdatePanel(HubPage.Shop, tab, 0, then);
  const bar = vell.gui.get(UIID.UIMain);
  if (bar) {
    showShop()(bar);
    closeAll(away);
  } else if (away.length === 0) open(UIID.UIMain, showShop());
  else {
    // Behind the doors the hub is opened and the old screens are closed; opening the doors again
    // is handed to UpdatePanel as its last argument.
    vell.gui.open(UIID.UISwitch, (doors: UISwitch) => {
      open(
        UIID.UIMain,
        showShop(() => doors.Open()),
      );
      closeAll(away);
    });
  }
}
