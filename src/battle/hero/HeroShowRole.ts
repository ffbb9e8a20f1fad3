import { Component } from '#engine/Component';
import type { Weapon } from '#frame/types/GameItemData';
import { wornWeapons } from '#gear/wornWeapons';
import { FarWeapon } from './FarWeapon';
import { HeroRoleAnim } from './HeroRoleAnim';
import { HeroSkinChange } from './HeroSkinChange';

/** The hero on the screens outside battle: with his weapons, but without a fight. Screens choose his stance through `heroAnim`. */
export class HeroShowRole extends Component.links({
  heroAnim: HeroRoleAnim,
  heroChange: HeroSkinChange,
  farWeapon: FarWeapon,
}) {
  /** As he is now, with his melee weapon in his hand. */
  init(): void {
    this.UpdateRoleSkin();
  }

  /** With the weapons that he wears. */
  UpdateRoleSkin(isArtifactDrawn = false): void {
    this.UpdateRoleAndWeapon(...wornWeapons(), isArtifactDrawn);
  }

  /** With any weapons, as a preview; the artifact floats beside him unless he has drawn it. */
  UpdateRoleAndWeapon(melee: Weapon | null, artifact: Weapon | null, isArtifactDrawn = false): void {
    this.farWeapon.wear(isArtifactDrawn ? null : artifact);
    this.heroChange.loadWeaponSkinDataByInfo(melee, artifact, () => this.heroChange.updateSkin(isArtifactDrawn));
  }
}
