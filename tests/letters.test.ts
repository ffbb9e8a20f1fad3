import { readFileSync } from 'node:fs';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import type { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Mask } from '#engine/visuals/Mask';
import { TextMeasure } from '#engine/visuals/TextMeasure';
import type { TextStyle } from '#engine/visuals/TextStyle';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { createHeadlessGame } from '#headless';
import { startUp } from '#startup/startUp';
import player from './saves/0.1.0.json';

/** Smaller letters can't be read on a phone. */
const SMALLEST = 18;

const SCREENS = [
  ...[UIID.UIRoleEquip, UIID.UIPropPopup, UIID.UIShoppingMall, UIID.UICampsite, UIID.UILevelSelection],
  ...[UIID.UIPet, UIID.UIOpenPetEgg, UIID.UISkin, UIID.UIRoleGenius, UIID.UIRoleLevelGrowUp, UIID.UIRoleReincarnation],
  ...[UIID.UITaskPopup, UIID.UISignPopup, UIID.UISweepBox, UIID.UIVIPPrivilege, UIID.UIVIPEnjoy, UIID.UISetting],
  ...[UIID.UIChasm, UIID.UITreasureHunt, UIID.UITownTowerMain, UIID.UIRanking, UIID.UILevelAdvanceNotice],
];

/** Measures words with the fonts that the page writes them in. */
class PrintedLetters extends TextMeasure {
  private readonly pen = createCanvas(1, 1).getContext('2d');

  constructor(language: string) {
    super();
    const packed = 'build/resources/';
    const { fonts } = JSON.parse(readFileSync(`${packed}manifest.json`, 'utf8'));
    for (const { family, data } of fonts[language]) GlobalFonts.register(readFileSync(packed + data), family);
  }

  override width(text: string, { font, fontSize }: Pick<TextStyle, 'font' | 'fontSize'>): number {
    this.pen.font = `${fontSize}px ${font}`;
    return this.pen.measureText(text).width;
  }
}

/** Labels whose boxes meet. What lies in a list can end behind its edge, so that only its own neighbours count. */
function covering(labels: readonly Label[]): string[] {
  const listOf = (node: Node | null): Node | null =>
    node === null || node.getComponent(Mask) ? node : listOf(node.parent);
  const boxes = labels.map(({ node, text, lines }) => {
    const { a, b, c, d } = node.worldMatrix;
    // Over and under the letters there is some air.
    const height = (node.height - lines[0].fontSize / 4) * Math.hypot(c, d);
    return { text, list: listOf(node), ...node.middle, width: node.width * Math.hypot(a, b), height };
  });
  return boxes.flatMap((box, i) =>
    boxes
      .slice(i + 1)
      .filter(({ list, x, y, width, height }) => {
        const isBeside = Math.abs(x - box.x) >= (width + box.width) / 2;
        const isBelow = Math.abs(y - box.y) >= (height + box.height) / 2;
        return list === box.list && !isBeside && !isBelow;
      })
      .map(({ text }) => `${box.text} / ${text}`),
  );
}

test('all English words can be read, whatever a month has filled the screens with', async () => {
  const device = new Map(Object.entries(player));
  const measure = new PrintedLetters('font/mavu_en');
  const game = await createHeadlessGame({ date: '2027-01-31 20:00', device, measure });
  startUp();
  await game.run(8);

  const seen = () =>
    game.root.getComponentsInChildren(Label).filter(({ node, text }) => node.activeInTree && text !== '');
  const tiny = () =>
    seen().flatMap(({ node, text, lines }) => {
      const { c, d } = node.worldMatrix;
      const size = lines[0].fontSize * Math.hypot(c, d);
      return size < SMALLEST - 0.01 ? [`${text}: ${size.toFixed(1)}`] : [];
    });
  const chinese = () => seen().flatMap(({ text }) => (/\p{Script=Han}/u.test(text) ? [text] : []));
  expect([tiny(), covering(seen()), chinese()], 'the hub').toEqual([[], [], []]);
  for (const screen of SCREENS) {
    vell.gui.open(screen);
    await game.run(0.5);
    expect(game.texts(vell.gui.get(screen)!).length, UIID[screen]).toBeGreaterThan(5);
    expect([tiny(), covering(seen()), chinese()], UIID[screen]).toEqual([[], [], []]);
    vell.gui.remove(screen);
  }
}, 120_000);
