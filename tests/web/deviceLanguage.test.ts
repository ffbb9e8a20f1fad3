/*
 * Checks how the browser's first preferred language becomes a language code of the game.
 */
import { expect, test } from 'vitest';
import { deviceLanguage } from '#web/host/deviceLanguage';

// The script outranks the region: zh-Hant-CN gives zh_tw, though zh-CN gives zh_cn.
test.each([
  ['zh-CN', 'zh_cn'],
  ['zh-Hans-SG', 'zh_cn'],
  ['zh', 'zh'],
  ['zh-HK', 'zh_tw'],
  ['zh-Hant-CN', 'zh_tw'],
  ['en-US', 'en_us'],
  ['fr', 'fr'],
])('a browser that prefers %s speaks %s', (preferred, language) => {
  expect(deviceLanguage([preferred, 'en'])).toBe(language);
});
