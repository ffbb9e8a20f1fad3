import { expect, it } from 'vitest';
import { vell } from '#frame/vell';
import { OptionsDataManager } from '#hub/settings/OptionsDataManager';
import { startHeadless } from '#tests/frame/headless';

it('the player hears what he chose, now and next time', () => {
  const game = startHeadless();
  const heard = () => [vell.audio.musicVolume, vell.audio.effectVolume, vell.audio.musicOn, vell.audio.effectOn];
  OptionsDataManager.getInstance().SetMusicVolume(130);
  OptionsDataManager.getInstance().SetSoundVolume(25);
  OptionsDataManager.getInstance().SetSoundEffectStatus(false);
  expect(heard()).toEqual([1, 0.25, true, false]);
  game.restart();
  OptionsDataManager.getInstance().apply();
  expect(heard()).toEqual([1, 0.25, true, false]);
});
