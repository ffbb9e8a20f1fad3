import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fanfare } from '#frame/widgets/fanfare';

/** A popup that presents one new thing with light and a gong. A tap anywhere closes it. */
export abstract class Announcement extends Component.links({
  bg: ButtonExt,
  propIcon: Sprite,
  propName: Label,
  anim: Puppet,
  iconFather: Node,
}) {
  abstract Hide(): void;

  override start(): void {
    this.bg.onClick(() => this.Hide());
  }

  /** `name` is the key of a text. */
  protected present(icon: string, name: string): void {
    const { iconFather, anim } = this;
    vell.audio.playEffect(`${Const.Audios}column`);
    this.propIcon.picture = icon;
    this.propName.text = text(name);
    fanfare(anim);
    Engine.running.tweens.stop(iconFather);
    iconFather.opacity = 0;
    tween(iconFather).to(0.5, { opacity: 255 }).real().start();
  }
}
