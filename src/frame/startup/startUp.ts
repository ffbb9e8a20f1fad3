import { VIPPrivilegeDataManager } from '../../features/VIPPrivilegeDataManager';
import { RoleDataManager } from '../../hero/RoleDataManager';
import { PlayerDataManager } from '../../hub/PlayerDataManager';
import { DesignTables } from '../DesignTables';
import { LoginManager } from '../platform/LoginManager';
import { QuickSDKManager } from '../platform/QuickSDKManager';
import { SDKManager } from '../platform/SDKManager';
import { UIID } from '../screens/UIID';
import { GameEvent } from '../types/GameEvent';
import { UILoad } from '../ui/UILoad';
import { vell } from '../vell';
import { openHub } from './openHub';
import { prepareRecords } from './prepareRecords';

/** The one player of this device; his records lie under this name. */
const USER = 1;
/** Seconds between the login and the first screen. */
const BREATH = 0.5;

/** From the launch to the first screen. */
export async function startUp(): Promise<void> {
  await new Promise(done => vell.language.setLanguage(firstLanguage(), done));
  const screen = await vell.gui.openAsync(UIID.UILoad);
  if (!screen) return;
  const bar = screen.getComponent(UILoad)!;
  bar.setTargetLength(4);
  SDKManager.initSDK();
  reportPlayTime();

  await DesignTables.loadAll();
  bar.addTargetProgress();

  await new Promise<void>(done => LoginManager.StartLogin(done));
  bar.addTargetProgress();
  vell.storage.setUser(USER);
  vell.storage.set('account', USER);
  vell.message.dispatchEvent(GameEvent.LoginSuccess);
  bar.addTargetProgress();
  reportPlayer();

  await new Promise<void>(done => vell.timer.scheduleOnce(done, BREATH, 'real'));
  const player = PlayerDataManager.getInstance();
  if (player.Data.IsNewPlayer) player.setNewPlayerStatus(false);
  prepareRecords();

  const leaveLoading = () => {
    vell.gui.remove(UIID.UILoad);
    SDKManager.loadAD();
  };
  if (player.Data.isOpenHint) openHub(leaveLoading);
  else vell.gui.open(UIID.UIHint, undefined, { onAdded: leaveLoading });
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
