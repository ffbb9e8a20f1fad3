import { beforeEach, expect, test } from 'vitest';
import type { Node } from '#engine/Node';
import { Mask } from '#engine/visuals/Mask';
import { freshEngine } from './support';

let game: ReturnType<typeof freshEngine>;
let log: string[];
beforeEach(() => {
  game = freshEngine();
  log = [];
});

const listen = (node: Node, through = false) =>
  game.engine.touches.listen(
    node,
    touch => log.push(`${node.name} ${touch.phase}`),
    () => through,
  );
const tap = (x: number, y: number) => {
  game.engine.touches.start(1, { x, y });
  game.engine.touches.end(1, { x, y });
  return log.splice(0).join(', ');
};

test('the topmost listener takes the touch, with the nodes it stands in; others let it through', () => {
  const below = game.root.add(<node name="below" size={[100, 100]} />);
  const list = game.root.add(
    <node name="list" size={[100, 100]}>
      <node name="picture" size={[100, 100]} />
      <node name="button" size={[20, 20]} />
    </node>,
  );
  for (const node of [below, list, list.find('button')!]) listen(node);
  expect(tap(0, 0)).toBe('button start, list start, button end, list end');
  expect(tap(40, 0)).toBe('list start, list end');
  expect(tap(60, 0)).toBe('');

  const catcher = game.root.add(<node name="catcher" size={[100, 100]} />);
  listen(catcher, true);
  expect(tap(40, 0)).toBe('catcher start, list start, catcher end, list end');
  below.priority = 1;
  expect(tap(40, 0), 'drawing order decides').toBe('below start, below end');
});

test('a mask cuts touches off', () => {
  const list = game.root.add(
    <Mask name="mask" size={[40, 40]}>
      <node name="row" size={[200, 20]} />
    </Mask>,
  );
  listen(list.find('row')!);
  expect(tap(0, 0)).toBe('row start, row end');
  expect(tap(60, 0)).toBe('');
});

test('a list that begins to scroll takes the touch from the button; a button that goes away hears of the end', () => {
  const list = game.root.add(
    <node name="list" size={[100, 100]}>
      <node name="button" size={[20, 20]} />
    </node>,
  );
  const button = list.find('button')!;
  const { touches } = game.engine;
  listen(button);
  touches.listen(list, touch => touch.phase === 'move' && touch.capture());
  touches.start(1, { x: 0, y: 0 });
  touches.move(1, { x: 0, y: 9 });
  touches.end(1, { x: 0, y: 9 });
  expect(log.splice(0)).toEqual(['button start', 'button move', 'button cancel']);

  touches.start(1, { x: 0, y: 0 });
  button.active = false;
  touches.end(1, { x: 0, y: 0 });
  expect(log).toEqual(['button start', 'button cancel']);
});
