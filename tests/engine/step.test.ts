import { expect, test } from 'vitest';
import { Component } from '#engine/Component';
import { Align } from '#engine/controls/Align';
import { Node } from '#engine/Node';
import { Resources } from '#engine/resources/Resources';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { Skeleton } from '#engine/skeleton/Skeleton';
import { tween } from '#engine/time/Tweens';
import { freshEngine } from './support';

const bell = new Skeleton('bell', {
  bones: [{ name: 'root' }],
  slots: [],
  skins: [],
  events: { ring: {} },
  animations: { idle: { events: [{ time: 0, name: 'ring' }] } },
});

test('everything within a step happens in the order that game code relies on', () => {
  const { engine, root, run } = freshEngine();
  Resources.running.source.skeleton = () => bell;
  const log: string[] = [];

  class Witness extends Component {
    override start() {
      log.push('start');
    }
    override update() {
      log.push('update');
    }
    override lateUpdate() {
      log.push('lateUpdate');
      root.width += 100;
    }
  }
  const ground = new Node();
  ground.addComponent(BoxSensor);
  const sign = new Node();
  sign.addComponent(Align).edges = { right: 0 };

  const arrived = (node: Node) => {
    log.push('load');
    const witness = root.add(node).addComponent(Witness);
    node.addComponent(BoxSensor).onBegin = () => log.push('sensor');
    witness.scheduleOnce(() => log.push('schedule'));
    tween(node)
      .call(() => log.push('tween'))
      .start();
    const puppet = node.addComponent(Puppet);
    puppet.onEvent = () => log.push('skeleton');
    puppet.skeleton = 'bell';
    puppet.play('idle');
  };
  root.add(ground);
  root.add(sign);
  run();
  engine.loads.ask(() => new Node(), arrived, log.push);
  run();
  expect(log).toEqual(['load', 'start', 'sensor', 'update', 'schedule', 'tween', 'skeleton', 'lateUpdate']);
  expect(sign.x, 'alignments follow in the same step').toBe(root.width / 2);
});
