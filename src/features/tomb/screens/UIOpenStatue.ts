import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { Statue } from '#features/tomb/Statue';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Spray } from '#frame/widgets/Spray';
import { StatueItem } from './StatueItem';
import { STATUE_PICTURES } from './TreasureHuntAward';

/** The colours of the light around a statue of each grade: at its rim, further in, and in the middle. */
const LIGHTS: Record<number, readonly [rim: number, ring: number, core: number]> = {
  1: [0xffffff, 0xffffff, 0xffffff],
  2: [0x00ffc6, 0x9dffb6, 0xffffff],
  3: [0x006cff, 0x9196ff, 0xffffff],
  4: [0xc600ff, 0xff45f8, 0xffffff],
  5: [0xffa800, 0xfff600, 0xffffff],
  6: [0xff0000, 0xff3333, 0xffffff],
};

/** A statue that lies bare: with every tap its light may rise, and the last one opens it. */
export class UIOpenStatue extends Component.links({
  confirm: ButtonExt,
  icon: Sprite,
  statueItemGroup: [StatueItem] as const,
  lights: [Sprite] as const,
  sparks: Spray,
  hint: Label,
}) {
  private statue!: Statue;
  private step = 0;
  private callback: (() => void) | null = null;

  /** Runs when the player has seen what was inside. */
  SetActiveCallback(callback: () => void): void {
    this.callback = callback;
  }

  override onEnable(): void {
    this.statue = new Statue(this.statueItemGroup.length);
    this.step = 0;
    this.confirm.interactable = true;
    this.icon.picture = STATUE_PICTURES[this.statue.size];
    Engine.running.tweens.stop(this.icon.node);
    this.icon.node.angle = 0;
    for (const step of this.statueItemGroup) step.Init();
    this.hint.text = text('UIOpenStatue_1');
    this.RefreshLight(this.statue.gradeAfter(0));
  }

  override start(): void {
    this.confirm.onClick(() => this.tap());
  }

  private tap(): void {
    if (this.step === this.statueItemGroup.length) {
      this.GetReward();
      return;
    }
    const isRise = this.statue.steps[this.step];
    this.statueItemGroup[this.step].ShowResult(isRise);
    this.step++;
    vell.audio.playEffect(`${Const.Audios}statue`);
    this.wobble();
    if (isRise) {
      this.RefreshLight(this.statue.gradeAfter(this.step));
      this.sparks.burst();
    }
    if (this.step === this.statueItemGroup.length) this.hint.text = text('UIGuide_1');
  }

  /** It feels every tap, whether its light rises or not. */
  private wobble(): void {
    const { node } = this.icon;
    Engine.running.tweens.stop(node);
    tween(node).to(0.1, { angle: -15 }).to(0.2, { angle: 15 }).to(0.1, { angle: 0 }).start();
  }

  RefreshLight(grade: number): void {
    this.lights.forEach((light, i) => {
      light.node.tint = LIGHTS[grade][i];
    });
  }

  /** The last tap opens it. */
  GetReward(): void {
    this.confirm.interactable = false;
    this.statue.take(() => this.Hide());
  }

  Hide(): void {
    const { callback } = this;
    this.callback = null;
    callback?.();
    vell.gui.remove(UIID.UIOpenStatue);
  }
}
