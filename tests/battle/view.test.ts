import { beforeEach, describe, expect, it } from 'vitest';
import { BattleWorld } from '#battle/BattleWorld';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { FollowSlowly } from '#battle/FollowSlowly';
import { floatNumber } from '#battle/floatingTexts/floatingTexts';
import type { UIArtFlutterItem } from '#battle/floatingTexts/UIArtFlutterItem';
import { Parallax } from '#battle/levels/Parallax';
import maps from '#config/game/gk_level_map';
import { Node } from '#engine/Node';
import { Drift } from '#engine/visuals/Drift';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { FlotageType } from '#frame/types/battleKinds';
import { createHeadlessGame, type HeadlessGame } from '#headless';

let game: HeadlessGame;
let hero: Node;
let camera: CameraFollow;
beforeEach(async () => {
  game = await createHeadlessGame();
  camera = CameraFollow.instance;
  hero = BattleWorld.running.add(Object.assign(new Node('hero'), { x: 2000, y: -255 }));
  camera.setTarget(hero);
  camera.setCameraBoundaries(0, 4700);
});

describe('the camera', () => {
  it('comes after the hero, a twentieth of the way in each step, at his height at once', async () => {
    camera.place = { x: 1000, y: 500 };
    await game.run(1 / 60);
    expect(camera.place).toEqual({ x: 1050, y: 0 });
  });

  it('shows nothing beyond the room', async () => {
    hero.x = 4600;
    await game.run(3);
    expect(camera.place.x).toBe(4700 - 375);
    camera.setLensesSize(1334 / 4, 0.1);
    await game.run(3);
    expect(camera.place.x).toBeGreaterThan(4700 - 190);
  });

  it('moves only what is seen, and says where that is', async () => {
    await game.run(3);
    expect(hero.worldPosition).toEqual({ x: 2000, y: -255 });
    const seen = camera.toScreen(hero.worldPosition);
    expect(seen.x).toBeCloseTo(0, 0);
    expect(camera.toBattle(seen)).toEqual(hero.worldPosition);
    expect(game.root.toWorld({ x: 0, y: 0 })).toEqual({ x: 0, y: 0 });
  });

  it('shakes without losing its place, glides, and follows again', async () => {
    await game.run(3);
    const { x } = camera.node;
    camera.shakeCamera();
    await game.run(0.04);
    expect(camera.node.x).not.toBe(x);
    await game.run(0.4);
    expect(camera.node.x).toBeCloseTo(x, 0);

    let there = 0;
    camera.moveToPosition({ x: 3000, y: 0 }, 1000, () => there++);
    await game.run(0.9);
    expect(there).toBe(0);
    await game.run(0.2);
    expect(there).toBe(1);
    await game.run(3);
    expect(camera.place.x).toBeCloseTo(2000, 0);
    camera.moveToPosition(camera.place, 1000, () => there++);
    await game.run(0.02);
    expect(there).toBe(2);
  });

  it('what trails behind somebody goes half of the way in a tenth of a second', async () => {
    const trail = BattleWorld.running.add(new Node());
    trail.addComponent(FollowSlowly).UpdateItem(hero, { x: 0, y: 255 });
    trail.getComponent(FollowSlowly)!.lateUpdate(0.1);
    expect(trail.worldPosition).toEqual({ x: 1000, y: 0 });
  });
});

describe('the scenery', () => {
  it('passes by at its own pace and fills the widest screen, wherever the camera is', async () => {
    const level = BattleWorld.running.add(game.services.res.makeNow('Prefab/Level/map2_1')!);
    const strips = level.getComponentsInChildren(Parallax).filter(({ repeat }) => repeat > 0);
    expect(strips.map(({ factor }) => factor)).toEqual([0.2, 0.6, 1, 1.3]);
    for (const x of [375, 2000, 4400, 9000]) {
      camera.place.x = x;
      for (const strip of strips) {
        strip.lateUpdate();
        const { node, factor, repeat } = strip;
        expect(Math.min(...node.children.map(part => node.x + part.x - part.width / 2))).toBeLessThanOrEqual(x - 500);
        expect(Math.max(...node.children.map(part => node.x + part.x + part.width / 2))).toBeGreaterThanOrEqual(
          x + 500,
        );
        expect(((node.x - x * (1 - factor)) / repeat) % 1).toBeCloseTo(0);
      }
    }
  });

  const places = Object.entries(maps).map(([place, { MapPrefab }]) => [Number(place), MapPrefab] as const);

  it.each(places)('of place %i breathes, with no more than some thirty small things on the screen', (place, map) => {
    const level = BattleWorld.running.add(game.services.res.makeNow(`Prefab/Level/${map}`, place)!);
    const seen = (now: number) =>
      level.getComponentsInChildren(Drift).flatMap(drift =>
        Array.from({ length: drift.count }, (_, i) => drift.at(i, now)).filter(({ x, opacity }) => {
          const place = drift.node.worldPosition.x - drift.node.width / 2 + x;
          return opacity > 0 && Math.abs(place) < 375;
        }),
      );
    for (const now of [1e3, 1.7e9, 1.7e9 + 0.5, 1.7e9 + 8]) {
      expect(seen(now).length).toBeGreaterThan(0);
      expect(seen(now).length).toBeLessThan(36);
    }
    expect(seen(1e3)).not.toEqual(seen(1e3 + 1));
  });

  it('is another one in each of the 36 places', () => {
    const looks = places.map(([place, map]) => {
      const level = game.services.res.makeNow(`Prefab/Level/${map}`, place)!;
      return new Set(level.getComponentsInChildren(Sprite).map(({ picture }) => picture));
    });
    const names = looks.map(pictures => [...pictures].sort().join());
    expect(new Set(names).size).toBe(36);
  });
});

describe('numbers over fighters', () => {
  const make = (value: number, type: FlotageType, prefix: string, isWound = false) => {
    const node = game.root.add(game.services.res.makeNow('Prefab/UI/Common/UIArtFlutterItem')!);
    node.getComponent<UIArtFlutterItem>('UIArtFlutterItem' as any)!.show(value, 0, 1.4, type, prefix, isWound);
    return node;
  };
  const show = (value: number, type: FlotageType, prefix: string) => game.texts(make(value, type, prefix));

  it.each([FlotageType.AttackFont, FlotageType.CritFont])('style %i is red for what the player loses', type => {
    const foot = (isWound: boolean) => {
      const labels = make(5, type, '-', isWound).getComponentsInChildren(Label);
      return labels.find(({ text, node }) => text === '-5' && node.activeInTree)!.gradient!.at(-1);
    };
    expect([foot(true), foot(false) === foot(true)]).toEqual(['#f0413a', false]);
  });

  it.each([
    [9999, ['UIArtFlutterItem_3', '-9999']],
    [12345, ['UIArtFlutterItem_3', '-1.2', 'FloatExtension_4']],
    [99999, ['UIArtFlutterItem_3', '-10.0', 'FloatExtension_4']],
    [1e8, ['UIArtFlutterItem_3', '-1.0', 'FloatExtension_3']],
  ])('%i', (value, texts) => {
    expect(show(value, FlotageType.CritFont, '-')).toEqual(texts);
  });

  it('count in thousands, millions and billions in English', async () => {
    await game.until(new Promise<boolean>(done => game.services.language.setLanguage('en', done)));
    const texts = [12_345, 1.5e6, 2e9].map(value => show(value, FlotageType.AttackFont, '-'));
    expect(texts).toEqual([['-12.3K'], ['-1.5M'], ['-2B']]);
  });

  it('is read at once, since the battle may stand still at this moment', () => {
    const number = make(7, FlotageType.CritFont, '-');
    expect([number.scaleX, ...number.children.map(({ opacity }) => opacity)]).toEqual([1, 255]);
  });

  it('make room for each other when one blow hits two demons on one spot', async () => {
    const number = { value: 2_100_000, type: FlotageType.AttackFont, fontSize: 0, prefix: '-', isWound: false };
    const blows = Array.from({ length: 20 }, () => game.root.add(new Node('texts')));
    for (const texts of [...blows, ...blows]) floatNumber(texts, { x: 0, y: 0 }, number);
    await game.run(1 / 60);
    const gaps = blows.map(({ children: [one, other] }) => Math.hypot(one.x - other.x, 3 * (one.y - other.y)));
    expect(Math.min(...gaps)).toBeGreaterThan(40);
  });

  it('a dodge is a word, whatever the value', () => {
    expect(show(7, FlotageType.DodgeFont, '')).toEqual(['UIArtFlutterItem_1']);
  });
});
