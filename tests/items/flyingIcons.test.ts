import { expect, it } from 'vitest';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { Resources } from '#engine/resources/Resources';
import { GameItemManager } from '#items/GameItemManager';
import { startHeadless } from '#tests/frame/headless';

it('icons fly one after the other, and the last one reports', () => {
  const game = startHeadless();
  Resources.running.source.prefab = path => (path === 'coin' ? () => new Node('coin') : null);
  const parent = Engine.running.tree.root.add(new Node('popup'));
  let landed = 0;
  const fly = (prefab: string) =>
    GameItemManager.instance.showSkillItem2({ x: 0, y: 0 }, { x: 90, y: 0 }, prefab, parent, () => landed++, 3);
  fly('coin');
  fly('stone');
  game.pass(1.02 + 3 / 60);
  expect([parent.children.length, landed]).toEqual([2, 0]);
  game.pass(0.15);
  expect([parent.children.length, landed]).toEqual([0, 1]);
  expect(game.logs).toEqual(['未找到预制体: stone']);
});
