import type { Component } from '#engine/Component';
import { Puppet } from '#engine/skeleton/Puppet';
import { Aside } from '#engine/visuals/Aside';
import { Darkness } from '#engine/visuals/Darkness';
import { Drift } from '#engine/visuals/Drift';
import { FilledImage } from '#engine/visuals/FilledImage';
import { Gradient } from '#engine/visuals/Gradient';
import { Label } from '#engine/visuals/Label';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { Streak } from '#engine/visuals/Streak';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { paintAside } from './paintAside';
import { paintDarkness } from './paintDarkness';
import { paintDrift } from './paintDrift';
import { paintFilledImage } from './paintFilledImage';
import { paintGradient } from './paintGradient';
import { paintLabel } from './paintLabel';
import { paintMask } from './paintMask';
import { paintPlain } from './paintPlain';
import { paintPuppet } from './paintPuppet';
import { paintSprite } from './paintSprite';
import { paintStreak } from './paintStreak';

/** Adds to a view what is to be seen of a component; called whenever its node has been marked as looking different. */
export type Painter<T> = (view: View, visual: T, brushes: Brushes) => void;

const line = <T extends Component>(visual: new () => T, paint: Painter<T>) => [visual, paint] as const;

/** How everything that can be seen is painted. A new visual needs its class, its painter, and a line here. */
const painters = new Map<unknown, Painter<any> | null>([
  line(Sprite, paintSprite),
  line(FilledImage, paintFilledImage),
  line(Label, paintLabel),
  line(Plain, paintPlain),
  line(Mask, paintMask),
  line(Puppet, paintPuppet),
  line(Streak, paintStreak),
  line(Gradient, paintGradient),
  line(Darkness, paintDarkness),
  line(Drift, paintDrift),
  line(Aside, paintAside),
] as any);

/** The painter of a component's class or of the class it derives from; none for what can't be seen. */
export function painterOf(type: unknown): Painter<any> | null {
  if (type === Function.prototype || !type) return null;
  let painter = painters.get(type);
  if (painter === undefined) painters.set(type, (painter = painterOf(Object.getPrototypeOf(type))));
  return painter;
}
