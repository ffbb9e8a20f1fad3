import { GameContents } from '#frame/GameContents';
import type { Game } from '#game';
import { prepareRecords } from '#startup/prepareRecords';

/** Brings a game past its start, with nothing on the screen yet: any part of it can be shown then. */
export async function launched({ services }: Game, language = 'en'): Promise<void> {
  await new Promise<boolean>(done => services.language.setLanguage(language, done));
  await Promise.all([GameContents.load(), services.language.loadFont('all')]);
  services.storage.setUser(1);
  prepareRecords();
}
