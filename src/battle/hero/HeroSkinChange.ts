import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Skeleton } from '#engine/skeleton/Skeleton';
import { ElementType } from '#frame/types/BattleInfo';
import { HeroState } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import type { Weapon } from '#frame/types/GameItemData';
import { WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { wornWeapons } from '#gear/wornWeapons';
import { weapon_info } from '#tables/weapon_info';
import { HeroRoleAnim } from './HeroRoleAnim';

const ELEMENTS: Record<ElementType, string> = {
  [ElementType.None]: '',
  [ElementType.Gold]: '_metal',
  [ElementType.Timber]: '_wood',
  [ElementType.Water]: '_water',
  [ElementType.Fire]: '_fire',
  [ElementType.Soil]: '_earth',
};

/** The slots that show an artifact in his hands, and which of its pictures each takes. */
const IN_HAND: Partial<Record<WeaponType, Record<string, (weapon: Shown) => string>>> = {
  [WeaponType.tailsman]: {
    weapon_tailsman_l: weapon => `weapon_${picture(weapon, 'l')}`,
    weapon_tailsman_r: weapon => `weapon_${picture(weapon, 'r')}`,
  },
  [WeaponType.bell]: {
    weapon_bell: weapon => picture(weapon),
    weapon_bell_cast: weapon => picture(weapon, 'cast'),
  },
  [WeaponType.orb]: { weapon_orb: weapon => `weapon_${picture(weapon)}` },
};

const HELD = { weapon: (weapon: Shown) => picture(weapon) };
const ON_BACK = { weapon_back: (weapon: Shown) => picture(weapon, 'back') };

/** A weapon as the hero shows it. */
interface Shown {
  type: WeaponType;
  /** Kind and element: "sword_metal". */
  name: string;
  /** The end of its pictures' names: "_03". All starred qualities look alike. */
  quality: string;
  /** The figure that has the pictures; none when it could not be loaded. */
  figure: Skeleton | null;
}

const WOODEN_SWORD: Shown = { type: WeaponType.sword, name: 'sword_wood', quality: '_01', figure: null };

/** Puts the worn weapons into the hands and on the back of the figure beside it. */
export class HeroSkinChange extends Component {
  declare private figure: HeroRoleAnim;
  private melee = WOODEN_SWORD;
  private ranged: Shown | null = null;

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.figure = node.getComponent(HeroRoleAnim)!;
  }

  /** Brings the pictures of the worn weapons; `onDone` in every case. */
  loadWeaponSkinData(onDone: () => void): void {
    this.loadWeaponSkinDataByInfo(...wornWeapons(), onDone);
  }

  /** The same for any weapons. Without a melee weapon the hero holds a wooden sword. */
  loadWeaponSkinDataByInfo(melee: Weapon | null, ranged: Weapon | null, onDone: () => void): void {
    let coming = ranged ? 2 : 1;
    const arrive = () => {
      if (--coming === 0) onDone();
    };
    if (!ranged) this.ranged = null;
    this.bring(melee ? shown(melee) : { ...WOODEN_SWORD }, '加载近战武器皮肤失败:', weapon => {
      this.melee = weapon;
      arrive();
    });
    if (!ranged) return;
    this.bring(shown(ranged), '加载远程武器皮肤失败:', weapon => {
      this.ranged = weapon;
      arrive();
    });
  }

  /** Shows the drawn weapon in his hands; the melee weapon hangs on his back meanwhile, and while he throws something. */
  updateSkin(isRanged: boolean, state = HeroState.Move): void {
    const drawn = isRanged && this.ranged ? this.ranged : this.melee;
    this.figure.changeSkin(WeaponType[drawn.type]);
    this.updateWeapon(drawn);
    if (isRanged || state === HeroState.Throw) this.updateSheathWeapon(this.melee);
  }

  private updateWeapon(weapon: Shown): void {
    const slots = IN_HAND[weapon.type] ?? HELD;
    for (const [slot, pictureOf] of Object.entries(slots)) this.hang(weapon, slot, pictureOf(weapon));
  }

  private updateSheathWeapon(weapon: Shown): void {
    this.hang(weapon, 'weapon_back', ON_BACK.weapon_back(weapon));
  }

  /** Kind and element: "sword_metal". */
  getWeaponSkinName(weapon: Weapon): string {
    return shown(weapon).name;
  }

  getWeaponAnimSlotByProperty(weapon: Weapon, isOnBack = false, variant = ''): string {
    return picture(shown(weapon), isOnBack ? 'back' : '', variant);
  }

  private hang({ type, figure }: Shown, slot: string, picture: string): void {
    if (!figure) return;
    this.figure.setSkinData(figure);
    this.figure.changeSlot(slot, WeaponType[type], slot, picture);
  }

  private bring(weapon: Shown, complaint: string, onDone: (weapon: Shown) => void): void {
    const path = `${Const.WeaponSkin}${WeaponType[weapon.type]}/${weapon.name}/zj1`;
    const fail = () => {
      vell.log.error(complaint + path);
      onDone(weapon);
    };
    const bringPictures = () => {
      weapon.figure = vell.res.skeleton(path);
      vell.res.load(picturesOf(weapon), () => onDone(weapon), fail);
    };
    vell.res.load([path], bringPictures, fail);
  }
}

/** Its figure has all weapons of its kind; only these pictures are needed. */
function picturesOf(weapon: Shown): string[] {
  const { type, figure } = weapon;
  return Object.entries({ ...(IN_HAND[type] ?? HELD), ...ON_BACK }).flatMap(
    ([slot, pictureOf]) => figure?.region(WeaponType[type], slot, pictureOf(weapon))?.picture ?? [],
  );
}

/** The name of one of its pictures: "sword_metal_back_03". */
const picture = ({ name, quality }: Shown, ...variants: string[]): string =>
  [name, ...variants].filter(Boolean).join('_') + quality;

function shown({ id, quality, weaponData }: Weapon): Shown {
  const type = weaponData.WeaponType;
  const element = weapon_info.get(id)?.Type_sx ?? ElementType.None;
  return {
    type,
    name: WeaponType[type] + ELEMENTS[element as ElementType],
    quality: `_0${Math.min(quality, 8)}`,
    figure: null,
  };
}
