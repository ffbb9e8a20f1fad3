import { beforeEach, expect, it } from 'vitest';
import { ScrollView } from '#engine/controls/ScrollView';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { LoopList } from '#frame/spare/LoopList';
import { RenderAlternative } from '#frame/spare/RenderAlternative';
import { ShowNode } from '#frame/spare/ShowNode';
import { TweenExtension } from '#frame/spare/TweenExtension';
import { startHeadless } from './headless';

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless();
});

const openView = () =>
  Engine.running.tree.root
    .add(
      <ScrollView size={[200, 300]}>
        <node link="content" size={[200, 0]} anchor={[0.5, 1]} />
      </ScrollView>,
    )
    .getComponent(ScrollView)!;

it('a list of things that differ in size shows what is in view, and stays calm when something before it changes', () => {
  class Row extends ShowNode {}
  const view = openView();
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

it('a list of eight cells shows all of fifty data, one after the other, and back', () => {
  const drawn: Node[] = [];
  class Row extends ShowNode {
    override onLoad(): void {
      drawn.push(this.node);
    }
  }
  const view = openView();
  const layer = Engine.running.tree.root.add(<node />);
  const list = new LoopList(view, { cellMaxNum: 8, renderLayer: layer });
  const row = () => (
    <Row>
      <Label text="?" x={30} with={RenderAlternative} />
    </Row>
  );
  list.initData(
    Array.from({ length: 50 }, (_, i) => ({ i, size: { width: 200, height: i % 2 ? 100 : 60 } })),
    row,
    { width: 200, height: 100 },
  );
  const walk = (step: number) => {
    const met = new Set<number>();
    const places = new Map<number, number>();
    for (let i = 0; i < 200; i++) {
      view.offset += step;
      for (const cell of list.itemCells.filter(cell => cell.showNode)) {
        const { i } = cell.data;
        const { y } = cell.node.worldPosition;
        // Nothing in sight ever jumps.
        expect(y).toBeCloseTo((places.get(i) ?? y - step) + step);
        places.set(i, y);
        met.add(i);
      }
    }
    return [met.size, list.itemCells.length];
  };
  expect(walk(20)).toEqual([50, 8]);
  expect(walk(-20)).toEqual([50, 8]);
  expect(drawn.length).toBeLessThan(8);
  game.pass(0.1);
  // Their words stand in the layer, at the same places.
  const heights = (nodes: Node[]) => nodes.map(node => Math.round(node.worldPosition.y)).sort();
  const words = layer.children.filter(node => node.active);
  expect(heights(words)).toEqual(heights(drawn.filter(node => node.activeInTree)));
  expect(words.every(node => node.getComponent(Label))).toBe(true);
});

it('a shaken node comes to rest where it was', () => {
  const node = Engine.running.tree.root.add(<node x={5} />);
  TweenExtension.AddShake(node);
  game.pass(0.1);
  expect(node.x).toBeCloseTo(35, 0);
  game.pass(0.5);
  expect(node.x).toBeCloseTo(5, 5);
});
