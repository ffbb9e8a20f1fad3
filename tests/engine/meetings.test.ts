import { beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { CircleSensor } from '#engine/sensors/CircleSensor';
import type { Sensor, SensorGroup } from '#engine/sensors/Sensor';
import { freshEngine } from './support';

let game: ReturnType<typeof freshEngine>;
let log: string[];
beforeEach(() => {
  game = freshEngine();
  log = [];
});

function sensor(name: string, group: SensorGroup, x: number, type: new () => Sensor = BoxSensor): Sensor {
  const node = new Node(name);
  node.x = x;
  const part = node.addComponent(type);
  part.group = group;
  part.onBegin = (self, other) => log.push(`${self.node.name}+${other.node.name}`);
  part.onEnd = (self, other) => log.push(`${self.node.name}-${other.node.name}`);
  game.root.add(node);
  return part;
}
const report = () => {
  game.run();
  return log.splice(0).join(' ');
};

test('groups decide who meets; beginnings and ends are told once, in the order of appearance', () => {
  const hero = sensor('hero', 'HERO', 0);
  sensor('friend', 'HERO', 10);
  const demon = sensor('demon', 'All', 90);
  sensor('door', 'default', 0);
  expect(report()).toBe(
    'hero+demon demon+hero friend+demon demon+friend hero+door door+hero friend+door door+friend demon+door door+demon',
  );
  expect(report()).toBe('');
  demon.node.x = 105;
  expect(report()).toBe('hero-demon demon-hero demon-door door-demon');
  hero.node.scale = { x: -2, y: 2 };
  expect(report(), 'shapes grow with their node').toBe('hero+demon demon+hero');
  demon.group = 'HERO';
  expect(report(), 'who changes sides parts from his new friends').toBe(
    'friend-demon demon-friend hero-demon demon-hero',
  );
});

test('a field that appears over somebody knows him in the next step, and forgets him when it goes', () => {
  sensor('demon', 'All', 0);
  const blast = sensor('blast', 'HERO', 120, CircleSensor) as CircleSensor;
  blast.enabled = false;
  blast.radius = 100;
  expect(report()).toBe('');
  blast.enabled = true;
  expect(report()).toBe('demon+blast blast+demon');
  blast.enabled = false;
  expect(report()).toBe('demon-blast blast-demon');
});

test('a node that is taken from the pool again begins anew', () => {
  sensor('demon', 'All', 0);
  const shot = sensor('shot', 'HERO', 0);
  report();
  shot.node.active = false;
  shot.node.active = true;
  expect(report()).toBe('demon-shot shot-demon demon+shot shot+demon');
});

test('a shot that goes out with its first hit hits nobody else', () => {
  sensor('first', 'All', 0);
  sensor('second', 'All', 10);
  const shot = sensor('shot', 'HERO', 0);
  shot.onBegin = (self, other) => {
    log.push(`hits ${other.node.name}`);
    self.node.active = false;
  };
  expect(report()).toBe('first+shot hits first');
  expect(report()).toBe('first-shot shot-first');
});

test('turned boxes touch with their corners, not with their bounds', () => {
  const box = sensor('box', 'HERO', 0);
  box.node.angle = 45;
  const far = sensor('far', 'All', 115);
  expect(report()).toBe('box+far far+box');
  far.node.position = { x: 100, y: 100 };
  expect(report()).toBe('box-far far-box');
});
