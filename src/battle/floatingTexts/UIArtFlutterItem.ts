import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { FlotageType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import { ArtFlutterItem } from './ArtFlutterItem';
import { FloatingText } from './FloatingText';

const RISE = 180;
/** Some texts rise higher, out of the crowd. */
const HIGHER: Partial<Record<FlotageType, number>> = {
  [FlotageType.CritFont]: 20,
  [FlotageType.RecoverFont]: 80,
  [FlotageType.ExpFont]: 30,
};

/** A number or a word over a fighter. It has every style and shows one at a time. */
export class UIArtFlutterItem extends FloatingText.links({
  fontFather: Node,
  white: Label,
  critBg: ArtFlutterItem,
  critWoundBg: ArtFlutterItem,
  petBg: ArtFlutterItem,
  blockBg: ArtFlutterItem,
  shieldBg: ArtFlutterItem,
  recoverBg: ArtFlutterItem,
  expBg: ArtFlutterItem,
  attackBg: ArtFlutterItem,
  woundBg: ArtFlutterItem,
  dodgeBg: Node,
  immuneBg: Node,
  energyBg: Node,
  energyFont: maybe(Label),
}) {
  protected override get words(): Node {
    return this.fontFather;
  }

  /** Its node stands where it begins; `fontSize` 0 keeps the style's own. Damage that hurts the player's side is red. */
  show(value: number, fontSize = 0, showTime = 1.4, type = FlotageType.AttackFont, prefix = '', isWound = false): void {
    const style = (isWound && this.wounds[type]) || this.styles[type] || this.unknown(type);
    for (const other of this.fontFather.children) other.active = false;
    if (style instanceof Node) style.active = true;
    else {
      style.node.active = true;
      if (style instanceof ArtFlutterItem) style.setFontContent(fontSize, value, prefix);
      else this.write(style, value, fontSize, prefix);
    }
    if (type === FlotageType.EnergyFont && this.energyFont) this.write(this.energyFont, value, fontSize, prefix);
    this.float(RISE + (HIGHER[type] ?? 0), showTime, 1.3);
  }

  private get styles(): Record<FlotageType, ArtFlutterItem | Label | Node> {
    return {
      [FlotageType.WhiteFont]: this.white,
      [FlotageType.CritFont]: this.critBg,
      [FlotageType.PetFont]: this.petBg,
      [FlotageType.BlockFont]: this.blockBg,
      [FlotageType.ShieldFont]: this.shieldBg,
      [FlotageType.RecoverFont]: this.recoverBg,
      [FlotageType.ExpFont]: this.expBg,
      [FlotageType.AttackFont]: this.attackBg,
      [FlotageType.DodgeFont]: this.dodgeBg,
      [FlotageType.ImmuneFont]: this.immuneBg,
      [FlotageType.EnergyFont]: this.energyBg,
    };
  }

  private get wounds(): Partial<Record<FlotageType, ArtFlutterItem>> {
    return { [FlotageType.CritFont]: this.critWoundBg, [FlotageType.AttackFont]: this.woundBg };
  }

  private unknown(type: FlotageType): ArtFlutterItem {
    vell.log.warn(`未知字体:${type}`);
    return this.attackBg;
  }

  private write(label: Label, value: number, fontSize: number, prefix: string): void {
    if (fontSize > 0) label.fontSize = fontSize;
    label.text = prefix + value;
  }
}
