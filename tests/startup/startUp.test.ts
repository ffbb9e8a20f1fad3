import { beforeEach, describe, expect, it, vi } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { Resources } from '#engine/resources/Resources';
import { GameContents } from '#frame/GameContents';
import { UIID } from '#frame/screens/UIID';
import { UILoad } from '#frame/screens/UILoad';
import { UIMessage } from '#frame/screens/UIMessage';
import { UISwitch } from '#frame/screens/UISwitch';
import { Alert } from '#frame/spare/Alert';
import { vell } from '#frame/vell';
import { createHeadlessGame, type HeadlessGame } from '#headless';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startUp } from '#startup/startUp';
import { UIHint } from '#startup/UIHint';
import { enterHub } from '#tests/hub/screens/hubGame';
import { screen } from '#tests/player';

let game: HeadlessGame;
const run = (seconds: number) => game.run(seconds);

beforeEach(async () => {
  game = await createHeadlessGame();
});

describe('the start', () => {
  it('leads over the loading screen to the notice, and later straight into the hub', async () => {
    game.host.failedLogins = ['offline'];
    const started = startUp();
    await run(2);
    expect(game.texts().some(text => /^Loading: \d+%$/.test(text))).toBe(true);
    expect(game.texts()).toContain('登录失败：offline');
    await run(5);
    await started;
    expect([vell.gui.has(UIID.UILoad), vell.gui.has(UIID.UIHint)]).toEqual([false, true]);
    expect(vell.storage.get('account')).toBe('1');
  });

  describe('a new player', () => {
    async function agree() {
      startUp();
      await run(2);
      const notice = screen(UIHint);
      game.press(notice.confirm.node);
      game.press(notice.confirm.node);
      expect(game.texts()).toContain('Loading, please wait...');
      return notice;
    }

    it('agrees once, and hears how the night began before anybody fights', async () => {
      const notice = await agree();
      await run(2);
      expect([notice.popup.active, notice.videoPlayer.node.active]).toEqual([false, true]);
      expect(PlayerDataManager.getInstance().Data.isOpenHint).toBe(true);
      const hero = BattleManager.instance.level!.heroRole!;
      const health = hero.Hp;
      await run(5);
      expect(hero.Hp, 'nobody fights behind the film').toBe(health);
      game.press(notice.skip.node);
      expect(vell.gui.has(UIID.UIHint)).toBe(false);
    });

    it('sees the last picture of the film until there is a battle', async () => {
      const start = vi.spyOn(BattleManager.prototype, 'startGame').mockImplementation(() => {});
      const notice = await agree();
      await run(40);
      const { node } = notice.videoPlayer.shots.at(-1)!;
      expect([node.activeInTree, node.opacity, notice.skip.node.active]).toEqual([true, 255, false]);
      const [, ready] = start.mock.calls[0];
      ready!();
      game.press(notice.skip.node);
      expect(vell.gui.has(UIID.UIHint)).toBe(false);
    });

    it('is asked again when there is no battle, and may try once more', async () => {
      const { source } = Resources.running;
      const without = { prefab: (path: string) => (/Prefab.Level/.test(path) ? null : source.prefab(path)) };
      Resources.running.source = Object.assign(Object.create(source), without);
      const notice = await agree();
      await run(3);
      expect([notice.popup.active, notice.videoPlayer.node.active]).toEqual([true, false]);
      expect([vell.gui.has(UIID.UIBattle), vell.gui.has(UIID.UISwitch)]).toEqual([false, false]);
      Resources.running.source = source;
      game.press(notice.confirm.node);
      await run(3);
      expect([notice.videoPlayer.node.active, notice.skip.node.active]).toEqual([true, true]);
    });
  });

  it.each([
    ['zh_cn', 'zh'],
    ['zh', 'zh'],
    ['zh_hk', 'zh_tw'],
    ['fr', 'en'],
  ])('speaks on a device with %s in %s', async (device, spoken) => {
    game.host.language = device;
    startUp();
    await run(1);
    expect(vell.language.current).toBe(spoken);
  });

  it('begins anew when the tables could not be loaded', async () => {
    vi.spyOn(GameContents, 'load').mockRejectedValueOnce(new Error('no network'));
    startUp();
    await run(1);
    expect([game.texts().includes('Loading, please wait...'), game.host.restarts]).toEqual([true, 0]);
    await run(5);
    expect(game.host.restarts).toBe(1);
  });

  it('takes no harm from entries that nobody can read', async () => {
    startUp();
    await run(2);
    vell.language.setLanguage('zh');
    await run(1);
    const device = new Map([...game.device.keys()].map(key => [key, 'broken']));
    game = await createHeadlessGame({ device });
    startUp();
    await run(3);
    expect([vell.language.current, vell.gui.has(UIID.UIHint)]).toEqual(['en', true]);
  });

  it('speaks what the player chose, whatever his device speaks', async () => {
    startUp();
    await run(2);
    vell.language.setLanguage('zh_TW');
    await run(1);
    game = await createHeadlessGame({ device: game.device });
    startUp();
    await run(1);
    expect(vell.language.current).toBe('zh_tw');
  });

  it('forgets nothing, at whatever moment the game is killed', async () => {
    startUp();
    await run(3);
    PlayerDataManager.getInstance().addGold(77);
    await game.run(3);
    for (const moment of [0, 0.3, 0.6, 1, 2]) {
      game = await createHeadlessGame({ device: game.device });
      startUp();
      await run(moment);
    }
    game = await createHeadlessGame({ device: game.device });
    startUp();
    await run(3);
    expect(PlayerDataManager.getInstance().Data.gold).toBe(77);
  });
});

it('the doors open onto the hub when everything in it is there', async () => {
  const waiting: (() => void)[] = [];
  const isLate = (path: string) => path.startsWith('Texture/BG/');
  const slowly = (paths: string[]) => (paths.some(isLate) ? new Promise<void>(done => waiting.push(done)) : undefined);
  game = await enterHub({
    before: () => {
      Resources.running.source = Object.assign(Object.create(Resources.running.source), { fetch: slowly });
    },
  });
  expect(vell.gui.has(UIID.UISwitch)).toBe(true);
  for (const arrive of waiting) arrive();
  await game.run(1);
  expect(vell.gui.has(UIID.UISwitch)).toBe(false);
});

it('they shut over a bar that has come to its end', async () => {
  const { device } = await enterHub();
  game = await createHeadlessGame({ device });
  startUp();
  await run(0.5);
  let last = '';
  for (let bar = vell.gui.get(UIID.UILoad); bar; bar = vell.gui.get(UIID.UILoad)) {
    last = bar.getComponent(UILoad)!.progressText.text;
    await run(0.05);
  }
  expect(last).toBe('Loading: 100%');
});

it('the doors shut, let somebody work behind them, and go', async () => {
  const done: string[] = [];
  vell.gui.open(UIID.UISwitch, (doors: UISwitch) => {
    done.push('behind');
    doors.OpenWithCallback(() => done.push('open'));
  });
  await game.run(0.7);
  expect(done).toEqual([]);
  await game.run(0.1);
  expect([done, screen(UISwitch).left.x]).toEqual([['behind'], -21.5]);
  await game.run(0.7);
  expect([done, vell.gui.has(UIID.UISwitch)]).toEqual([['behind', 'open'], false]);
  vell.gui.open(UIID.UISwitch);
  await game.run(1.5);
  expect(vell.gui.has(UIID.UISwitch), 'with nothing to do they open by themselves').toBe(false);
});

it('the message box asks, and does what was answered', async () => {
  const answers: string[] = [];
  const ask = async (title?: string) => {
    vell.gui.open(UIID.UIMessage, undefined, {
      onAdded: node =>
        node.getComponent(UIMessage)!.Init({
          mes: 'Sure?',
          title,
          click: () => answers.push('yes'),
          cancel: () => answers.push('no'),
        }),
    });
    await game.run(0.1);
    return screen(UIMessage);
  };
  const box = await ask('  ');
  expect([box.title.node.active, box.ad.node.active]).toEqual([false, false]);
  box.confirm.click();
  (await ask()).cancel.click();
  (await ask()).close.click();
  expect([answers, vell.gui.has(UIID.UIMessage)]).toEqual([['yes', 'no'], false]);
});

it('an alert says what it was opened with, until the player has read it', async () => {
  vell.gui.open(UIID.Alert, 'The well is closed.');
  await game.run(0.1);
  const alert = screen(Alert);
  expect(alert.text.text).toBe('The well is closed.');
  alert.confirm.click();
  expect(vell.gui.has(UIID.Alert)).toBe(false);
});

it('the loading bar creeps forward, jumps back, and lights its lanterns', async () => {
  vell.gui.open(UIID.UILoad);
  await game.run(0.1);
  const bar = screen(UILoad);
  const shown = () => Number(bar.progressText.text.replace('UILoad_n_1', '').replace('%', ''));
  bar.setTargetLength(4);
  bar.addTargetProgress(2);
  await game.run(1);
  expect(shown()).toBeGreaterThan(10);
  expect(shown()).toBeLessThan(50);
  await game.run(10);
  expect([shown(), bar.lightGroup.filter(light => light.active).length]).toEqual([50, 3]);
  bar.setTargetProgress(20);
  expect(shown()).toBe(20);
});
