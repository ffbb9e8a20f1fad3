import { Component } from '#engine/Component';
import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { isEnglish } from '#frame/language/text';
import { FloatExtension } from '#frame/util/FloatExtension';

const TEN_THOUSAND = 1e4;
const HUNDRED_MILLION = 1e8;

/** A number in one of the styles of a battle. Large ones are short, with the sign of their unit behind them; English ones bring it along. */
export class ArtFlutterItem extends Component.links({
  bg: maybe(Node),
  wordart: Label,
  /** Holds the Chinese signs for ten thousand and for hundred million. */
  unit: Node,
  calculate: Node,
  thousand: Node,
}) {
  /** `fontSize` 0 keeps the style's own. */
  setFontContent(fontSize: number, value: number | null, prefix = '+'): void {
    if (value == null) return;
    const { wordart, unit, calculate, thousand } = this;
    const isPlain = value < TEN_THOUSAND || isEnglish();
    const size = isPlain ? 1 : value >= HUNDRED_MILLION ? HUNDRED_MILLION : TEN_THOUSAND;
    if (fontSize > 0) wordart.fontSize = fontSize;
    wordart.text = prefix + (isPlain ? FloatExtension.ToFiveNum(value) : (value / size).toFixed(1));
    unit.active = size > 1;
    calculate.active = size === TEN_THOUSAND;
    thousand.active = size === HUNDRED_MILLION;
    unit.x = wordart.node.x + wordart.node.width / 2;
  }
}
