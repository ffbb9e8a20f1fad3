import { Component } from '../../engine/Component';
import type { BuffParam } from '../../frame/types/effectValues';
import type { BattleRole } from '../BattleRole';
import type { BuffType } from './BuffType';

/** The status effects of one fighter. */
export abstract class BuffProcessor extends Component {
  /** `duration` 0 keeps the table's; `attack` is what damage over time grows with. */
  abstract addBuff(
    type: BuffType,
    role: BattleRole,
    duration?: number,
    params?: BuffParam | null,
    attack?: number,
  ): void;
  abstract removeBuff(type: BuffType): void;
  abstract removeAllBuffs(): void;
  abstract hasBuff(type: BuffType): boolean;
  /** Hands over the icon that shows an effect. */
  abstract setBuffItem(type: BuffType, item: unknown): void;
}
