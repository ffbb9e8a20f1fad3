import { fill } from '#engine/fill';
import { removeFrom } from '#engine/removeFrom';
import { type AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { BattleInfo } from '#frame/types/BattleInfo';
import { vell } from '#frame/vell';

/** What modifiers of one kind change about stats; `sum` is that of their `ratios`. */
type Effect = (stats: BattleInfo, sum: number, ratios: readonly number[]) => void;
export type StatRules = Partial<Record<AdditionType, Effect>>;

/** For stats that grow by a share and stay whole. */
const whole =
  (stat: keyof BattleInfo): Effect =>
  (stats, sum) => {
    stats[stat] = Math.floor(stats[stat] * (1 + sum));
  };

/** For stats that are shares themselves. */
export const plus =
  (stat: keyof BattleInfo): Effect =>
  (stats, sum) => {
    stats[stat] += sum;
  };

/** What everybody knows. */
export const statRules: StatRules = {
  [AdditionType.Attack]: whole('attack'),
  [AdditionType.Hp]: whole('hp'),
  [AdditionType.Defense]: whole('defense'),
  [AdditionType.Range]: (stats, sum) => {
    stats.range *= 1 + sum;
  },
  [AdditionType.Crit]: plus('crit'),
  [AdditionType.CritDmage]: plus('critDamage'),
  [AdditionType.Eva]: plus('eva'),
  [AdditionType.DmageModified]: plus('damageModified'),
  [AdditionType.HealingReduction]: plus('healingReduction'),
};

/** A fighter's stats, and what is laid over them for a while. */
export class Strength {
  private plain = new BattleInfo();
  private readonly modifiers = new Map<AdditionType, AdditionInfo[]>();
  /** None when it has to be worked out again. */
  private result: BattleInfo | null = null;

  /** `worked` hears of each new result, and which kinds of modifiers are in it, or were. */
  constructor(
    private readonly rules: StatRules,
    private readonly worked: (stats: BattleInfo, changed: ReadonlyMap<AdditionType, unknown>) => void,
  ) {}

  /** Without modifiers. */
  get base(): BattleInfo {
    return this.plain;
  }
  set base(stats: BattleInfo) {
    this.plain = stats;
    this.result = null;
  }

  get now(): BattleInfo {
    if (!this.result) {
      this.result = this.workOut();
      this.worked(this.result, this.modifiers);
    }
    return this.result;
  }

  private workOut(): BattleInfo {
    const stats = fill(new BattleInfo(), this.plain);
    for (const [type, list] of this.modifiers) {
      const ratios = list.map(({ ratio }) => ratio);
      const sum = ratios.reduce((sum, ratio) => sum + ratio, 0);
      const rule = this.rules[type];
      if (rule) rule(stats, sum, ratios);
      else vell.log.warn(`未知的加成类型: ${type}`);
    }
    return stats;
  }

  add(info: AdditionInfo): void {
    if (Number.isNaN(info.ratio)) {
      vell.log.warn(`加成比例为NaN，可能是因为没有正确设置加成信息: ${info.type}`);
      return;
    }
    const list = this.modifiers.get(info.type) ?? [];
    this.modifiers.set(info.type, list);
    if (!list.includes(info)) list.push(info);
    this.result = null;
  }

  remove(info: AdditionInfo | null): void {
    if (info && removeFrom(this.modifiers.get(info.type) ?? [], info)) this.result = null;
  }

  /** Lets all modifiers go. */
  clear(): void {
    this.modifiers.clear();
    this.result = null;
  }
}
