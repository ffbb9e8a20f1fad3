import type { HeroAnimType } from '#battle/hero/HeroAnimType';
import { HeroShowRole } from '#battle/hero/HeroShowRole';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { WeaponType } from '#frame/types/WeaponData';
import { Showcase } from '#frame/widgets/Showcase';
import { GameItemManager } from '#items/GameItemManager';
import { joiningCondition, joiningProgress } from '#partners/joining';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { role_info } from '#tables/role_info';
import { skin_info } from '#tables/skin_info';

/** How somebody walks who has an artifact in hand. */
const WALKS: Partial<Record<WeaponType, HeroAnimType>> = {
  [WeaponType.tailsman]: 'walk_tailsman',
  [WeaponType.bell]: 'walk_bell',
  [WeaponType.orb]: 'walk_orb',
};

/** `Walk` of partners who wait with their artifact in hand. */
const DRAWN = 2;

/** Shown to a player who has changed his partner for the first time. */
const [FIRST, SECOND] = [1, 5];

/**
 * Walks ahead of the hero: the partner who joins next, still grey, with what he waits for. Once all have joined, it is the one
 * who fought before this one.
 */
export class NextPartner extends GameComponent.links({ rolePos2: Showcase, unLockCondition: Label }) {
  override onLoad(): void {
    this.on(GameEvent.Event_RefreshNextUnlockSkinOrRole, () => this.refresh());
    this.on(GameEvent.Event_TextChange, () => this.refresh());
  }

  override onEnable(): void {
    this.refresh();
  }

  private refresh(): void {
    const next = RoleSkinDataManager.getInstance().GetNextUnlockSkin();
    this.unLockCondition.text = next ? conditionOf(next) : text('UIMainPanel_n_4');
    const partner = next ?? skin_info.row(formerPartner());
    this.rolePos2.show(Const.Prefab_HeroD + role_info.row(partner.ID).Prefab, HeroShowRole, role => {
      role.node.scale = { x: -1.1, y: 1.1 };
      role.node.grey = next !== null;
      arm(role, partner);
    });
  }
}

function conditionOf(partner: skin_info): string {
  const progress = joiningProgress(partner);
  return joiningCondition(partner) + (progress && `\n(${progress})`);
}

function formerPartner(): number {
  const { usedSkinId, lastUsedSkinId } = RoleSkinDataManager.getInstance().Data;
  if (usedSkinId !== FIRST) return FIRST;
  return lastUsedSkinId && lastUsedSkinId !== FIRST ? lastUsedSkinId : SECOND;
}

/** Gives a partner the weapons that go with him. */
function arm(role: HeroShowRole, { Equip_ID_j, Equip_ID_y, Walk }: skin_info): void {
  const [melee, artifact] = [Equip_ID_j, Equip_ID_y].map(([id, quality]) =>
    id ? GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(quality, id) : null,
  );
  const isDrawn = Walk === DRAWN && artifact !== null;
  role.heroAnim.switchAnimState((isDrawn && WALKS[artifact.weaponData.WeaponType]) || 'walk');
  role.UpdateRoleAndWeapon(melee, artifact, isDrawn);
}
