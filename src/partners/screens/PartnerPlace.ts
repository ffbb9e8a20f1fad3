import { HeroShowRole } from '#battle/hero/HeroShowRole';
import { tween } from '#engine/time/Tweens';
import { Const } from '#frame/types/Const';
import { Showcase } from '#frame/widgets/Showcase';
import { role_info } from '#tables/role_info';

/** How far off a partner appears, and the seconds that he needs from there. */
const WAY = 190;
const SECONDS = 0.5;

/** A place for a partner on a screen. Whoever is called steps forward, in the weapons that the hero wears now. */
export class PartnerPlace extends Showcase {
  private partner: HeroShowRole | null = null;

  showPartner(id: number): void {
    this.show(Const.Prefab_HeroD + role_info.row(id).Prefab, HeroShowRole, partner => {
      partner.init();
      if (partner === this.partner) return;
      this.partner = partner;
      this.stepForward(partner);
    });
  }

  /** He draws a talisman out of thin air. */
  doTrick(): void {
    const { partner } = this;
    partner?.heroAnim.playAttackAnim(
      'seal',
      () => partner.heroAnim.switchAnimState('idle'),
      () => {},
    );
  }

  private stepForward({ node, heroAnim }: HeroShowRole): void {
    node.scale = { x: -1, y: 1 };
    node.x = -WAY;
    node.opacity = 0;
    heroAnim.switchAnimState('walk');
    // He must not be seen through for long.
    tween(node).to(0.12, { opacity: 255 }).start();
    tween(node)
      .to(SECONDS, { x: 0 }, { easing: 'sineOut' })
      .call(() => heroAnim.switchAnimState('idle'))
      .start();
  }
}
