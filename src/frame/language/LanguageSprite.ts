import { Sprite } from '#engine/visuals/Sprite';
import { vell } from '#frame/vell';
import { Localised } from './Localised';

/** Gives the sprite beside it the picture of the current language; for pictures with words in them. */
export class LanguageSprite extends Localised {
  /** Makes the node as large as the picture. */
  isRawSize = true;
  private picture = '';

  /** The path within the pictures of a language: "VIPPrivilege/viptc_zi_2". */
  get dataID(): string {
    return this.picture;
  }
  set dataID(picture: string) {
    this.picture = picture;
    this.language();
  }

  language(): void {
    const sprite = this.getComponent(Sprite);
    if (!sprite || this.picture === '') return;
    const path = `${vell.language.pathOf('Texture')}/${this.picture}`;
    if (!vell.res.picture(path)) {
      vell.log.error(`[LanguageSprite] There is no picture "${path}"`);
      return;
    }
    sprite.rawSize = this.isRawSize;
    sprite.picture = path;
  }
}
