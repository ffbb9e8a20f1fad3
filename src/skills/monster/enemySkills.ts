import { CageGhost_j1 } from './CageGhost_j1';
import { DarkSoulGeneral_b4 } from './DarkSoulGeneral_b4';
import type { EnemySkillBase } from './EnemySkillBase';
import { EnemySkillType } from './EnemySkillType';
import { empoweredStrikes } from './empoweredStrikes';
import { GhostDoll_d7 } from './GhostDoll_d7';
import { GhostHeadMaster_b5 } from './GhostHeadMaster_b5';
import { GhostWitch_b6 } from './GhostWitch_b6';
import { GiantRockSlave_j5 } from './GiantRockSlave_j5';
import { HairyBallMonster_d4 } from './HairyBallMonster_d4';
import { RedBride_b1 } from './RedBride_b1';
import { ShadowWolf_j12 } from './ShadowWolf_j12';
import { ShieldBallMonster_d9, ShieldGuard_j6 } from './ShieldStance';
import { SoulChaser_j9 } from './SoulChaser_j9';
import { SoulWitch_b3 } from './SoulWitch_b3';
import { SpiritSummoner_j7 } from './SpiritSummoner_j7';
import { WealthGhost_j13_1 } from './WealthGhost_j13_1';
import { WealthGhost_j13_2 } from './WealthGhost_j13_2';
import { WealthGhost_j13_3 } from './WealthGhost_j13_3';
import { Zombie_d3 } from './Zombie_d3';
import { ZombieTaoist_b2 } from './ZombieTaoist_b2';

export const enemySkills: Record<EnemySkillType, new () => EnemySkillBase> = {
  ...empoweredStrikes,
  [EnemySkillType.Zombie_d3]: Zombie_d3,
  [EnemySkillType.HairyBallMonster_d4]: HairyBallMonster_d4,
  [EnemySkillType.GhostDoll_d7]: GhostDoll_d7,
  [EnemySkillType.ShieldBallMonster_d9]: ShieldBallMonster_d9,
  [EnemySkillType.ShieldGuard_j6]: ShieldGuard_j6,
  [EnemySkillType.CageGhost_j1]: CageGhost_j1,
  [EnemySkillType.GiantRockSlave_j5]: GiantRockSlave_j5,
  [EnemySkillType.SpiritSummoner_j7]: SpiritSummoner_j7,
  [EnemySkillType.SoulChaser_j9]: SoulChaser_j9,
  [EnemySkillType.ShadowWolf_j12]: ShadowWolf_j12,
  [EnemySkillType.WealthGhost_j13_1]: WealthGhost_j13_1,
  [EnemySkillType.WealthGhost_j13_2]: WealthGhost_j13_2,
  [EnemySkillType.WealthGhost_j13_3]: WealthGhost_j13_3,
  [EnemySkillType.RedBride_b1]: RedBride_b1,
  [EnemySkillType.ZombieTaoist_b2]: ZombieTaoist_b2,
  [EnemySkillType.SoulWitch_b3]: SoulWitch_b3,
  [EnemySkillType.DarkSoulGeneral_b4]: DarkSoulGeneral_b4,
  [EnemySkillType.GhostHeadMaster_b5]: GhostHeadMaster_b5,
  [EnemySkillType.GhostWitch_b6]: GhostWitch_b6,
};
