import { type Contents, GameContents } from '#frame/GameContents';
import { text } from '#frame/language/text';
import { QuickSDKManager } from '#frame/loginAndVideos/QuickSDKManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIID } from '#frame/screens/UIID';
import { UILoad } from '#frame/screens/UILoad';
import { vell } from '#frame/vell';
import { USER } from './user';

/** Seconds until the game starts anew when the rest of it could not be loaded. */
const AGAIN = 3;

/**
 * From the launch to the first screen. `seen` is told when there is something to look at. What is imported here has to arrive before
 * that; everything else belongs into `toFirstScreen`.
 */
export async function startUp(seen: () => void = () => {}): Promise<void> {
  vell.language.setLanguage(firstLanguage());
  const screen = await vell.gui.openAsync(UIID.UILoad);
  if (!screen) return;
  seen();
  const bar = screen.getComponent(UILoad)!;
  bar.setTargetLength(4);
  SDKManager.initSDK();
  reportPlayTime();

  const [{ toFirstScreen }] = await Promise.all([loadContents(), vell.language.loadFont('first')]);
  bar.addTargetProgress();
  await toFirstScreen(bar);
}

/** Without it there is no game. Most browsers never ask again for code that was lost on its way, so the game starts anew. */
async function loadContents(): Promise<Contents> {
  try {
    return await GameContents.load();
  } catch (error) {
    vell.log.error(`The rest of the game can't be loaded: ${(error as Error).message}`);
    vell.gui.toast(text('UIHint_t_1'));
    vell.timer.scheduleOnce(() => vell.host.restart(), AGAIN, 'real');
    return new Promise(() => {});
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
