import type { TowerBossBuffBace } from './TowerBossBuffBace';
import type { TowerBossBuffType } from './TowerBossBuffType';

export const towerBossBuffs: Partial<Record<TowerBossBuffType, new () => TowerBossBuffBace>> = {};
