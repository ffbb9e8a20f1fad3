import type { PetRole } from '#battle/pet/PetRole';
import type { NamedComponents, Node } from '#engine/Node';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { pet_tj_info } from '#tables/pet_tj_info';
import { role_info } from '#tables/role_info';
import { BattleRole } from './BattleRole';
import type { HeroRole } from './hero/HeroRole';
import type { Level } from './levels/Level';

/** The classes of levels: where their prefabs lie, and what is said of one that is missing. */
const LEVELS = {
  GameLevel: { folder: Const.Prefab_Level, complaint: '加载关卡预制体失败' },
  Secret: { folder: Const.Prefab_SecretLevel, complaint: '加载秘境预制体失败' },
  TowerLevel: { folder: Const.Prefab_TowerLevel, complaint: '加载镇妖塔预制体失败' },
} as const;

interface Battle {
  /** The level has come; the others follow. */
  enter(level: Level): void;
  /** Everybody stands. */
  begin(): void;
  fail(reason: string): void;
}

/** Brings whoever a battle needs, one after the other: its level, the hero and his pet. */
export class Entrance {
  private isCalledOff = false;

  constructor(private readonly battle: Battle) {}

  /** Whoever is still on his way goes as soon as he comes. */
  callOff(): void {
    this.isCalledOff = true;
  }

  /** `prepare` tells the level what awaits the hero there. */
  bring<Kind extends keyof typeof LEVELS>(
    kind: Kind,
    prefab: string,
    prepare: (level: NamedComponents[Kind]) => void,
    place?: number,
  ): void {
    const { folder, complaint } = LEVELS[kind];
    const ready = (node: Node) => {
      const level = node.getComponent(kind);
      if (!level) {
        node.destroy();
        this.battle.fail('关卡类型错误，无法初始化');
        return;
      }
      this.battle.enter(level);
      prepare(level);
      this.bringHero(level);
    };
    this.make(folder + prefab, ready, () => this.battle.fail(complaint + prefab), place);
  }

  private bringHero(level: Level): void {
    const { Prefab } = role_info.get(RoleSkinDataManager.getInstance().Data.usedSkinId) ?? { Prefab: '' };
    this.make(
      Const.Prefab_HeroRole + Prefab,
      node => level.setHeroRole(node.getComponent(BattleRole) as HeroRole, () => this.bringPet(level)),
      () => this.battle.fail(`加载角色预制体失败${Prefab}`),
    );
  }

  /** A pet that can't come does not keep the hero from fighting. */
  private bringPet(level: Level): void {
    // The player may have left while the hero was taking up his weapons.
    if (this.isCalledOff) return;
    const pet = pet_tj_info.get(PetDataManager.getInstance().Data.goFightPetId);
    if (!pet) {
      this.battle.begin();
      return;
    }
    const ready = (node: Node) => {
      const role = node.getComponent(BattleRole) as PetRole;
      level.setPetRole(role);
      role.init(level.heroRole!, pet);
      this.battle.begin();
    };
    const failed = () => {
      vell.log.error(`加载角色预制体失败${pet.Pet_DH}`);
      this.battle.begin();
    };
    this.make(Const.Prefab_PetRole + pet.Pet_DH, ready, failed);
  }

  private make(path: string, ready: (node: Node) => void, failed: () => void, variant?: number): void {
    const arrived = (node: Node) => {
      if (this.isCalledOff) node.destroy();
      else ready(node);
    };
    const missing = () => {
      if (!this.isCalledOff) failed();
    };
    vell.res.make(path, arrived, missing, variant);
  }
}
