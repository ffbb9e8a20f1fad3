import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { looks } from '#frame/util/looks';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import { dialogue_info } from '#tables/dialogue_info';

/** A bubble is as wide as its prefab says, else so wide. */
const WIDTH = 220;
const HEIGHT = 130;
/** Seconds in which a bubble grows, and in which each letter appears. */
const GROW = 0.25;
const LETTER = 0.05;
/** Seconds that a bubble stays, and until the next one. */
const SHOWN = 7;
const PAUSE = 2;
/** The lines of the camp are spoken only there. */
const CAMP = 8;

/** The speech bubble of merchants, bosses and companions: it says one line after another of what they have to say. */
export class Merchant extends Component.links({ dialogueBg: Node, dialogueText: Label }) {
  private lines: dialogue_info[] = [];
  /** Which line comes next; none was said yet below 0. */
  private next = -1;
  private isShowing = false;
  /** How many bubbles are still to come; below 0 they never end. */
  private count = -1;
  private width = 0;
  private type = 0;
  private role = '';
  private slowness = 1;
  private voiced = true;
  /** The line that was last spoken aloud. */
  private voice: number | null = null;
  private closed: (() => void) | null = null;

  /** Lets somebody speak about something, see the table `dialogue`; the next line begins at once. */
  updateRoleAndType(type: number, role = ''): void {
    if (type !== this.type || role !== this.role) this.cleanDialogue();
    this.stopAnimation();
    this.type = type;
    this.role = role;
    this.isShowing = false;
    this.speak();
  }

  setCount(count: number): void {
    this.count = count;
  }

  /** Called whenever a bubble closes. */
  setActive(closed: (() => void) | null): void {
    this.closed = closed;
  }

  /** Factor on the time that a line takes to appear; bosses are introduced while the battle hardly moves. */
  setDialogueSpeed(slowness: number): void {
    this.slowness = slowness;
  }

  /** Whether the lines are spoken aloud. */
  UpdateMusic(voiced: boolean): void {
    this.voiced = voiced;
    if (!voiced) this.fallSilent();
  }

  cleanDialogue(): void {
    this.lines = [];
  }

  stopAnimation(): void {
    const { tweens } = Engine.running;
    tweens.stop(this.dialogueBg);
    tweens.stop(this.dialogueText);
    this.unschedule(this.close);
    vell.timer.unschedule(this.speak);
    this.fallSilent();
  }

  override onLoad(): void {
    this.dialogueBg.active = this.isShowing;
  }

  override start(): void {
    this.speak();
  }

  override onDisable(): void {
    this.stopAnimation();
  }

  private readonly speak = (): void => {
    if (this.lines.length === 0) this.lines = this.findLines();
    if (this.lines.length === 0 || this.isShowing) return;
    const place = this.next < 0 ? looks().getRandomInt(0, this.lines.length) : this.next % this.lines.length;
    this.next = place + 1;
    this.show(this.lines[place]);
  };

  private findLines(): dialogue_info[] {
    const { type, role } = this;
    if (type === 0) return [];
    const isSaidBy = (line: dialogue_info) => !role || !line.RoleType?.length || line.RoleType.includes(role);
    return dialogue_info.getAll().filter(line => line.Type === type && isSaidBy(line));
  }

  private show({ Des, Music }: dialogue_info): void {
    const { dialogueBg, dialogueText, slowness } = this;
    const words = text(Des);
    this.width ||= dialogueBg.width || WIDTH;
    this.isShowing = true;
    this.say(Music);
    dialogueBg.active = true;
    dialogueText.text = words;
    dialogueText.letters = 0;
    const typing = tween(dialogueText as Label)
      .delay(GROW * slowness)
      .to(LETTER * words.length * slowness, { letters: words.length });
    tween(dialogueBg)
      .to(GROW * slowness, { width: this.width, height: HEIGHT })
      .start();
    typing.start();
    if (this.count > 0) this.count--;
    this.scheduleOnce(this.close, SHOWN);
  }

  /** While a tutorial speaks nobody else does. */
  private say(voice: string): void {
    if (GuideManager.isDoing || !voice || !this.voiced) return;
    if (this.type === CAMP && !vell.gui.get(UIID.UICampsite)) this.closed = null;
    else this.voice = vell.audio.playEffect(Const.Audios + voice);
  }

  private fallSilent(): void {
    if (this.voice !== null) vell.audio.stopEffect(this.voice);
    this.voice = null;
  }

  private readonly close = (): void => {
    this.dialogueBg.active = false;
    this.isShowing = false;
    if (this.count !== 0) vell.timer.scheduleOnce(this.speak, PAUSE);
    this.closed?.();
  };
}
