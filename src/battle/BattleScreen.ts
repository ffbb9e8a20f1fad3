import type { BuffProcessor } from '#battle/states/BuffProcessor';
import type { Point } from '#engine/Node';
import { openedScreen } from '#frame/screens/openScreen';
import type { skill_buff_info } from '#tables/skill_buff_info';
import type { EnemyHpBar } from './enemies/EnemyHpBar';
import type { HpBar } from './HpBar';

/** What a battle says to the screen in front of it. There may be none: everybody who asks for it goes on without. */
export interface BattleScreen {
  /** The hero's. */
  readonly hpItem: HpBar;
  /** The boss's. */
  readonly bossHpItem: EnemyHpBar;

  /** The hero stands, the doors open: energy, speed and icons begin. */
  startBattle(): void;
  updateShieldProgress(shield: number, maxHp: number): void;
  /** The boss has been engaged: his bar takes the place of the level's progress. */
  showBossHp(bars: number, maxHp: number): void;
  showTowerHint(): void;

  /** Adds to the energy that pays for spells, or takes from it; `burst` shows it. */
  updateEnergy(amount: number, burst?: boolean): void;
  reduceEnergy(amount: number): void;
  /** Energy flies in from a point of the battle. */
  flyFlame(from: Point, amount: number): void;

  getPassiveBuffItem(id: number): unknown;
  addPassiveBuffItem(buff: skill_buff_info, processor: BuffProcessor): void;
  removePassiveBuffItem(id: number): void;
  /** Explains an icon beside it. */
  showSkillDesc(place: Point, name: string, description: string): void;
}

export const battleScreen = (): BattleScreen | null => openedScreen('UIBattle') ?? null;
