import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { vell } from '#frame/vell';
import type { GuideType } from './GuideType';

/** How far the guide that started last has come. */
export class GuideState {
  /** The step and the line that it has reached. Nobody takes a guide up again in the middle. */
  actionStepIndex = 0;
  hintStepIndex = 0;
  isDoing = false;
  /** Missing until the first guide starts. */
  declare type?: GuideType;
}

export class GuideData extends IDataBase {
  FinishGuideList: GuideType[] = [];
  GuideState = new GuideState();
}

/** Remembers which guides are finished, so that each is shown once, and whether one is running. */
export class GuideDataManager extends DataManagerBase<GuideData> {
  isRunning = false;

  constructor() {
    super('GuideData', GuideData);
  }

  isFinished(type: GuideType): boolean {
    return this.Data.FinishGuideList.includes(type);
  }

  FinishGuide(type: GuideType): void {
    if (this.isFinished(type)) {
      vell.log.error(` 重复完成引导${type}`);
      return;
    }
    this.Data.FinishGuideList.push(type);
    this.Save();
  }

  SaveGuideState(isDoing: boolean): void {
    this.set('isDoing', isDoing);
  }

  SaveGuideStateByType(type: GuideType): void {
    this.set('type', type);
  }

  SaveGuideStep(step: number): void {
    this.set('actionStepIndex', step);
  }

  SaveGuideHintStep(line: number): void {
    this.set('hintStepIndex', line);
  }

  private set<Field extends keyof GuideState>(field: Field, value: GuideState[Field]): void {
    const state = (this.Data.GuideState ??= new GuideState());
    if (state[field] === value) return;
    state[field] = value;
    this.Save();
  }
}
