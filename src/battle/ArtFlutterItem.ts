import { Component } from '#engine/Component';
import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';

const TEN_THOUSAND = 1e4;
const HUNDRED_MILLION = 1e8;

/** A number in one of the styles of a battle. Large ones are short, with the sign of their unit behind them. */
export class ArtFlutterItem extends Component.links({
  bg: maybe(Node),
  wordart: Label,
  /** Holds the signs for ten thousand and for hundred million. */
  unit: Node,
  calculate: Node,
  thousand: Node,
}) {
  /** `fontSize` 0 keeps the style's own. */
  setFontContent(fontSize: number, value: number | null, prefix = '+'): void {
    if (value == null) return;
    const { wordart, unit, calculate, thousand } = this;
    const size = value >= HUNDRED_MILLION ? HUNDRED_MILLION : value >= TEN_THOUSAND ? TEN_THOUSAND : 1;
    if (fontSize > 0) wordart.fontSize = fontSize;
    wordart.text = prefix + (size === 1 ? value : (value / size).toFixed(1));
    unit.active = size > 1;
    calculate.active = size === TEN_THOUSAND;
    thousand.active = size === HUNDRED_MILLION;
    unit.x = wordart.node.x + wordart.node.width / 2;
  }
}
