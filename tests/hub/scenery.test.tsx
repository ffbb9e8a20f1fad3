import { beforeEach, expect, test } from 'vitest';
import { createHeadlessGame, type HeadlessGame } from '#headless';
import { BgItem } from '#hub/scenery/BgItem';

let game: HeadlessGame;
beforeEach(async () => {
  game = await createHeadlessGame();
});

test.each([2, -2])(
  'a tile with speed %i passes by, and begins again after its way without losing the others',
  async speed => {
    const tiles = [0, 750].map(x => game.root.add(<BgItem x={x} moveDic={750} moveSpeed={speed} />));
    await game.run(0.1);
    for (const tile of tiles) tile.getComponent(BgItem)!.play();
    await game.run(1);
    expect(tiles[0].x).toBeCloseTo(-100 * speed);
    await game.run(37);
    expect(Math.abs(tiles[0].x)).toBeLessThan(750);
    expect(tiles[1].x - tiles[0].x).toBeCloseTo(750);
  },
);

test('something glides to a place, tells that it is there, and stops', async () => {
  const stone = game.root.add(<BgItem moveSpeed={3} />);
  let arrivals = 0;
  stone.getComponent(BgItem)!.moveTargetX(300, () => arrivals++);
  await game.run(3);
  expect([Math.round(stone.x), arrivals]).toEqual([-300, 1]);
});
