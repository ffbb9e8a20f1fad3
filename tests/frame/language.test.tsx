import { beforeEach, expect, it } from 'vitest';
import { Engine } from '#engine/Engine';
import type { PictureInfo } from '#engine/resources/Manifest';
import { Resources } from '#engine/resources/Resources';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { LanguageLabel } from '#frame/language/LanguageLabel';
import { LanguageManager } from '#frame/language/LanguageManager';
import { LanguageSprite } from '#frame/language/LanguageSprite';
import { provideServices, vell } from '#frame/vell';
import { startHeadless } from './headless';

let game: ReturnType<typeof startHeadless>;
let language: LanguageManager;

beforeEach(() => {
  game = startHeadless();
  language = new LanguageManager();
  provideServices({ language });
});

/** Lets loads arrive and waiting code go on. */
async function settle() {
  for (let i = 0; i < 5; i++) {
    game.pass(1 / 60);
    await new Promise(setImmediate);
  }
}

async function speak(code: string) {
  const heard: boolean[] = [];
  language.setLanguage(code, changed => heard.push(changed));
  await settle();
  return heard;
}

it('speaks what was chosen last, stores it, and falls back on English', async () => {
  expect(await speak('zh_TW')).toEqual([true]);
  expect([language.current, game.device.get('myLanguage')]).toEqual(['zh_tw', 'zh_tw']);
  expect(await speak('zh_tw')).toEqual([false]);

  language.setLanguage('en');
  language.setLanguage('zh_tw');
  await settle();
  expect([language.current, game.device.get('myLanguage')]).toEqual(['zh_tw', 'zh_tw']);

  await speak('fr');
  expect(language.current).toBe('en');
});

it('brings no more letters of a language once another one was chosen', async () => {
  const brought: string[] = [];
  Resources.running.source.fetch = paths => void brought.push(...paths);
  await speak('zh');
  language.setLanguage('en');
  language.loadFont('all');
  await settle();
  expect(brought).toEqual(['font/mavu_en/all', 'font/mavu_en/all']);
});

it('changes every text and picture on the screen', async () => {
  const known: Record<string, Partial<PictureInfo>> = {
    'Texture/Hint/words': { width: 300, height: 80 },
    'Texture_en/Hint/words': { width: 500, height: 60 },
  };
  Resources.running.source.picture = path => (known[path] as PictureInfo) ?? null;
  const screen = (
    <node>
      <Label with={[LanguageLabel, { dataID: 'UIMessage_1' }]} />
      <Label with={[LanguageLabel, { dataID: 'no such text' }]} />
      <Sprite with={[LanguageSprite, { dataID: 'Hint/words' }]} />
    </node>
  );
  await speak('zh');
  Engine.running.tree.root.add(screen);
  const shown = () => [
    ...screen.getComponentsInChildren(Label).map(label => label.text),
    screen.getComponentInChildren(Sprite)!.picture,
    screen.getComponentInChildren(Sprite)!.node.width,
  ];
  expect(shown()).toEqual([vell.language.getLangByID('UIMessage_1'), 'no such text', 'Texture/Hint/words', 300]);
  expect(shown()[0]).toBe('确定');
  await speak('en');
  expect(shown()).toEqual(['Confirm', 'no such text', 'Texture_en/Hint/words', 500]);
});
