import firstTexts from '#config/firstTexts';
import { Engine } from '#engine/Engine';
import { GameContents } from '#frame/GameContents';
import type { LanguageService } from '#frame/services/LanguageService';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { Localised } from './Localised';

/** The language the game speaks, and all its texts. */
export class LanguageManager implements LanguageService {
  languages: readonly string[] = ['zh', 'zh_tw', 'en'];
  private fallback = 'en';

  private shown = '';
  /** The player's last choice; it is shown as soon as it has loaded. */
  private chosen = '';

  get current(): string {
    return this.shown;
  }

  /** What is spoken in place of a language that there is not; English unless somebody says so. */
  set default(code: string) {
    this.fallback = code || 'en';
  }

  isExist(code: string): boolean {
    return this.languages.includes(code);
  }

  /** The language after this one; the first follows the last. */
  getNextLang(): string {
    return this.languages[(this.languages.indexOf(this.shown) + 1) % this.languages.length];
  }

  /** `done` hears whether this choice is what is shown now: not when it was so already, nor when a later choice won. */
  async setLanguage(code: string, done: (changed: boolean) => void = () => {}): Promise<void> {
    const chosen = this.supported(code);
    if (chosen === this.chosen) return done(false);
    this.chosen = chosen;
    vell.storage.set('myLanguage', chosen);
    // The loading screen stands before there is any font; later a language comes with all its letters.
    if (this.shown !== '') await this.loadFont('all', chosen);
    if (chosen !== this.chosen) return done(false);
    this.shown = chosen;
    vell.log.info(`The game speaks "${chosen}"`);
    for (const part of Engine.running.tree.root.getComponentsInChildren(Localised)) part.language();
    vell.message.dispatchEvent(GameEvent.Event_TextChange);
    done(true);
  }

  getLangByID(key: string): string {
    return this.textOf(key) ?? key;
  }

  hasText(key: string): boolean {
    return this.textOf(key) !== undefined;
  }

  /** Pictures, figures and fonts that differ by language lie in a folder of their own: "Texture", "Texture_en". */
  pathOf(stem: string, language = this.shown): string {
    return language === '' || language === 'zh' ? stem : `${stem}_${language}`;
  }

  loadFont(letters: 'first' | 'all', language = this.chosen): Promise<void> {
    const font = this.pathOf('font/mavu', language) + (letters === 'all' ? '/all' : '');
    return new Promise(done => {
      vell.res.load([font], done, reason => {
        vell.log.warn(`The font of "${language}" can't be loaded: ${reason}`);
        done();
      });
    });
  }

  private supported(code: string): string {
    const wanted = code.toLowerCase();
    if (this.isExist(wanted)) return wanted;
    vell.log.warn(`The game does not speak "${code}" and takes "${this.fallback}" instead`);
    return this.fallback;
  }

  private textOf(key: string): string | undefined {
    return (GameContents.texts ?? firstTexts)[key]?.[this.shown as 'zh'];
  }
}
