import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { type Tween, tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { spellCardIcon } from '#items/icons';
import type { SpellCard } from './SpellHand';

/** The paper of a card that can be paid, and of one that can't. */
const PAPER = `${Const.Texture_Game_Battle}zd_bg_6`;
const GREY_PAPER = `${Const.Texture_Game_Battle}zd_bg_5`;

/** A card that can't be paid lies so much lower, one that is being dealt deeper still. */
const LOWER = 16;
const DEALT = 260;
/** How far a card that has been played flies up. */
const RISE = 190;

/** A card with a spell. It is covered as far as its energy is still missing, and glows when it can be cast. */
export class UIBattleSkillItem extends Component.links({
  bg: Node,
  bgSprite: Sprite,
  icon: Sprite,
  spellName: Label,
  count: Label,
  cd: Sprite,
  useEffect: Node,
  btn: ButtonExt,
  /** What is left of a card that has been played. */
  played: Node,
  playedIcon: Sprite,
}) {
  /** What a tap does, see `UIBattle`. */
  cast: () => boolean = () => false;

  /** No card comes here in this battle. */
  isLock = false;
  private card?: SpellCard | null;
  private wait = Number.NaN;
  private isReady: boolean | null = null;
  private slide: Tween<Node> | null = null;

  override onLoad(): void {
    this.btn.onClick(() => this.OnClick());
  }

  /** Tutorials tap it, too. */
  OnClick(): void {
    if (!this.isLock && this.cast()) this.play();
  }

  /** The card flies up and burns away, and the next one comes from below. */
  private play(): void {
    const { played, bg } = this;
    this.playedIcon.picture = this.icon.picture;
    Engine.running.tweens.stop(played);
    Object.assign(played, { active: true, y: 0, scale: 1, opacity: 255 });
    tween(played)
      .to(0.12, { y: RISE * 0.7, scaleX: 1.12, scaleY: 1.12 }, { easing: 'quadOut' })
      .to(0.2, { y: RISE, scaleX: 0.5, scaleY: 1.3, opacity: 0 })
      .call(() => {
        played.active = false;
      })
      .start();
    this.slide?.stop();
    bg.y = -DEALT;
    this.isReady = null;
  }

  /** Without a card the place stays empty. `wait` is the part of its energy that is still missing. */
  show(card: SpellCard | null, wait: number): void {
    if (card !== this.card) this.updateSkillInfo(card);
    this.updateCooldownCD(wait);
  }

  private updateCooldownCD(wait: number): void {
    if (wait === this.wait) return;
    this.wait = wait;
    const isReady = wait === 0;
    this.cd.fill = { start: 1 - wait, range: wait };
    this.useEffect.active = isReady;
    this.bgSprite.picture = isReady ? PAPER : GREY_PAPER;
    if (isReady === this.isReady) return;
    this.isReady = isReady;
    this.slide?.stop();
    const isDealt = this.bg.y < -LOWER;
    this.slide = tween(this.bg)
      .to(isDealt ? 0.3 : 0.15, { y: isReady ? 0 : -LOWER }, { easing: isDealt ? 'backOut' : 'quadOut' })
      .start();
  }

  setLock(isLock: boolean): void {
    this.isLock = isLock;
    this.bg.active = !isLock;
  }

  private updateSkillInfo(card: SpellCard | null): void {
    this.card = card;
    this.wait = Number.NaN;
    this.setLock(card === null);
    if (!card) return;
    this.icon.picture = spellCardIcon(card.spell);
    this.spellName.text = text(card.spell.Name);
    this.count.text = card.cost;
  }
}
