import type { Puppet } from '#engine/skeleton/Puppet';

/** Lets light burst out behind something new, and twinkle for as long as it is seen. */
export function fanfare(light: Puppet): void {
  light.play('burst');
  light.playNext('twinkle', { loop: true });
}
