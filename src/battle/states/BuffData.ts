import type { BattleRole } from '#battle/BattleRole';
import type { BuffIcon } from '#battle/BuffIcon';
import type { Warrior } from '#battle/Warrior';
import { AdditionInfo } from '#frame/types/AdditionInfo';
import { BuffParam } from '#frame/types/effectValues';
import { StringExtension } from '#frame/util/StringExtension';
import type { skill_buff_info } from '#tables/skill_buff_info';
import type { BuffType } from './BuffType';
import { mastered, type State, type StateKind, stateKinds } from './stateKinds';

/** One state that a fighter is in. */
export class BuffData implements State {
  readonly info: BuffParam;
  stackCount = 1;
  /** Seconds of a full run; none for a state that only its maker ends. */
  duration: number | null;
  /** Seconds that are left. */
  elapsedTime = 0;
  private buffItem: BuffIcon | null = null;
  private readonly kind: StateKind;
  private modifiers: AdditionInfo[] = [];

  /** Begins it. `duration` 0 keeps the table's, and so does each value of `params` that is 0. */
  constructor(
    readonly type: BuffType,
    readonly row: skill_buff_info,
    readonly role: BattleRole,
    duration: number,
    params: BuffParam | null,
    readonly attack: number,
  ) {
    this.kind = stateKinds[type];
    this.info = valuesOf(row, params);
    this.apply();
    const seconds = duration > 0 ? duration : this.kind.seconds?.(this.info);
    this.duration = seconds === undefined ? null : seconds + this.extraTime;
    this.restart();
  }

  /** Answers false when its time is up. */
  updateData(dt: number): boolean {
    if (this.duration === null) return true;
    if (this.elapsedTime <= 0) return false;
    this.elapsedTime -= dt;
    this.buffItem?.updateCD(this.elapsedTime / this.duration, `${Math.ceil(this.elapsedTime)}s`);
    return true;
  }

  /** It comes once more: its time begins anew, and it may grow. */
  resetTimer(duration = 0): void {
    if (duration > 0) this.duration = duration + this.extraTime;
    this.restart();
    if (this.row.Laminate !== 1 || this.stackCount >= StringExtension.ToFloat(this.row.Param4)) return;
    this.stackCount++;
    this.apply();
  }

  setBuffItem(item: BuffIcon): void {
    this.buffItem = item;
  }

  end(): void {
    if (!this.kind.acts(this.role)) return;
    this.layModifiers([]);
    if (this.kind.sign) this.actor.cancelEffect(this.kind.sign[0]);
    this.kind.end?.(this.role);
  }

  private apply(): void {
    const { kind } = this;
    if (!kind.acts(this.role)) return;
    this.layModifiers(kind.modifiers?.(this) ?? []);
    if (kind.sign) this.showSign(kind.sign);
    kind.begin?.(this.role, this);
  }

  private layModifiers(changes: [AdditionInfo['type'], number][]): void {
    for (const modifier of this.modifiers) this.actor.cancelAddition(modifier);
    this.modifiers = changes.map(([type, ratio]) => new AdditionInfo(type, ratio));
    for (const modifier of this.modifiers) this.actor.addition(modifier);
  }

  private showSign([effect, place, at]: NonNullable<StateKind['sign']>): void {
    const head = at && this.role.isEnemy() ? this.role.dizzinessPos?.position : null;
    this.actor.addEffect(effect, null, null, head ?? place);
  }

  private restart(): void {
    this.elapsedTime = this.duration ?? 0;
  }

  private get extraTime(): number {
    return this.kind.longer === undefined ? 0 : mastered(this.kind.longer);
  }

  /** States act on nobody else. */
  private get actor(): Warrior {
    return this.role as Warrior;
  }
}

function valuesOf(row: skill_buff_info, own: BuffParam | null): BuffParam {
  const values = new BuffParam();
  for (const n of [0, 1, 2, 3, 4] as const) {
    values[`Param${n}`] = own?.[`Param${n}`] || StringExtension.ToFloat(row[`Param${n}`]);
  }
  return values;
}
