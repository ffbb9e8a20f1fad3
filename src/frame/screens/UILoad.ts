import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/** Shares of the way that the bar moves on in a step: calmly at first, quickly to its end. */
const CALM = 0.01;
const QUICK = 0.25;

/** The loading screen: a bar that moves towards what is done, and lanterns that light up along it. */
export class UILoad extends Component.links({
  progressText: Label,
  versions: Label,
  scheduleBar: Sprite,
  lightGroup: [Node] as const,
  beginStart: ButtonExt,
  slider: Node,
}) {
  private targetLength = 1;
  private done = 0;
  private target = 0;
  private shown = 0;
  private loginCallback: (() => void) | null = null;

  /** In how many steps the game gets ready; without `reset`, those that are done still count. */
  setTargetLength(steps: number, reset = true): void {
    this.targetLength = steps;
    if (!reset) return;
    this.done = 0;
    this.setTargetProgress(0);
  }

  addTargetProgress(steps = 1): void {
    this.done += steps;
    this.setTargetProgress((100 * this.done) / this.targetLength);
  }

  setTargetProgress(percent: number): void {
    this.target = Math.min(1, percent / 100);
    if (this.shown > this.target) this.show(this.target);
  }

  /** Lets the player begin himself. */
  showLogin(callback: () => void): void {
    this.loginCallback = callback;
    this.offerStart(true);
  }

  override onLoad(): void {
    this.versions.text = `V${SDKManager.GameVersion}`;
    this.beginStart.onClick(() => {
      this.loginCallback?.();
      this.offerStart(false);
    });
    this.show(0);
    vell.audio.playMusicLoop(`${Const.AudiosBG}loading`);
  }

  override update(): void {
    const way = this.target - this.shown;
    if (way === 0) return;
    const near = way < 0.001;
    this.show(near ? this.target : this.shown + way * (this.target === 1 ? QUICK : CALM));
  }

  private show(part: number): void {
    this.shown = part;
    this.progressText.text = phrase(text('UILoad_n_1'), `${Math.floor(part * 100)}%`);
    this.scheduleBar.fill = { range: part };
    const lit = Math.floor(this.lightGroup.length * part);
    for (const light of this.lightGroup.slice(0, lit)) {
      if (light.active) continue;
      light.active = true;
      tween(light).to(0.05, { scaleX: 1.2, scaleY: 1.2 }).to(0.05, { scaleX: 1, scaleY: 1 }).start();
    }
  }

  private offerStart(offered: boolean): void {
    const { node } = this.beginStart;
    node.active = offered;
    this.slider.active = !offered;
    Engine.running.tweens.stop(node);
    if (offered) tween(node).to(1, { scaleX: 1.1, scaleY: 1.1 }).to(1, { scaleX: 1, scaleY: 1 }).repeat().start();
  }
}
