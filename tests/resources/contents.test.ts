import { beforeAll, describe, expect, test } from 'vitest';
import texts from '#config/game/Language';
import { Button } from '#engine/controls/Button';
import { GameContents } from '#frame/GameContents';
import { createHeadlessGame } from '#headless';
import { findPrefab, prefabPaths } from '#resources/prefabs';
import { Packer, type Report } from '#tools/pack/Packer';
import { missingKeys } from '#tools/texts';
import { existing } from './existing';
import { namedByCode, wordsInCode } from './namedByCode';
import { namedByTables } from './namedByTables';
import { shownByPrefabs } from './shownByPrefabs';

describe('resources', () => {
  let packed: Report;
  let there: Set<string>;
  let named: Map<string, string>;

  beforeAll(async () => {
    packed = await new Packer(process.cwd()).pack();
    await createHeadlessGame();
    there = existing();
    const { tables } = await GameContents.fetch();
    named = new Map([...namedByTables(tables), ...namedByCode(), ...shownByPrefabs(tables)]);
  }, 300_000);

  test('every drawing can be drawn, and every text written', () => {
    expect(packed.faults).toEqual([]);
  });

  test('all that tables, code and prefabs name exists', () => {
    const exists = (name: string) =>
      name.endsWith('*') ? [...there].some(path => path.startsWith(name.slice(0, -1))) : there.has(name);
    const missing = [...named.keys()].filter(name => !exists(name));
    expect(missing.map(name => `${name}, named by ${named.get(name)}`)).toEqual([]);
  });

  test('every button of a prefab has somebody who listens to it', () => {
    // A part takes its link away; one that is left belongs to nobody.
    const dead = prefabPaths().flatMap(path =>
      [...findPrefab(path)!().walk()]
        .filter(node => node.link !== '' && node.getComponent(Button))
        .map(node => `${path}: ${node.link}`),
    );
    expect(dead).toEqual([]);
  });

  test('every text that code and prefabs name is written, in all three languages', () => {
    expect([...missingKeys()]).toEqual([]);
    const holes = Object.entries(texts).filter(([, text]) => Object.values(text).some(words => !words));
    // English leaves out the words before the game's version and above the sums of the treasures.
    expect(holes.map(([key]) => key)).toEqual(['UILoad_2', 'UITreasureHunt_6']);
  });

  test('no picture lies unused', () => {
    const words = wordsInCode();
    const beginnings = [...named.keys()].filter(name => name.endsWith('*')).map(name => name.slice(0, -1));
    const isUsed = (path: string) => {
      const name = path.slice(path.lastIndexOf('/') + 1);
      return (
        named.has(path) ||
        beginnings.some(beginning => path.startsWith(beginning)) ||
        words.has(name) ||
        // A name with a number is put together: "ty_pzk_" and the quality.
        words.has(name.replace(/\d+$/, ''))
      );
    };
    // A picture in another language is used where its twin is.
    const pictures = [...there]
      .filter(path => path.startsWith('Texture'))
      .map(path => path.replace(/^Texture_\w+?\//, 'Texture/'));
    const unused = pictures.filter(path => !isUsed(path));
    expect(unused).toEqual([]);
  });
});
