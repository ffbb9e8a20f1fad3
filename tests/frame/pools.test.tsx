import { beforeEach, describe, expect, it } from 'vitest';
import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { Resources } from '#engine/resources/Resources';
import { tween } from '#engine/time/Tweens';
import { vell } from '#frame/vell';
import { startHeadless } from './headless';

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless();
});

describe('the effect pool', () => {
  let parent: Node;
  let told: string[];

  class Spark extends Component {
    override onEnable() {
      told.push(`lit at ${this.node.x}`);
    }
  }

  beforeEach(() => {
    told = [];
    parent = Engine.running.tree.root.add(<node />);
    Resources.running.source.prefab = path => (path === 'spark' ? () => <Spark /> : null);
  });

  function show(x: number, path = 'spark'): Node | null {
    let shown: Node | null = null;
    vell.pool.loadAndShow(
      path,
      parent,
      node => {
        node.x = x;
        shown = node;
      },
      () => told.push('failed'),
    );
    expect(shown, 'never inside the call').toBe(null);
    game.pass(1 / 60);
    return shown;
  }

  it('sets nodes up before they begin, and uses them again', () => {
    const first = show(1)!;
    vell.pool.put(first);
    vell.pool.put(first);
    expect([first.parent, vell.pool.getCount('spark')]).toEqual([null, 1]);
    expect(show(2)).toBe(first);
    expect(show(3)).not.toBe(first);
    expect(told).toEqual(['lit at 1', 'lit at 2', 'lit at 3']);
  });

  it('lets nothing of one life reach into the next', () => {
    const node = show(0)!;
    tween(node).to(1, { x: 500 }).start();
    node.getComponent(Spark)!.scheduleOnce(() => told.push('late'), 0.1);
    vell.pool.put(node);
    show(7);
    game.pass(1);
    expect([node.x, told]).toEqual([7, ['lit at 0', 'lit at 7']]);
  });

  it('hands nothing out without a prefab, or to a parent that has gone', () => {
    show(1, 'no such thing');
    vell.pool.loadAndShow(
      'spark',
      parent,
      () => told.push('ready'),
      () => told.push('failed'),
    );
    parent.destroy();
    game.pass(1 / 60);
    expect([told, vell.pool.getCount('spark')]).toEqual([['failed', 'failed'], 1]);
  });

  it('drops what comes back after it was emptied', () => {
    const node = show(1)!;
    vell.pool.release();
    vell.pool.put(node);
    expect([node.isValid, vell.pool.getCount('spark')]).toEqual([false, 0]);
  });
});

describe('sounds', () => {
  const play = (path: string, times: number) => {
    for (let i = 0; i < times; i++) vell.audio.playEffect(path);
  };
  const heard = () => game.speakers.heard.splice(0).length;

  it('leave room for each other, and give it back when they end or are stopped', () => {
    play('hit', 5);
    expect(heard()).toBe(4);
    game.pass(1.1);
    play('hit', 5);
    expect(heard()).toBe(4);
    vell.audio.stopEffect();
    for (const path of ['a', 'b', 'c', 'd']) play(path, 4);
    expect(heard()).toBe(11);
  });

  it('are silent while switched off, and the music comes back by itself', () => {
    vell.audio.musicOn = vell.audio.effectOn = false;
    vell.audio.playMusicLoop('audios/bg/home');
    play('hit', 1);
    expect([heard(), vell.audio.playingMusicName]).toEqual([0, '']);
    vell.audio.musicOn = true;
    expect([heard(), vell.audio.playingMusicName]).toEqual([1, 'home']);
  });
});
