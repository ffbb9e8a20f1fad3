import { beforeEach, describe, expect, test } from 'vitest';
import { Button } from '#engine/controls/Button';
import { Resources } from '#engine/resources/Resources';
import { UIConfigData } from '#frame/screens/UIConfigData';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { GuideGestures } from '#guides/GuideGestures';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import type { HeadlessGame } from '#headless';
import { openGame } from '#tests/hub/screens/hubGame';
import { tapBeside } from '#tests/player';
import { overlay, running } from './follow';

const all = { left: 0, right: 0, top: 0, bottom: 0 };
const { StartGuide } = GuideType;

/** A guide as a test wants it. */
class Lesson extends GuideGestures {
  static steps: ((lesson: Lesson) => void)[] = [];
  protected readonly actionList = Lesson.steps.map(step => () => step(this));

  readonly speak = () => this.showHeroAndTip();
  readonly wait = (...signs: UIID[]) => this.waitFor(() => {}, ...signs);
  readonly free = () => this.closeShade();
}

let game: HeadlessGame;
/** Prefabs that can't be had. */
let missing: string[];
const isFinished = () => GuideManager.instance.isFinishGuide(StartGuide);

async function teach(...steps: ((lesson: Lesson) => void)[]): Promise<void> {
  Lesson.steps = steps;
  GuideManager.instance.triggerGuide(StartGuide);
  await game.run(0.1);
}

beforeEach(async () => {
  game = await openGame();
  missing = [];
  const lesson = () => (
    <node edges={all} with={Lesson}>
      <Button link="nextBtn" edges={all} active={false} />
    </node>
  );
  const { source } = Resources.running;
  Resources.running.source = Object.assign(Object.create(source), {
    prefab: (path: string) => {
      if (missing.includes(path)) return null;
      return path === 'Prefab/UI/Guide/StartGuide' ? lesson : source.prefab(path);
    },
  });
});

describe('a step', () => {
  test('can be read before a tap leads on', async () => {
    const steps: number[] = [];
    const speak = (step: number) => (lesson: Lesson) => {
      steps.push(step);
      lesson.speak();
    };
    await teach(speak(1), speak(2));
    for (let tap = 0; tap < 5; tap++) tapBeside(game);
    expect([steps, game.texts()]).toEqual([[1], expect.arrayContaining(["Nice throw. I hadn't even drawn my sword."])]);
    await game.run(0.5);
    for (let tap = 0; tap < 5; tap++) tapBeside(game);
    expect(steps).toEqual([1, 2]);
    await game.run(0.6);
    tapBeside(game);
    expect([running(), isFinished(), vell.gui.has(UIID.UIGuide)]).toEqual(['', true, false]);
  });

  test('may take the next one along', async () => {
    const steps: string[] = [];
    const goOn = () => vell.message.dispatchEvent('Event_GuideNextStep');
    await teach(
      () => {
        goOn();
        steps.push('first ends');
      },
      () => steps.push('second'),
      lesson => lesson.speak(),
    );
    expect(steps).toEqual(['second', 'first ends']);
    goOn();
    expect(running()).toBe('StartGuide');
  });
});

test('a guide can stroke over the screen, and let the player press something himself', async () => {
  let presses = 0;
  const button = game.root.add(<Button size={[100, 100]} />);
  button.getComponent(Button)!.onClick(() => presses++);
  const [from, to] = [-100, 100].map(x => ({ x, y: 300 }));
  await teach(
    lesson => {
      lesson.waitForTap();
      lesson.showGuideViewAndFingerAnim(from, to, 0.5);
    },
    lesson => lesson.setTempBtn(button),
    lesson => lesson.speak(),
  );
  const places: number[] = [];
  for (let i = 0; i < 6; i++) {
    places.push(Math.round(overlay().finger.x));
    await game.run(0.4);
  }
  expect(places[0]).toBe(-100);
  expect(places[3]).toBeGreaterThan(places[2]);
  expect(Math.max(...places)).toBeLessThanOrEqual(100);

  tapBeside(game);
  tapBeside(game);
  await game.run(0.6);
  game.press(button);
  expect([presses, overlay().bg.active]).toEqual([1, true]);
});

describe('a guide that gets stuck lets go of the player', () => {
  const stuck: [why: string, steps: ((lesson: Lesson) => void)[], happens: () => Promise<void>][] = [
    [
      'when a step goes wrong',
      [
        () => {
          throw new Error('no such button');
        },
      ],
      async () => {},
    ],
    [
      'when a screen does not come',
      [lesson => lesson.wait(UIID.UISetting)],
      async () => {
        missing = [UIConfigData[UIID.UISetting].prefab];
        vell.gui.open(UIID.UISetting);
        await game.run(0.1);
      },
    ],
    [
      'when the battle that it speaks of is over',
      [lesson => lesson.wait(UIID.UIGuide)],
      async () => {
        vell.gui.open(UIID.UIBattleWin);
        await game.run(0.1);
      },
    ],
    [
      'when nothing happens for half a minute, also in a battle that stands still',
      [lesson => lesson.wait(UIID.UIGuide)],
      async () => {
        vell.game.hold('test');
        await game.run(29);
        expect(running()).toBe('StartGuide');
        await game.run(1.5);
      },
    ],
  ];
  test.each(stuck)('%s', async (_, steps, happens) => {
    await teach(...steps);
    await happens();
    expect([running(), isFinished(), vell.gui.has(UIID.UIGuide)]).toEqual(['', true, false]);
  });

  test('but not while the player is free to do what he likes', async () => {
    await teach(lesson => lesson.free());
    vell.gui.open(UIID.UIBattleWin);
    await game.run(40);
    expect(running()).toBe('StartGuide');
  });

  test('and whoever waits for it goes on when it can not be shown', async () => {
    for (const lost of ['Prefab/UI/Guide/UIGuide', 'Prefab/UI/Guide/StartGuide']) {
      missing = [lost];
      let isReady = false;
      GuideManager.instance.triggerGuide(StartGuide, () => {
        isReady = true;
      });
      await game.run(0.1);
      expect([isReady, running(), isFinished()], lost).toEqual([true, '', false]);
    }
  });
});
