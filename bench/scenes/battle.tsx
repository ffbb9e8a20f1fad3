import { BattleManager } from '../../src/battle/BattleManager';
import { Component } from '../../src/engine/Component';
import { DesignTables } from '../../src/frame/DesignTables';
import { LevelSelectionDataManager } from '../../src/modes/LevelSelectionDataManager';

/** A level of the campaign, played by itself: `?show=battle&level=12`. */
class Playground extends Component {
  override onLoad(): void {
    const level = Number(new URLSearchParams(location.search).get('level') ?? 1);
    void DesignTables.loadAll().then(() => {
      const plan = LevelSelectionDataManager.getInstance().GetLevelInfoById(level);
      BattleManager.instance.startGame(plan, () => {}, console.error);
    });
  }
}

export default () => <node with={Playground} />;
