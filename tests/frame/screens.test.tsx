import { beforeEach, describe, expect, it } from 'vitest';
import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { Resources } from '#engine/resources/Resources';
import { Label } from '#engine/visuals/Label';
import { LayerManager } from '#frame/screens/LayerManager';
import { ToastItem } from '#frame/screens/ToastItem';
import { UIConfigData } from '#frame/screens/UIConfigData';
import { UIID } from '#frame/screens/UIID';
import { provideServices } from '#frame/vell';
import { Steady } from '#frame/widgets/Steady';
import { startHeadless } from './headless';

let game: ReturnType<typeof startHeadless>;
let gui: LayerManager;
let heard: string[];
let answer: unknown;

/** A screen that tells what happens to it. */
class Screen extends Component {
  onAdded(params: any) {
    heard.push(`added ${JSON.stringify(params)}`);
    return answer;
  }
  override onEnable() {
    heard.push('enabled');
  }
  onBeforeRemove() {
    heard.push('closing');
  }
  onRemoved() {
    heard.push('gone');
  }
}

const prefabs: Record<string, () => Node> = {
  [UIConfigData[UIID.UITest].prefab]: () => <Screen />,
  [UIConfigData[UIID.UISkip].prefab]: () => (
    <node>
      <Steady />
    </node>
  ),
  [UIConfigData[UIID.UIHint].prefab]: () => <Screen />,
  [UIConfigData[UIID.UIMain].prefab]: () => <Screen />,
  'common/prefab/notify': () => (
    <node with={ToastItem}>
      <node link="ink" />
      <Label link="prompt" />
    </node>
  ),
  'common/prefab/wait': () => <node name="wait" />,
};

const told = () => heard.splice(0).join(', ');
const step = () => game.pass(1 / 60);

beforeEach(() => {
  game = startHeadless();
  heard = [];
  answer = undefined;
  Resources.running.source.prefab = path => prefabs[path] ?? null;
  gui = new LayerManager(Engine.running.tree.root);
  provideServices({ gui });
});

describe('a screen', () => {
  it('is filled before it is shown, and never shown inside the call', () => {
    gui.open(UIID.UITest, { a: 1 }, { onAdded: node => void heard.push(`opener, ${node.parent}`) });
    expect([told(), gui.has(UIID.UITest), gui.get(UIID.UITest)]).toEqual(['', true, null]);
    step();
    expect(told()).toBe('added {"a":1}, opener, null, enabled');
  });

  it('is kept with everything it knows, and enabled again at the next opening', () => {
    gui.open(UIID.UITest);
    step();
    const node = gui.get(UIID.UITest);
    gui.remove(UIID.UITest);
    expect([told(), gui.has(UIID.UITest)]).toEqual(['added {}, enabled, closing', false]);
    gui.open(UIID.UITest, 2);
    expect(told()).toBe('');
    step();
    expect([told(), gui.get(UIID.UITest) === node]).toEqual(['added 2, enabled', true]);
  });

  it('pops up to its full size and never beyond, in front of scenery that has it from the first picture on', () => {
    gui.open(UIID.UISkip);
    const sizes = Array.from({ length: 15 }, () => {
      step();
      const screen = gui.get(UIID.UISkip)!;
      return [screen.scaleX, screen.children[0].worldMatrix.a];
    });
    expect(sizes.map(([, scenery]) => scenery)).toEqual(sizes.map(() => expect.closeTo(1)));
    expect([sizes[0][0] < 0.5, sizes.at(-1)![0], Math.max(...sizes.map(([size]) => size))]).toEqual([true, 1, 1]);
  });

  it('that is not kept goes for good', () => {
    gui.open(UIID.UIHint);
    step();
    const node = gui.get(UIID.UIHint)!;
    gui.remove(UIID.UIHint);
    expect([told(), node.isValid]).toEqual(['added {}, enabled, closing, gone', false]);
  });

  it('is opened once, however often it is asked for', async () => {
    gui.open(UIID.UITest);
    gui.open(UIID.UITest, 'again', { onAdded: () => void heard.push('second opener') });
    expect(await gui.openAsync(UIID.UITest)).toBe(null);
    step();
    expect(told()).toBe('added {}, enabled');
  });

  it('that is closed while it loads never appears, unless somebody opens it once more', () => {
    gui.open(UIID.UITest, 1);
    gui.remove(UIID.UITest);
    step();
    expect(told()).toBe('');
    gui.open(UIID.UITest, 1);
    gui.remove(UIID.UITest);
    gui.open(UIID.UITest, 2);
    step();
    expect(told()).toBe('added 2, enabled');
  });

  it('that its opener closes at once is never enabled', () => {
    gui.open(UIID.UITest, 1, { onAdded: () => gui.remove(UIID.UITest) });
    step();
    expect([told(), gui.has(UIID.UITest)]).toEqual(['added 1, closing', false]);
  });

  it('can refuse, also later, and be opened again', async () => {
    let failures = 0;
    const callbacks = { onAdded: () => void heard.push('opener'), onLoadFailure: () => void failures++ };
    answer = Promise.resolve(false);
    gui.open(UIID.UITest, 1, callbacks);
    step();
    await answer;
    expect([told(), failures, gui.has(UIID.UITest)]).toEqual(['added 1', 1, false]);
    answer = undefined;
    gui.open(UIID.UITest, 2, { onAdded: () => false });
    step();
    expect([told(), gui.has(UIID.UITest)]).toEqual(['added 2', false]);
    gui.open(UIID.UITest, 3, callbacks);
    step();
    expect(told()).toBe('added 3, opener, enabled');
  });

  it("that can't be filled does not stay in the way of its next opening", () => {
    const failures: string[] = [];
    const onAdded = () => {
      throw new Error('nothing to show');
    };
    gui.open(UIID.UITest, 1, { onAdded, onLoadFailure: () => failures.push('told') });
    expect(step).toThrow('nothing to show');
    expect([failures, gui.has(UIID.UITest)]).toEqual([['told'], false]);
    gui.open(UIID.UITest, 2);
    step();
    expect(gui.get(UIID.UITest)?.activeInTree).toBe(true);
  });

  it('without a prefab fails, and its opener hears of it', async () => {
    const opened = gui.openAsync(UIID.UIPet);
    step();
    expect([await opened, gui.has(UIID.UIPet)]).toEqual([null, false]);
  });

  it('waits with closing until its opener is ready', () => {
    let next = () => {};
    gui.open(UIID.UITest, 1, { onBeforeRemove: (_, goOn) => (next = goOn) });
    step();
    gui.remove(UIID.UITest);
    expect(gui.has(UIID.UITest)).toBe(true);
    next();
    expect(gui.has(UIID.UITest)).toBe(false);
  });

  it('pops up also over a paused battle, on its own layer only', () => {
    game.scale.hold('pause');
    gui.open(UIID.UITest);
    gui.open(UIID.UIMain);
    step();
    expect(gui.get(UIID.UIMain)!.scaleX).toBe(1);
    expect(gui.get(UIID.UITest)!.scaleX).toBeLessThan(0.5);
    game.pass(0.2);
    expect(gui.get(UIID.UITest)!.scaleX).toBe(1);
  });
});

it('shows at most three notices, the newest lowest, each for two seconds, also over a paused battle', () => {
  game.scale.hold('pause');
  const notices = () => Engine.running.tree.root.getComponentsInChildren(ToastItem).filter(({ isValid }) => isValid);
  const texts = () => notices().map(({ prompt }) => prompt.text);
  for (const text of ['1', '2', '3', '3', '4', '4', '4']) gui.toast(text);
  expect(texts()).toEqual(['2', '3', '4']);
  game.pass(1.5);
  gui.toast('4');
  expect(notices().at(-1)!.node.opacity, 'one that is given again does not flicker').toBe(255);
  game.pass(1);
  expect(texts()).toEqual(['4']);
  game.pass(1.1);
  expect(texts()).toEqual([]);
});

it('shows the sign of loading after a second, and only as long as something loads', async () => {
  game.scale.hold('pause');
  let arrive = () => {};
  Resources.running.source.fetch = () => new Promise(resolve => (arrive = resolve));
  const waits = () => Engine.running.tree.root.children.some(layer => layer.find('wait'));
  gui.open(UIID.UITest);
  game.pass(0.9);
  expect(waits()).toBe(false);
  game.pass(0.2);
  expect(waits()).toBe(true);
  arrive();
  await new Promise(setImmediate);
  game.pass(0.1);
  expect([waits(), gui.get(UIID.UITest)?.activeInTree]).toEqual([false, true]);
});

it.each([
  [{ width: 750, height: 1334 }, 750, 1334],
  [{ width: 1080, height: 2400 }, 750, 1666.67],
  [{ width: 1536, height: 2048 }, 1000.5, 1334],
])('fits the design to a window of %o', (window, width, height) => {
  gui.fit(window);
  step();
  const layer = gui.root.children[1];
  expect(layer.width).toBeCloseTo(width, 1);
  expect(layer.height).toBeCloseTo(height, 1);
});
