import { BattleManager } from '#battle/BattleManager';
import type { GameLevel } from '#battle/levels/GameLevel';
import { Mover } from '#battle/Mover';
import { Resources } from '#engine/resources/Resources';
import { GameContents } from '#frame/GameContents';
import { UIID } from '#frame/screens/UIID';
import type { ScreenCallbacks } from '#frame/services/ScreenService';
import { createHeadlessGame } from '#headless';
import { LevelParam } from '#modes/campaign/LevelParam';
import { Dummy, Walker } from './standIns';

interface Wishes {
  seed?: number;
  /** Prefabs that can't be had. */
  missing?: RegExp;
}

const plain: Partial<LevelParam> = {
  ...{ ID: 1, Name: 'gk_level_1', Map_ID: 102, EXP: 10, Boss: 'b2', Boss_HP: 10 },
  ...{ Attack1: 1, Attack2: 1, Attack3: 1, HP1: 1, HP2: 1, HP3: 1, Defense1: 1, Defense2: 1, Defense3: 1 },
  ...{ Attack_xr: 0.05, HP_xr: 0.1, Attack_xr_m: 0.15, HP_xr_m: 0.3 },
};

/** A game with its tables, ready for battles between stand-ins. Screens are not opened, only remembered. */
export async function openArena({ seed = 1, missing }: Wishes = {}) {
  const game = await createHeadlessGame({ seed });
  await game.until(GameContents.load());
  await game.until(new Promise<boolean>(done => game.services.language.setLanguage('en', done)));

  const { source } = Resources.running;
  Resources.running.source = Object.assign(Object.create(source), {
    prefab(path: string) {
      if (missing?.test(path)) return null;
      if (path.startsWith('Prefab/Role/Hero/')) return () => <node with={[Mover, Walker]} />;
      if (path.startsWith('Prefab/Role/Enemy/')) return () => <node with={[Mover, Dummy]} />;
      return source.prefab(path);
    },
    fetch() {},
  });
  const opened: { screen: string; params: any; callbacks: ScreenCallbacks }[] = [];
  game.services.gui.open = (id, params, callbacks = {}) => {
    opened.push({ screen: UIID[id], params, callbacks });
  };
  /** What the driver has told the screen that asked for the battle. */
  const told: string[] = [];
  return {
    game,
    told,
    opened,
    get screens() {
      return opened.map(({ screen }) => screen);
    },
    /** What the device has been told. */
    get host() {
      return game.host.heard.map(({ payload }) => payload);
    },
    /** Names of the analytics events. */
    get events() {
      return game.host.heard.flatMap(({ payload }) => /level_[a-z]+_\d+(_\d)?/.exec(payload)?.[0] ?? []);
    },
    driver: BattleManager.instance,
    async start(level: Partial<LevelParam> = {}): Promise<GameLevel> {
      const driver = BattleManager.instance;
      const wish = Object.assign(new LevelParam(), plain, level);
      driver.startGame(
        wish,
        () => told.push('ready'),
        reason => told.push(reason),
      );
      await game.run(0.2);
      return driver.level as GameLevel;
    },
  };
}
