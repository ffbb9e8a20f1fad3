import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { spellCardIcon } from '#hub/icons';
import type { SpellCard } from './SpellHand';

/** The paper of a card that can be paid, and of one that can't. */
const PAPER = `${Const.Texture_Game_Battle}zd_bg_6`;
const GREY_PAPER = `${Const.Texture_Game_Battle}zd_bg_5`;

/** A card that can't be paid lies so much lower. */
const LOWER = 16;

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
}) {
  /** What a tap does, see `UIBattle`. */
  cast: () => boolean = () => false;

  private card?: SpellCard | null;
  private wait = Number.NaN;
  private isReady = false;

  override onLoad(): void {
    this.btn.onClick(() => this.OnClick());
  }

  /** Tutorials tap it, too. */
  OnClick(): void {
    this.cast();
  }

  /** Without a card the place stays empty. `wait` is the part of its energy that is still missing. */
  show(card: SpellCard | null, wait: number): void {
    if (card !== this.card) this.turnUp(card);
    if (wait === this.wait) return;
    this.wait = wait;
    const isReady = wait === 0;
    this.cd.fill = { start: 1 - wait, range: wait };
    this.useEffect.active = isReady;
    this.bgSprite.picture = isReady ? PAPER : GREY_PAPER;
    if (isReady === this.isReady) return;
    this.isReady = isReady;
    tween(this.bg)
      .to(0.15, { y: isReady ? 0 : -LOWER }, { easing: 'quadOut' })
      .start();
  }

  private turnUp(card: SpellCard | null): void {
    this.card = card;
    this.wait = Number.NaN;
    this.bg.active = card !== null;
    if (!card) return;
    this.icon.picture = spellCardIcon(card.spell);
    this.spellName.text = text(card.spell.Name);
    this.count.text = card.cost;
  }
}
