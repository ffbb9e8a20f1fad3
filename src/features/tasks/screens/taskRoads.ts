import { openedScreen, openScreen, reachScreen } from '#frame/screens/openScreen';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { HubPage } from '#hub/HubPage';
import type { UIMain } from '#hub/screens/UIMain';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked, refuseLocked } from '#hub/unlocks/unlocked';

/** Where a task leads whoever has yet to do it, and what a finger points at there. */
interface Road {
  feature?: FunctionType;
  go(): void;
  /** The popup at its end opens over the tasks. */
  isNear?: boolean;
}

const open = (name: 'UISignPopup' | 'UIDiamond') => () => openScreen(name, screen => screen.UpdateFinger());

/** The tasks stand in place of the hub, so its tabs come first. */
const throughHub = (walk: (tabs: UIMain) => void) => () => reachScreen('UIMain', walk);

const toCamp = (entry: number) =>
  throughHub(tabs => tabs.JuapPanel(HubPage.Camp, camp => camp.getComponent('UICampsite').UpdateFinger(entry)));
const toShop = (box: number) => throughHub(tabs => tabs.UpdatePanel(HubPage.Shop, 0, box));
const toBattle = throughHub(tabs =>
  tabs.UpdatePanel(HubPage.Adventure, 0, 0, () => openedScreen('UIMainPanel')?.UpdateFinger(0)),
);
const toHero = throughHub(tabs => {
  RoleEquipDataManager.getInstance().isFailWeakGuide = true;
  tabs.JuapPanel(HubPage.Hero);
});

/** By the column `Go` of the table `task`. */
const ROADS: Record<number, Road> = {
  1: { feature: FunctionType.SignIn, go: open('UISignPopup') },
  2: { go: toHero },
  3: { feature: FunctionType.TreasureHunt, go: toCamp(1) },
  4: { feature: FunctionType.Chasm, go: toCamp(0) },
  5: { go: toBattle },
  6: { feature: FunctionType.Store, go: toShop(1) },
  7: { feature: FunctionType.TaoistMagicBox, go: toShop(2) },
  8: { go: open('UIDiamond'), isNear: true },
};

/** Sets out; answers whether the player leaves the tasks. */
export function setOutFor(goal: number): boolean {
  const { feature, go, isNear = false } = ROADS[goal];
  if (feature && !isUnlocked(feature)) return refuseLocked(feature);
  go();
  return !isNear;
}
