import { beforeEach, expect, test } from 'vitest';
import { Align } from '#engine/controls/Align';
import { Button } from '#engine/controls/Button';
import { Layout } from '#engine/controls/Layout';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { ScrollView } from '#engine/controls/ScrollView';
import { Slider } from '#engine/controls/Slider';
import { Toggle, ToggleGroup } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { freshEngine } from './support';

let game: ReturnType<typeof freshEngine>;
beforeEach(() => {
  game = freshEngine();
});
const drag = (...places: [number, number][]) => {
  const { touches } = game.engine;
  places.forEach(([x, y], i) => (i === 0 ? touches.start(1, { x, y }) : touches.move(1, { x, y })));
  touches.end(1, { x: places.at(-1)![0], y: places.at(-1)![1] });
};

test('a button answers a tap while the battle stands still, not a slip, and not when it is off', () => {
  const node = game.root.add(<Button size={[100, 60]} />);
  const button = node.getComponent(Button)!;
  const clicks: string[] = [];
  button.onClick(() => clicks.push('sound'));
  button.onClick(() => clicks.push('action'));
  game.engine.time.hold('pause');
  game.engine.touches.start(1, { x: 0, y: 0 });
  game.run(10);
  expect(node.scaleX).toBeCloseTo(0.95);
  game.engine.touches.end(1, { x: 5, y: 5 });
  expect(clicks).toEqual(['sound', 'action']);
  game.run(3);
  drag([0, 0]);
  game.run(20);
  expect(node.scaleX, 'quick taps do not shrink it for good').toBeCloseTo(1);

  clicks.length = 0;
  drag([0, 0], [300, 0]);
  button.interactable = false;
  drag([0, 0]);
  expect(clicks).toEqual([]);
});

test('a button that is touched while it grows comes to its full size', () => {
  const node = game.root.add(<Button size={[100, 60]} scale={0} />);
  tween(node)
    .to(0.3, { scale: { x: 1, y: 1 } })
    .start();
  game.run(15);
  drag([0, 0]);
  game.run(30);
  expect(node.scale).toEqual({ x: 1, y: 1 });
  game.engine.touches.start(1, { x: 0, y: 0 });
  game.run(10);
  expect(node.scaleX).toBeCloseTo(0.95);
});

test('of grouped toggles one is on; changes are told once', () => {
  const log: string[] = [];
  const tab = (name: string, x: number) => (
    <Toggle name={name} x={x} size={[50, 50]}>
      <node link="lit" />
    </Toggle>
  );
  const group = game.root.add(
    <ToggleGroup>
      {tab('a', 0)}
      {tab('b', 100)}
    </ToggleGroup>,
  );
  const [a, b] = group.getComponentsInChildren(Toggle);
  for (const toggle of [a, b]) toggle.onChange(on => log.push(`${toggle.node.name} ${on}`));
  a.checked = true;
  drag([100, 0]);
  drag([100, 0]);
  expect(log).toEqual(['a true', 'b true', 'a false']);
  expect([a.lit!.active, b.lit!.active]).toEqual([false, true]);
});

test('a list scrolls with the finger, rolls on, comes back from its end, and stays where it is told to', () => {
  const clicks: string[] = [];
  const view = game.root
    .add(
      <ScrollView size={[200, 300]}>
        <node link="content" size={[200, 900]}>
          <Button size={[200, 100]} y={400} />
        </node>
      </ScrollView>,
    )
    .getComponent(ScrollView)!;
  view.content.getComponentInChildren(Button)!.onClick(() => clicks.push('row'));
  game.run();
  expect(view.content.y, 'the first row stands at the top').toBe(-300);
  drag([0, 100], [0, 130], [0, 160]);
  expect(view.offset).toBeCloseTo(60);
  expect(clicks).toEqual([]);
  game.run(120);
  expect(view.offset).toBeGreaterThan(70);
  drag([0, 0], [0, 4]);
  game.run(60);

  view.scrollTo(5000);
  expect(view.offset).toBe(600);
  drag([0, -100], [0, 100]);
  expect(view.offset).toBeGreaterThan(600);
  game.run(90);
  expect(view.offset).toBeCloseTo(600);
  view.scrollTo(0, 0.5);
  game.run(31);
  expect(view.offset).toBe(0);
  drag([0, 100]);
  expect(clicks).toEqual(['row']);
});

test('bars show what they are given, whatever it is', () => {
  const bar = (
    <ProgressBar>
      <Sprite link="bar" size={[200, 20]} />
    </ProgressBar>
  ).getComponent(ProgressBar)!;
  const cases: [number, number, number, boolean][] = [
    [0.5, 0.5, 100, true],
    [7, 1, 200, true],
    [0.01, 0.01, 20, true],
    [0, 0, 20, false],
    [Number.NaN, 0, 20, false],
  ];
  for (const [given, value, width, seen] of cases) {
    bar.value = given;
    expect([bar.value, bar.bar.node.width, bar.bar.node.active], String(given)).toEqual([value, width, seen]);
  }
});

test('a slider follows the finger', () => {
  const slider = game.root
    .add(
      <Slider size={[200, 40]}>
        <node link="knob" />
      </Slider>,
    )
    .getComponent(Slider)!;
  const told: number[] = [];
  slider.onSlide(value => told.push(value));
  slider.value = 0.2;
  drag([0, 0], [50, 0], [500, 0]);
  expect(told).toEqual([0.5, 0.75, 1]);
  expect(slider.knob.x).toBe(100);
});

const places = (node: Node) => node.children.map(({ x, y }) => [x, y]);

test('layouts place what is shown, and alignments follow a window that changes its size', () => {
  const box = (size: [number, number], hidden = false) => <node size={size} active={!hidden} />;
  const row = game.root.add(
    <Layout gap={10}>
      {box([40, 40])}
      {box([99, 99], true)}
      {box([20, 60])}
    </Layout>,
  );
  game.run();
  expect(places(row).filter((_, i) => i !== 1)).toEqual([
    [-15, 0],
    [25, 0],
  ]);
  row.children[1].active = true;
  game.run();
  expect(row.width).toBe(179);

  const shelf = game.root.add(
    <Layout direction="wrap" justify="start" gap={10} width={100} anchor={[0, 1]}>
      {[1, 2, 3].map(() => box([45, 30]))}
    </Layout>,
  );
  game.run();
  expect(places(shelf)).toEqual([
    [22.5, -15],
    [77.5, -15],
    [22.5, -55],
  ]);
  expect(shelf.height).toBe(70);

  const screen = game.root.add(
    <node size={[750, 1334]}>
      <node name="bar" height={100} edges={{ left: 0, right: 0, bottom: 0 }} />
      <node name="corner" size={[50, 50]} with={[Align, { edges: { right: 10, top: 20 } }]} />
    </node>,
  );
  game.run();
  screen.size = { width: 1000, height: 1500 };
  game.run();
  const bar = screen.find('bar')!;
  const corner = screen.find('corner')!;
  expect([bar.width, bar.x, bar.y]).toEqual([1000, 0, -700]);
  expect([corner.x, corner.y]).toEqual([465, 705]);
});

test('texts break between words and between characters, or become smaller', () => {
  const label = (<Label fontSize={20} maxWidth={100} text="打不过？再打一次。" />).getComponent(Label)!;
  const lines = () => label.lines.map(({ spans }) => spans.map(({ text }) => text).join(''));
  expect(lines()).toEqual(['打不过？', '再打一次。']);
  label.text = '师姐最会做饭';
  expect(lines(), 'no letter alone').toEqual(['师姐最会', '做饭']);
  label.text = 'Sleeps 12 s more';
  expect(lines(), 'a number keeps its unit').toEqual(['Sleeps', '12 s more']);
  label.text = 'Lost? Then again.';
  expect(lines()).toEqual(['Lost?', 'Then', 'again.']);
  label.shrink = true;
  expect(lines()).toHaveLength(1);
  expect(label.node.width).toBeCloseTo(100);
  label.foldsBelow = 0.8;
  expect(lines(), 'two even lines rather than tiny letters').toEqual(['Lost? Then', 'again.']);
  expect(label.node.width).toBeCloseTo(100);
  label.text = 'Lost, too.';
  expect(lines(), 'slightly smaller ones can still be read').toHaveLength(1);
  label.text = 'Earth-shattering';
  expect(lines(), 'a long name parts at its hyphen').toEqual(['Earth-', 'shattering']);
});
