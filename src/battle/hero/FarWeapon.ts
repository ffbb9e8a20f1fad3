import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { fill } from '#engine/fill';
import type { Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Sprite } from '#engine/visuals/Sprite';
import type { Weapon } from '#frame/types/GameItemData';
import { WeaponType } from '#frame/types/WeaponData';
import { weaponIconPath } from '#gear/looks';
import { weapon_info } from '#tables/weapon_info';

/** Where it floats: behind his shoulder, when he faces right. */
const PLACE: Point = { x: -120.613, y: 127.626 };
/** Where it comes from and goes to. */
const HAND: Point = { x: 0, y: 50 };
/** How far it is tilted, so that it looks held by nobody. */
const TILT: Partial<Record<WeaponType, number>> = { [WeaponType.bell]: 45, [WeaponType.tailsman]: 25 };

/** The artifact that floats beside the hero while he fights with his melee weapon. */
export class FarWeapon extends Component.links({ icon: Sprite }) {
  /** Shows another artifact, or none. */
  wear(item: Weapon | null): void {
    const { node, icon } = this;
    node.active = item !== null;
    if (!item) return;
    icon.picture = weaponIconPath(weapon_info.row(item.id), item.quality);
    icon.node.angle = TILT[item.weaponData.WeaponType] ?? 0;
    icon.node.position = PLACE;
    Engine.running.tweens.stop(node);
    node.y = 0;
    tween(node).by(1, { y: 20 }, { easing: 'sineInOut' }).by(1, { y: -20 }, { easing: 'sineInOut' }).repeat().start();
  }

  /** It flies out of his hand, or back into it. */
  show(isFloating: boolean): void {
    const { node } = this.icon;
    Engine.running.tweens.stop(node);
    if (isFloating) fill(node, { position: HAND, opacity: 0 });
    const easing = isFloating ? 'sineOut' : 'sineIn';
    tween(node)
      .to(0.1, { position: isFloating ? PLACE : HAND, opacity: isFloating ? 255 : 0 }, { easing })
      .start();
  }
}
