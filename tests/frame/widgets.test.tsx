import { beforeEach, describe, expect, it } from 'vitest';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { TouchArea } from '#engine/touch/TouchArea';
import { Label } from '#engine/visuals/Label';
import { CenterLayout } from '#frame/widgets/CenterLayout';
import { ComboBox } from '#frame/widgets/ComboBox';
import { ComboBoxItem } from '#frame/widgets/ComboBoxItem';
import { Finger } from '#frame/widgets/Finger';
import { ScrollList } from '#frame/widgets/ScrollList';
import { ScrollListItem } from '#frame/widgets/ScrollListItem';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { Merchant } from '#hub/screens/Merchant';
import { startHeadless } from './headless';

let game: ReturnType<typeof startHeadless>;
const show = (node: Node) => Engine.running.tree.root.add(node);

beforeEach(() => {
  game = startHeadless();
});

describe('a long list', () => {
  class Row extends ScrollListItem {
    says = '';
    onItemRender(datum: number, param: string) {
      this.says = `${param}${datum}`;
    }
  }
  let list: ScrollList;

  /** What can be read from the top to the bottom of the list, with the place of the first row's middle below the top. */
  const seen = () => {
    const { node, content } = list;
    const rows = content.getComponentsInChildren(Row).filter(row => row.node.active);
    const below = (row: Row) => node.height / 2 - node.toLocal(row.node.worldPosition).y;
    return rows
      .filter(row => below(row) > -50 && below(row) < node.height + 50)
      .sort((a, b) => below(a) - below(b))
      .map(row => row.says);
  };

  beforeEach(() => {
    const node = (
      <ScrollList size={[200, 300]} itemPrefab={() => <Row size={[200, 100]} />}>
        <node link="content" size={[200, 0]} anchor={[0.5, 1]} />
      </ScrollList>
    );
    list = node.getComponent(ScrollList)!;
    show(node);
  });

  const data = (count: number) => Array.from({ length: count }, (_, i) => i);

  it('needs five rows for a thousand lines, wherever and however fast it is scrolled', () => {
    list.setDataList(data(1000), undefined, [20, 20, 10], '#');
    expect([list.content.height, seen()]).toEqual([20 + 1000 * 110 - 10 + 20, ['#0', '#1', '#2']]);
    list.offset = 500 * 110 + 20;
    expect(seen()).toEqual(['#500', '#501', '#502']);
    list.offset = list.end;
    expect(seen()).toEqual(['#997', '#998', '#999']);
    expect(list.content.children.length).toBe(5);
  });

  it('shows the newest data only, also when there are fewer of them', () => {
    list.setDataList(data(1000), undefined, undefined, 'a');
    list.offset = 5000;
    list.setDataList(data(2), undefined, undefined, 'b');
    expect(seen()).toEqual(['b0', 'b1']);
    list.setDataList([]);
    expect(seen()).toEqual([]);
  });

  it('shows more when its window grows', () => {
    list.setDataList(data(100), undefined, undefined, '');
    list.node.height = 600;
    game.pass(0.1);
    expect(seen()).toEqual(['0', '1', '2', '3', '4', '5']);
  });

  it.each([
    [0, 0],
    [1, 0],
    [10, 8],
    [98, 97],
    [99, 97],
  ])('goes to row %d by showing row %d first', (index, first) => {
    list.setDataList(data(100), undefined, undefined, '');
    list.scroll2Index(index);
    game.pass(0.2);
    expect(seen()[0]).toBe(`${first}`);
  });
});

it('tells a tab when it is chosen, once, and not while it is locked', () => {
  const chosen: unknown[] = [];
  const toggle = (<ToggleExt />).getComponent(ToggleExt)!;
  toggle.initIndex(3, index => chosen.push(index));
  toggle.addListener(on => chosen.push(on));
  toggle.interactable = false;
  toggle.setOn(true);
  toggle.interactable = true;
  toggle.setOn(true);
  toggle.setOn(true);
  toggle.setOn(false);
  expect(chosen).toEqual([3, true, false]);
});

it('lets the player choose from a list that opens and closes', () => {
  const row = () => (
    <ComboBoxItem size={[200, 40]}>
      <TouchArea link="bg" size={[200, 40]} />
      <Label link="content" />
    </ComboBoxItem>
  );
  const node = show(
    <ComboBox itemPrefab={row}>
      <TouchArea link="background" size={[200, 40]} />
      <Label link="comboLabel" />
      <node link="triangle" />
      <node link="dropDown" y={-100}>
        <node link="vLayoutNode" />
      </node>
      <TouchArea link="closeNode" size={[10, 10]} y={500} />
    </ComboBox>,
  );
  const box = node.getComponent(ComboBox)!;
  const chosen: number[] = [];
  box.setData(['one', 'two']);
  box.setSelectCallback(index => chosen.push(index));
  const tap = (y: number) => {
    Engine.running.touches.start(0, { x: 0, y });
    Engine.running.touches.end(0, { x: 0, y });
  };
  expect([box.getComboboxLabel, box.dropDown.active]).toEqual(['one', false]);
  tap(0);
  expect(box.dropDown.active).toBe(true);
  tap(-100);
  expect([chosen, box.getComboboxLabel, box.dropDown.active]).toEqual([[1], 'two', false]);
  box.setSelectedIndex(7);
  expect(box.getComboboxLabel).toBe('two');
});

it('puts short rows into the middle', () => {
  const icons = () => [1, 2, 3].map(() => <node size={[100, 100]} />);
  const node = show(
    <CenterLayout size={[600, 0]} gap={10}>
      {icons()}
    </CenterLayout>,
  );
  expect(node.children.map(child => child.x)).toEqual([-110, 0, 110]);
});

it('points at something and goes away', () => {
  const hand = show(<Finger />).getComponent(Finger)!;
  hand.MoveFinger({ x: 100, y: 50 });
  game.pass(5.9);
  expect(hand.node.active).toBe(true);
  game.pass(0.2);
  expect(hand.node.active).toBe(false);
});

describe('a speech bubble', () => {
  const dialogue = Object.fromEntries(
    [
      { Des: 'anybody', Type: 1, Music: '', RoleType: ['0'] },
      { Des: 'ox 1', Type: 1, Music: 'moo', RoleType: ['b1'] },
      { Des: 'ox 2', Type: 1, Music: 'moo', RoleType: ['b1'] },
      { Des: 'shop', Type: 3, Music: '', RoleType: ['0'] },
    ].map((row, i) => [i + 1, row]),
  );
  let bubble: Merchant;
  const said = () => {
    const { text, letters } = bubble.dialogueText;
    return bubble.dialogueBg.active ? text.slice(0, letters) : null;
  };

  beforeEach(() => {
    game = startHeadless({ tables: { dialogue } });
    const node = show(
      <Merchant>
        <node link="dialogueBg" size={[260, 10]}>
          <Label link="dialogueText" />
        </node>
      </Merchant>,
    );
    bubble = node.getComponent(Merchant)!;
  });

  it('says the lines of one speaker, one after another, and speaks them', () => {
    expect(said()).toBe(null);
    bubble.updateRoleAndType(1, 'b1');
    game.pass(0.4);
    expect(said()).toMatch(/^ox?$/);
    game.pass(1);
    const first = said();
    expect([first, game.speakers.heard]).toEqual([expect.stringMatching(/^ox [12]$/), ['audios/sfx/moo']]);
    game.pass(6);
    expect(said()).toBe(null);
    game.pass(3);
    expect([said(), said() === first]).toEqual([expect.stringMatching(/^ox [12]$/), false]);
  });

  it('ends when it was told how often, and has nothing to say for strangers', () => {
    let closed = 0;
    bubble.setCount(1);
    bubble.setActive(() => closed++);
    bubble.updateRoleAndType(3);
    game.pass(20);
    expect([said(), closed]).toEqual([null, 1]);
    bubble.updateRoleAndType(3, 'b9');
    game.pass(1);
    expect(said()).toBe(null);
  });
});
