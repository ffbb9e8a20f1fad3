import { beforeEach, expect, test } from 'vitest';
import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { freshEngine } from './support';

let log: string[];
let game: ReturnType<typeof freshEngine>;

class Witness extends Component {
  id = '';
  private say(what: string) {
    log.push(`${this.id} ${what}`);
  }
  override onLoad() {
    this.say('load');
  }
  override onEnable() {
    this.say('enable');
  }
  override start() {
    this.say('start');
  }
  override update() {
    this.say('update');
  }
  override lateUpdate() {
    this.say('late');
  }
  override onDisable() {
    this.say('disable');
  }
  override onDestroy() {
    this.say('destroy');
  }
}

const witness = (id: string, ...children: Node[]) => (
  <Witness name={id} id={id}>
    {children}
  </Witness>
);
const told = () => log.splice(0).join(', ');

beforeEach(() => {
  log = [];
  game = freshEngine();
});

test('callbacks come in the order that screens rely on', () => {
  const family = witness('parent', witness('child'));
  expect(told(), 'a detached node is usable but not alive').toBe('');
  game.root.add(family);
  expect(told(), 'all are loaded before any is enabled').toBe('parent load, child load, parent enable, child enable');
  game.run();
  expect(told()).toBe('parent start, child start, parent update, child update, parent late, child late');

  family.detach();
  expect(told()).toBe('parent disable, child disable');
  game.root.add(family);
  game.run();
  expect(told(), 'a screen from the cache is enabled again, not loaded or started').toBe(
    'parent enable, child enable, parent update, child update, parent late, child late',
  );

  family.destroy();
  expect(told()).toBe('parent disable, child disable, parent destroy, child destroy');
  expect(family.isValid).toBe(false);
  game.run();
  expect(game.root.children).toEqual([]);
});

test('a hidden node lives only when it is shown, and parts can be switched off by themselves', () => {
  const node = witness('a', witness('b'));
  node.active = false;
  game.root.add(node);
  expect(told()).toBe('');
  node.active = true;
  expect(told()).toBe('a load, b load, a enable, b enable');
  node.getComponent(Witness)!.enabled = false;
  game.run();
  expect(told()).toBe('a disable, b start, b update, b late');
  node.active = false;
  node.active = true;
  expect(told()).toBe('b disable, b enable');
});

test('a component may destroy its own node, or move it on, in any callback', () => {
  class Gone extends Witness {
    override onEnable() {
      super.onEnable();
      this.node.destroy();
    }
  }
  game.root.add(<Gone id="x" />);
  game.run(2);
  expect(told()).toBe('x load, x enable, x disable, x destroy');
});

test('components are found by class, by base class and by name', () => {
  class Special extends Witness {}
  const node = (
    <node>
      <Special id="s" />
    </node>
  );
  for (const wanted of [Special, Witness, 'Special', 'Witness'] as any[]) {
    expect((node.getComponentInChildren(wanted) as Witness).id, String(wanted)).toBe('s');
  }
  expect(node.getComponentInChildren(Label)).toBeNull();
});

test('links are filled when a prefab is made, each for the innermost component that asks', () => {
  class Row extends Component.links({ title: Label }) {}
  class Screen extends Component.links({ title: Label, rows: [Row] as const, icon: maybe(Sprite), ground: Node }) {}
  const row = (text: string) => (
    <Row link="rows">
      <Label link="title" text={text} />
    </Row>
  );
  const screen = (
    <node link="ground" with={Screen}>
      <Label link="title" text="Chest" />
      {row('one')}
      {row('two')}
    </node>
  ).getComponent(Screen)!;
  expect(screen.title.text).toBe('Chest');
  expect(screen.rows.map(row => row.title.text)).toEqual(['one', 'two']);
  expect(screen.icon).toBeNull();
  expect(screen.ground).toBe(screen.node);

  expect(() => <node with={Screen} />, 'a missing link').toThrow(/Screen.*"title" is missing/);
  expect(
    () => (
      <node with={Row}>
        <Sprite link="title" />
      </node>
    ),
    'a link of the wrong class',
  ).toThrow(/"title" is no Label/);
});

test('places: y up, anchors as origins, world positions under moved, turned and mirrored parents', () => {
  const hand = new Node('hand');
  const body = (<node x={100} y={50} scale={[-2, 2]} angle={90} />) as Node;
  body.add(hand);
  game.root.add(body);
  hand.position = { x: 10, y: 0 };
  expect(hand.worldPosition.x).toBeCloseTo(100);
  expect(hand.worldPosition.y).toBeCloseTo(30);
  hand.worldPosition = { x: 7, y: 8 };
  body.x += 1;
  expect(hand.worldPosition.x).toBeCloseTo(8);
  expect(hand.worldPosition.y).toBeCloseTo(8);
  const copy = hand.position;
  copy.x = 999;
  expect(hand.x).not.toBe(999);

  const before = hand.worldPosition;
  hand.moveTo(game.root, 0);
  expect(hand.worldPosition.x).toBeCloseTo(before.x);
  expect(game.root.children[0]).toBe(hand);
});

test('a second game knows nothing of the first', () => {
  const first = Engine.running;
  freshEngine();
  expect(Engine.running).not.toBe(first);
});

test('whoever throws stops nobody else, and the error is heard at the end of the step', () => {
  class Faulty extends Component {
    override update() {
      throw new Error('broken');
    }
  }
  game.root.add(<Faulty />);
  game.root.add(witness('neighbour'));
  const action = () => {
    log.push('tween');
    throw new Error('torn');
  };
  tween(game.root)
    .call(action)
    .call(() => log.push('went on'))
    .start();
  expect(() => game.run()).toThrow(/broken.*torn/s);
  expect(told()).toBe('neighbour load, neighbour enable, neighbour start, neighbour update, tween, neighbour late');
  expect(() => game.run()).toThrow('broken');
  expect(told()).toBe('neighbour update, went on, neighbour late');
});
