import type { Puppet } from '#engine/skeleton/Puppet';

/** Shows an effect for as long as its animation lasts. */
export function flash(effect: Puppet, animation = 'animation'): void {
  effect.node.active = true;
  effect.onComplete = () => {
    effect.node.active = false;
  };
  effect.play(animation);
}
