import { beforeEach, describe, expect, test } from 'vitest';
import { Button } from '#engine/controls/Button';
import { ScrollView } from '#engine/controls/ScrollView';
import type { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { freshEngine } from './support';

let game: ReturnType<typeof freshEngine>;
let pressed: string[];
let pages: Node;
let popups: Node;
beforeEach(() => {
  game = freshEngine();
  pressed = [];
  game.root.size = { width: 600, height: 600 };
  pages = game.root.add(<node />);
  popups = game.root.add(<node />);
});

/** A control that says when it is pressed. */
function control(name: string, act: (node: Node) => void = () => {}, size = 100): Node {
  const node = (<Button name={name} size={[size, size]} />) as Node;
  node.getComponent(Button)!.onClick(() => {
    pressed.push(name);
    act(node);
  });
  return node;
}

/** Taps one after the other, with so many steps from each to the next. */
function tap(steps: number, ...places: number[]): string[] {
  const { touches } = game.engine;
  for (const x of places) {
    touches.start(1, { x, y: 0 });
    touches.end(1, { x, y: 0 });
    game.run(steps);
  }
  return pressed;
}

/** Twelve steps are a fifth of a second. */
const QUICK = 12;

describe('the second of two quick taps on a window', () => {
  test.each<[string, (window: Node) => void]>([
    ['destroyed', window => window.destroy()],
    ['kept for the next time', window => window.detach()],
    ['switched off', window => (window.active = false)],
    ['gone when it has faded', window => fade(window)],
    ['gone after an answer', window => void Promise.resolve().then(() => window.detach())],
  ])('presses nothing below when that is %s', async (_, close) => {
    pages.add(control('below'));
    popups.add(control('window', close, 600));
    tap(QUICK - 1, 0);
    await Promise.resolve();
    game.run();
    expect(tap(QUICK, 10)).toEqual(['window']);
    expect(tap(0, 0), 'a third of a second later it is meant').toEqual(['window', 'below']);
  });

  test('presses nothing on a page that comes in its place', () => {
    const page = control('page');
    const close = (window: Node) => {
      window.detach();
      popups.add(page);
    };
    popups.add(control('window', close, 600));
    expect(tap(QUICK, 0, 0)).toEqual(['window']);
  });
});

test.each([
  ['a second tap', [0], 2 * QUICK],
  ['a second tap at another place', [200], 2 * QUICK],
  ['somebody who taps on and on', [0, 0, 0], QUICK],
])('news that a tap has brought are not tapped away unread by %s', (_, others, pause) => {
  const news = control('news', node => node.detach(), 600);
  news.getComponent(Button)!.leadsOn = true;
  pages.add(control('claim', () => popups.add(news)));
  expect(tap(QUICK, 0, ...others)).toEqual(['claim']);
  game.run(pause - QUICK);
  expect(tap(0, 0)).toEqual(['claim', 'news']);
});

describe('quick taps all count', () => {
  const close = (window: Node) => window.detach();

  test('on one button, on the next of a row that moves up, and on what the first has bared', () => {
    pages.add(control('upgrade'));
    expect(tap(3, 0, 0, 0)).toEqual(['upgrade', 'upgrade', 'upgrade']);

    pressed.length = 0;
    const next = control('next');
    next.x = 100;
    const first = control('first', node => {
      node.destroy();
      next.x = 0;
    });
    popups.add(first);
    popups.add(next);
    expect(tap(3, 0, 0)).toEqual(['first', 'next']);

    game.run(2 * QUICK);
    pressed.length = 0;
    next.detach();
    const page = pages.add(<node size={[600, 600]} />);
    page.add(control('find'));
    page.add(control('brick', close));
    expect(tap(3, 0, 0)).toEqual(['brick', 'find']);
  });

  test('on news that lie on each other or follow each other, and on a window that comes again', () => {
    const news = (name: string, act: (node: Node) => void) => {
      const node = control(name, act, 600);
      node.getComponent(Button)!.leadsOn = true;
      return node;
    };
    let levels = 2;
    const levelUp = control(
      'level up',
      node => {
        close(node);
        if (--levels > 0) popups.add(node);
      },
      600,
    );
    pages.add(control('below'));
    popups.add(news('partner', close));
    popups.add(news('reward', close));
    popups.add(levelUp);
    expect(tap(6, 0, 0, 0)).toEqual(['level up', 'level up']);
    game.run(2 * QUICK);
    expect(tap(6, 0, 0, 0)).toEqual(['level up', 'level up', 'reward', 'partner']);
  });

  test('at another place, with another finger', () => {
    pages.add(control('below'));
    popups.add(control('window', close, 600));
    expect(tap(3, 200, 0)).toEqual(['window', 'below']);
  });
});

test('who draws his finger over a list, where he has just closed a window, moves it', () => {
  const list = pages.add(
    <ScrollView size={[300, 400]}>
      <node link="content" size={[300, 2000]} anchor={[0.5, 1]} />
    </ScrollView>,
  );
  popups.add(control('window', window => window.detach(), 600));
  tap(QUICK, 0);
  const { touches } = game.engine;
  touches.start(1, { x: 0, y: 0 });
  for (let y = 0; y <= 200; y += 20) touches.move(1, { x: 0, y });
  touches.end(1, { x: 0, y: 200 });
  expect(list.getComponent(ScrollView)!.offset).toBeGreaterThan(80);
});

function fade(window: Node): void {
  tween(window)
    .to(0.15, { opacity: 0 })
    .call(() => window.destroy())
    .start();
}
