import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { BoxType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';

/** Free silver boxes a day. */
const FREE = 3;

export class TreasureBoxShopData extends IDataBase {
  /** Seconds that have passed of the wait for the next silver box, and whether there is one. */
  silverTime = 0;
  isSilverDrawAD = false;
  silverBoxFree = FREE;
  silverBoxAD = 0;
  goldBoxAD = 0;
  silverDraw = 0;
  goldDraw = 0;
  diamondDraw = 0;
  diamondDraw2 = 0;
  silverBoxOpenCount = 0;
  goldBoxOpenCount = 0;
  diamondBoxOpenCount = 0;
  override lastDay = 0;
}

/** The books of an old shop for boxes. No screen shows it any more; players keep their record of it. */
export class TreasureBoxShopDataManager extends DataManagerBase<TreasureBoxShopData> {
  /** Length of the wait. */
  readonly seconds = 900;

  constructor() {
    super('TreasureBoxShopData', TreasureBoxShopData);
  }

  ReduceGoldBoxAD(count = 1): void {
    this.set({ goldBoxAD: this.Data.goldBoxAD - count });
  }

  ReduceBoxAD(count = 1): void {
    this.set({ silverBoxAD: this.Data.silverBoxAD - count, isSilverDrawAD: true });
    this.UpdateTime();
  }

  ReduceBoxFree(count = 1): void {
    this.set({ silverBoxFree: this.Data.silverBoxFree - count, isSilverDrawAD: true });
    this.UpdateTime();
  }

  AddBoxDraw(kind: BoxType, count = 1, skipFirst = false): void {
    const { silverDraw, goldDraw, diamondDraw, diamondDraw2 } = this.Data;
    if (kind === BoxType.SilverBox) this.set({ silverDraw: silverDraw + count });
    if (kind === BoxType.GoldBox) this.set({ goldDraw: goldDraw + count });
    if (kind !== BoxType.DiamondBox) return;
    this.set({ diamondDraw: skipFirst ? diamondDraw : diamondDraw + count, diamondDraw2: diamondDraw2 + count });
  }

  ClearBoxDraw(kind: BoxType, both = false): void {
    if (kind === BoxType.SilverBox) this.set({ silverDraw: 0 });
    if (kind === BoxType.GoldBox) this.set({ goldDraw: 0 });
    if (kind === BoxType.DiamondBox) this.set(both ? { diamondDraw: 0, diamondDraw2: 0 } : { diamondDraw: 0 });
  }

  // ---- the wait for a silver box -----------------------------------------------------------------------------------

  UpdateTime(): void {
    if (this.Data.isSilverDrawAD) this.StartTimer();
    else this.StopTimer();
  }

  StartTimer(): void {
    vell.timer.schedule(this.Timer, 1, 'real');
  }

  StopTimer(): void {
    this.SetIsSilverDrawAD(false);
    vell.timer.unschedule(this.Timer);
  }

  readonly Timer = (): void => {
    this.Data.silverTime++;
    if (this.Data.silverTime >= this.seconds) {
      this.Data.silverTime = 0;
      this.StopTimer();
      this.Save();
    } else if (this.Data.silverTime % 5 === 0) {
      this.Save();
    }
  };

  SetIsSilverDrawAD(isWaiting: boolean): void {
    this.Data.isSilverDrawAD = isWaiting;
  }

  // ---- what waits for the player -----------------------------------------------------------------------------------

  IsCommonFree(): boolean {
    return this.Data.silverBoxFree > 0 && !this.Data.isSilverDrawAD;
  }

  IsGlodKeychain(): boolean {
    return true;
  }

  IsGorgeousKeychain(_count: number): boolean {
    return false;
  }

  IsFinishGuide(index: number): boolean {
    this.IsNextTime();
    const answers = [
      this.IsCommonFree(),
      this.IsGlodKeychain(),
      this.Data.goldBoxAD > 0,
      this.IsGorgeousKeychain(1),
      this.IsGorgeousKeychain(10),
    ];
    return answers[index] ?? false;
  }

  // ---- opened boxes, and a new day ---------------------------------------------------------------------------------

  AddSilverBoxOpenCount(): void {
    this.set({ silverBoxOpenCount: this.Data.silverBoxOpenCount + 1 });
  }

  AddGoldBoxOpenCount(): void {
    this.set({ goldBoxOpenCount: this.Data.goldBoxOpenCount + 1 });
  }

  AddDiamondBoxOpenCount(): void {
    this.set({ diamondBoxOpenCount: this.Data.diamondBoxOpenCount + 1 });
  }

  ResetBoxCount(): void {
    this.set({ silverBoxFree: FREE, goldBoxAD: 0, silverBoxAD: 0, isSilverDrawAD: false });
  }

  IsNextTime(): void {
    if (this.IsDifferentDay()) this.ResetBoxCount();
  }

  private set(changes: Partial<TreasureBoxShopData>): void {
    fill(this.Data, changes);
    this.Save();
  }
}
