import { Component } from '#engine/Component';
import { TouchArea } from '#engine/touch/TouchArea';
import { Label } from '#engine/visuals/Label';

/** One choice of a `ComboBox`. */
export class ComboBoxItem extends Component.links({ bg: TouchArea, content: Label }) {
  show(text: string, choose: () => void): void {
    this.content.text = text;
    this.bg.onTouch = ({ phase }) => {
      if (phase === 'start') choose();
    };
  }
}
