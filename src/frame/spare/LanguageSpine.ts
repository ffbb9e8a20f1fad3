import { Puppet } from '#engine/skeleton/Puppet';
import { Localised } from '#frame/language/Localised';
import { vell } from '#frame/vell';

/** Gives the figure beside it the look of the current language; for figures with words in them. */
export class LanguageSpine extends Localised {
  defaultAnimation = '';
  isLoop = true;
  private figure = '';
  private asked = '';

  /** The path within the figures of a language. */
  get dataID(): string {
    return this.figure;
  }
  set dataID(figure: string) {
    this.figure = figure;
    this.language();
  }

  language(): void {
    const puppet = this.getComponent(Puppet);
    const path = `${vell.language.pathOf('spine')}/${this.figure}`;
    if (!puppet || this.figure === '' || path === this.asked) return;
    this.asked = path;
    const show = () => {
      if (path !== this.asked || !this.isValid) return;
      const animation = this.defaultAnimation || puppet.animation;
      puppet.skeleton = path;
      if (animation) puppet.play(animation, { loop: this.isLoop });
    };
    vell.res.load([path], show, () => vell.log.error(`[LanguageSpine] 资源不存在 ${path}`));
  }
}
