import { HeroShowRole } from '#battle/hero/HeroShowRole';
import { Component } from '#engine/Component';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fanfare } from '#frame/widgets/fanfare';
import { flash } from '#frame/widgets/flash';
import { Showcase } from '#frame/widgets/Showcase';
import { currentHero } from '#hub/scenery/current';
import { levelWords } from './levelWords';

/** Seconds in which taps do nothing: they were meant for what stood here before. */
const LATE_TAPS = 1;

/** The hero has been reborn: for a moment there is nothing but him and the light. */
export class NewLife extends Component.links({
  bg: ButtonExt,
  rolePos: Showcase,
  roleName: Label,
  stars: Puppet,
  levelUpEffect: Puppet,
}) {
  override onEnable(): void {
    vell.audio.playEffect(`${Const.Audios}reborn`);
    this.rolePos.show(currentHero(), HeroShowRole, hero => {
      hero.node.scale = { x: -1, y: 1 };
      hero.heroAnim.switchAnimState('idle');
      hero.init();
    });
    this.roleName.text = levelWords();
    fanfare(this.stars);
    flash(this.levelUpEffect);
    this.bg.interactable = false;
    this.scheduleOnce(() => {
      this.bg.interactable = true;
    }, LATE_TAPS);
  }
}
