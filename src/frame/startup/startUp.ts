import { VIPPrivilegeDataManager } from '#features/VIPPrivilegeDataManager';
import { DesignTables } from '#frame/DesignTables';
import { text } from '#frame/language/text';
import { LoginManager } from '#frame/platform/LoginManager';
import { QuickSDKManager } from '#frame/platform/QuickSDKManager';
import { SDKManager } from '#frame/platform/SDKManager';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { UILoad } from '#frame/ui/UILoad';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { propIcon } from '#hub/icons';
import { PlayerDataManager } from '#hub/PlayerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { attempt } from './attempt';
import { openHub } from './openHub';
import { prepareRecords } from './prepareRecords';

/** The one player of this device; his records lie under this name. */
export const USER = 1;
/** Seconds between the login and the first screen. */
const BREATH = 0.5;
/** Seconds after the loading screen in which the first screen has the network for itself. */
const AHEAD = 5;
/** Seconds until the next try when the tables could not be loaded. */
const AGAIN = 3;

/** From the launch to the first screen. `seen` is told when there is something to look at. */
export async function startUp(seen: () => void = () => {}): Promise<void> {
  vell.language.setLanguage(firstLanguage());
  const screen = await vell.gui.openAsync(UIID.UILoad);
  if (!screen) return;
  seen();
  const bar = screen.getComponent(UILoad)!;
  bar.setTargetLength(4);
  SDKManager.initSDK();
  reportPlayTime();

  await Promise.all([loadTables(), vell.language.loadFont('first')]);
  bar.addTargetProgress();

  await new Promise<void>(done => LoginManager.StartLogin(done));
  bar.addTargetProgress();
  vell.storage.setUser(USER);
  vell.storage.set('account', USER);
  vell.message.dispatchEvent(GameEvent.LoginSuccess);
  bar.addTargetProgress();
  attempt(reportPlayer);

  await pause(BREATH);
  const player = PlayerDataManager.getInstance();
  if (player.Data.IsNewPlayer) player.setNewPlayerStatus(false);
  prepareRecords();

  const leaveLoading = () => {
    vell.gui.remove(UIID.UILoad);
    SDKManager.loadAD();
    vell.timer.scheduleOnce(bringMore, AHEAD, 'real');
  };
  if (player.Data.isOpenHint) openHub(() => bar.addTargetProgress(), leaveLoading);
  else vell.gui.open(UIID.UIHint, undefined, { onAdded: leaveLoading });
}

/** No reward shall come without its picture, and no word in two fonts. */
function bringMore(): void {
  const items = prop_dj_info.getAll().filter(row => row.Icon !== '');
  vell.res.load(items.map(propIcon), () => {});
  void vell.language.loadFont('all');
}

const pause = (seconds: number): Promise<void> => new Promise(done => vell.timer.scheduleOnce(done, seconds, 'real'));

/** Without them there is no game, so it tries until they are there. */
async function loadTables(): Promise<void> {
  try {
    await DesignTables.loadAll();
  } catch (error) {
    vell.log.error(`The design tables can't be loaded: ${(error as Error).message}`);
    vell.gui.toast(text('UIHint_t_2'));
    await pause(AGAIN);
    await loadTables();
  }
}

/** What the player chose last; before that what his device speaks. */
function firstLanguage(): string {
  const chosen = vell.storage.get(`${USER}_myLanguage`);
  if (chosen) return chosen;
  const { language } = vell.host;
  if (!language.startsWith('zh')) return 'en';
  return language === 'zh' || language === 'zh_cn' ? 'zh' : 'zh_tw';
}

/** Tells the analytics once a minute that the player is still there. */
function reportPlayTime(): void {
  let last = vell.timer.getClientTime();
  const check = () => {
    const now = vell.timer.getClientTime();
    if (now - last < 60_000) return;
    last = now;
    QuickSDKManager.customEvent('logout');
  };
  vell.timer.schedule(check, 10, 'real');
}

function reportPlayer(): void {
  const { vipLevel } = VIPPrivilegeDataManager.getInstance().Data;
  QuickSDKManager.reportRoleInfo(RoleDataManager.getInstance().GetAllRoleLevel(), vipLevel);
  QuickSDKManager.customEvent('login');
}
