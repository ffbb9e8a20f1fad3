/*
 * Shows the hero's current stats as text each time the popup is enabled. One read of the battle
 * stats fills the labels, and two lists of names decide whether a stat is written as a plain
 * number or as a percentage.
 */
import { Label } from '#engine/visuals/Label';
import { UIID } from '#frame/screens/UIID';
import { percent } from '#frame/util/percent';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HeroPopup } from './HeroPopup';

/** The hero's stats, as they are without the helps of a single battle. */
export class UIRoleProperty extends HeroPopup.links({
  attack: Label,
  defense: Label,
  hp: Label,
  crit: Label,
  critDamage: Label,
  eva: Label,
  block: Label,
  blockRate: Label,
  chargeEfficiency: Label,
  quickness: Label,
  firearmsIncrease: Label,
  combatIncrease: Label,
  propIncrease: Label,
  goldncrease: Label,
  timberIncrease: Label,
  waterIncrease: Label,
  fireIncrease: Label,
  soilIncrease: Label,
  damageModified: Label,
  healingReduction: Label,
}) {
  protected readonly screen = UIID.UIRoleProperty;

  override onEnable(): void {
    const stats = RoleDataManager.getInstance().GetBattleProperty();
    // The names serve as keys of both the labels and the stats, so a label must be called exactly
    // like its stat.
    for (const name of WHOLE) this[name].text = stats[name];
    // These stats are fractions: 0.29 is written as 29.0%.
    for (const name of SHARES) this[name].text = wholePercents(stats[name]);
  }
}

const WHOLE = ['attack', 'defense', 'hp'] as const;
/**
 * A stat needs a label above and its name in one of these two lists, or its label is never filled.
 */
const SHARES = [
  'crit',
  'critDamage',
  'eva',
  'block',
  'blockRate',
  'chargeEfficiency',
  'quickness',
  'firearmsIncrease',
  'combatIncrease',
  'propIncrease',
  'goldncrease',
  'timberIncrease',
  'waterIncrease',
  'fireIncrease',
  'soilIncrease',
  'damageModified',
  'healingReduction',
] as const;

/** "29.0%", never anything behind the point. */
const wholePercents = (fraction: number) => percent(fraction, 0).replace('%', '.0%');
