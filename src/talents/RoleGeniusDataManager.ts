import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { tell } from '#frame/screens/notices';
import type { RoleGeniusType } from '#frame/types/effectKinds';
import { RoleGeniusSkillEffectValue } from '#frame/types/effectValues';
import { GameEvent } from '#frame/types/GameEvent';
import { RedPointType } from '#frame/types/RedPointType';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { genius_info } from '#tables/genius_info';

export class RoleGeniusData extends IDataBase {
  /** Points that have not been spent. */
  geniusPoints = 0;
  /** Talents in the order in which they were learned. */
  litGeniusList: number[] = [];
  /** Tiers of the tower that the player has seen opening: 1, 2, 3 and so on. */
  alreadyPlayAnimTierList: number[] = [];
}

/** So many tiers stand open from the start. */
const FIRST_TIERS = 3;

/** The talent tower. The hero learns one talent on each tier, for points that come with the levels of his first life. */
export class RoleGeniusDataManager extends DataManagerBase<RoleGeniusData> {
  /** What a reborn hero has in all. */
  readonly MaxGeniusPoints = 12;
  /** The values of the learned talents, as soon as somebody has asked for one. */
  private info: Map<RoleGeniusType, RoleGeniusSkillEffectValue> | null = null;

  constructor() {
    super('RoleGeniusData', RoleGeniusData);
  }

  // ---- tiers -------------------------------------------------------------------------------------------------------

  /** How many tiers are open: two more than the hero has reached. */
  GetUnlockLevel(): number {
    const tiers = genius_info.getAll().at(-1)!.Type_c;
    if (isReborn()) return tiers;
    const level = firstLife();
    return level < 10 ? FIRST_TIERS : Math.min(Math.floor((level - 5) / 5) + 3, tiers);
  }

  AddAlreadyPlayAnimTier(tier: number): void {
    if (this.IsAlreadyPlayAnimTier(tier)) return;
    this.Data.alreadyPlayAnimTierList.push(tier);
    this.Save();
  }

  IsAlreadyPlayAnimTier(tier: number): boolean {
    return this.Data.alreadyPlayAnimTierList.includes(tier);
  }

  /** When the player comes to the tower: he has seen every tier but the topmost. */
  UpdateAlreadyPlayAnimTierList(): void {
    const seen = Math.max(this.Data.alreadyPlayAnimTierList.length, FIRST_TIERS, this.GetUnlockLevel() - 1);
    this.Data.alreadyPlayAnimTierList = Array.from({ length: seen }, (_, i) => i + 1);
    this.Save();
  }

  // ---- learning ----------------------------------------------------------------------------------------------------

  /** Whether a talent can be learned now; with `showToast` the player hears why not. */
  CanLitGenius(id: number | string, showToast = false): boolean {
    const row = genius_info.get(id);
    if (!row) {
      vell.log.error(`没有找到天赋，ID:${id}`);
      return false;
    }
    if (this.IsLitGenius(id)) return false;
    const lacks = this.obstacle(row);
    if (lacks && showToast) tell(lacks);
    return !lacks;
  }

  /** Learns a talent without asking whether the hero may, and without taking points. */
  AddLitGenius(id: number | string): void {
    if (!this.IsLitGenius(id)) this.setLit([...this.Data.litGeniusList, Number(id)]);
  }

  IsLitGenius(id: number | string): boolean {
    return this.Data.litGeniusList.includes(Number(id));
  }

  ClearLitGenius(): void {
    this.setLit([]);
  }

  /** Forgets the talents of a tier and of all above it. */
  ClearLitGeniusAfterTier(tier: number): void {
    this.setLit(this.Data.litGeniusList.filter(id => genius_info.row(id).Type_c < tier));
  }

  // ---- points ------------------------------------------------------------------------------------------------------

  /** Answers false, and takes nothing, when there are not enough. */
  UseGeniusPoints(points: number): boolean {
    if (this.Data.geniusPoints < points) return false;
    this.setPoints(this.Data.geniusPoints - points);
    return true;
  }

  /** Works out anew what the hero has left. */
  RestoreUnusedGeniusPoints(): void {
    const earned = isReborn() ? this.MaxGeniusPoints : Math.floor(firstLife() / 5);
    this.setPoints(earned - this.Data.litGeniusList.length);
  }

  isShowRedPoint(): boolean {
    return isUnlocked(FunctionType.Talent) && this.Data.geniusPoints > 0;
  }

  // ---- what talents do ---------------------------------------------------------------------------------------------

  /** The learned talents, in the order of the table. */
  GetLitGeniusInfo(): genius_info[] {
    return genius_info.getAll().filter(row => this.IsLitGenius(row.ID));
  }

  /** The values of a talent; null while it is not learned. */
  getGeniusEffectValue(type: RoleGeniusType): RoleGeniusSkillEffectValue | null {
    if (!this.info) this.init();
    return this.info!.get(type) ?? null;
  }

  init(): void {
    this.info = new Map(this.GetLitGeniusInfo().map(row => [row.EffectType, valuesOf(row)]));
  }

  clearData(): void {
    this.info = null;
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  protected override onReplaced(): void {
    this.clearData();
    RoleDataManager.getInstance().markBattlePropertyDirty();
  }

  /** The text that says what is in the way of a talent, if anything. */
  private obstacle({ Cost1, Unlock, Type_c }: genius_info): string | null {
    if (this.Data.geniusPoints < Cost1) return 'RoleGeniusDataManager_t_1';
    if (Unlock.length > 0 && !Unlock.some(id => this.IsLitGenius(id))) return 'RoleGeniusDataManager_t_2';
    const isTaken = this.GetLitGeniusInfo().some(row => row.Type_c === Type_c);
    return isTaken ? 'RoleGeniusDataManager_t_3' : null;
  }

  private setLit(talents: number[]): void {
    this.Data.litGeniusList = talents;
    this.clearData();
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
  }

  private setPoints(points: number): void {
    this.Data.geniusPoints = points;
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_SkillPointChange);
    RedPointManager.instance.updateRedPointEvent(RedPointType.RoleTalent, RedPointType.Role);
  }
}

const isReborn = () => RoleDataManager.getInstance().Data.reincarnationCount > 0;
const firstLife = () => RoleDataManager.getInstance().GetRoleLevel(0);

function valuesOf(row: genius_info): RoleGeniusSkillEffectValue {
  const values = fill(new RoleGeniusSkillEffectValue(), { type: row.EffectType });
  for (const n of [1, 2, 3, 4, 5, 6] as const) values[`effectValue${n}`] = StringExtension.ToFloat(row[`Param${n}`]);
  return values;
}
