import { beforeEach, expect, it } from 'vitest';
import { ScrollView } from '#engine/controls/ScrollView';
import { Engine } from '#engine/Engine';
import { LoopList } from '#frame/spare/LoopList';
import { ShowNode } from '#frame/spare/ShowNode';
import { TweenExtension } from '#frame/spare/TweenExtension';
import { startHeadless } from './headless';

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless();
});

it('a list of things that differ in size shows what is in view, and stays calm when something before it changes', () => {
  class Row extends ShowNode {}
  const node = Engine.running.tree.root.add(
    <ScrollView size={[200, 300]}>
      <node link="content" size={[200, 0]} anchor={[0.5, 1]} />
    </ScrollView>,
  );
  const view = node.getComponent(ScrollView)!;
  const list = new LoopList(view);
  const datum = (name: string, height: number) => ({ name, size: { width: 200, height } });
  const seen = () => list.itemCells.filter(cell => cell.showNode).map(cell => cell.data.name);
  const many = Array.from({ length: 50 }, (_, i) => datum(`${i}`, i % 2 ? 100 : 50));
  list.initData(many, () => <Row />, { width: 200, height: 100 });
  expect([view.content.height, seen()]).toEqual([3750, ['0', '1', '2', '3', '4']]);

  view.offset = 1510;
  expect(seen()).toEqual(['20', '21', '22', '23', '24']);
  list.insertData(datum('new', 400), 3);
  expect([view.offset, seen()]).toEqual([1910, ['20', '21', '22', '23', '24']]);

  list.removeData(21);
  game.pass(0.4);
  expect([list.datas.length, seen()]).toEqual([50, ['21', '22', '23', '24', '25']]);
});

it('a shaken node comes to rest where it was', () => {
  const node = Engine.running.tree.root.add(<node x={5} />);
  TweenExtension.AddShake(node);
  game.pass(0.1);
  expect(node.x).toBeCloseTo(35, 0);
  game.pass(0.5);
  expect(node.x).toBeCloseTo(5, 5);
});
