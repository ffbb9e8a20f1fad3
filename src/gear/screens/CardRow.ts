import { Component } from '#engine/Component';
import { ScrollView } from '#engine/controls/ScrollView';

/** Free space above and below the cards. */
const AROUND = 150;
const LOWEST = 620;

/** Cards side by side are as high as the longest list on them needs, as far as the screen allows. */
export class CardRow extends Component {
  override lateUpdate(): void {
    const { node } = this;
    const cards = node.children.filter(child => child.active && child.getComponentInChildren(ScrollView));
    const [{ height, scaleY }] = cards;
    const lacking = cards.map(card => {
      const list = card.getComponentInChildren(ScrollView)!;
      return list.content.height - list.node.height;
    });
    const highest = (node.parent!.height - AROUND) / scaleY;
    const wanted = Math.min(highest, Math.max(LOWEST, height + Math.max(...lacking)));
    for (const card of cards) card.height = wanted;
    node.height = wanted * scaleY;
  }
}
