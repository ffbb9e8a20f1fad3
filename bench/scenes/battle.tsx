/*
 * Starts a campaign battle straight from the words in the page's address, with no menu before it.
 * The tables have to be loaded and the records prepared first; then the hero gets his weapons and
 * his partner, and only then does the battle start. After that the scene acts just when spells are
 * asked for, casting one at every beat of the schedule.
 */
import { BattleManager } from '../../src/battle/BattleManager';
import { Component } from '../../src/engine/Component';
import { DesignTables } from '../../src/frame/DesignTables';
import { prepareRecords } from '../../src/frame/startup/prepareRecords';
import { RoleEquipDataManager } from '../../src/hero/RoleEquipDataManager';
import { GameItemManager } from '../../src/hub/GameItemManager';
import { LevelSelectionDataManager } from '../../src/modes/LevelSelectionDataManager';
import { daoism_info } from '../../src/tables/daoism_info';
import { RoleSkinDataManager } from '../../src/talents/RoleSkinDataManager';

/** Seconds between two spells. */
const PACE = 3;

/**
 * A level of the campaign, played by itself: `?show=battle&level=12`. `&weapons=4,16` names what the hero wears (keys of the table
 * `weapon`), `&quality=5` how good it is, `&partner=3` who fights, `&cast=1,7` the spells that he casts in turn.
 */
class Playground extends Component {
  override onLoad(): void {
    const asked = new URLSearchParams(location.search);
    void DesignTables.loadAll().then(() => {
      prepareRecords();
      for (const id of asked.get('weapons')?.split(',') ?? []) {
        // One quality holds for all the weapons in the list; without it they get 1.
        const quality = Number(asked.get('quality') ?? 1);
        const weapon = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(quality, Number(id))!;
        RoleEquipDataManager.getInstance().AddRoleWeapon(weapon);
        RoleEquipDataManager.getInstance().PutOnWeapon(weapon);
      }
      const partner = Number(asked.get('partner') ?? 1);
      RoleSkinDataManager.getInstance().AddSkin(GameItemManager.instance.SkinToSkinFragment(partner, true));
      RoleSkinDataManager.getInstance().SetUsedSkin(partner);
      const plan = LevelSelectionDataManager.getInstance().GetLevelInfoById(Number(asked.get('level') ?? 1));
      BattleManager.instance.startGame(plan, () => {}, console.error);
      const spells = asked.get('cast')?.split(',') ?? [];
      // cast() relies on this check, since it takes the first spell without asking whether there
      // is one.
      if (spells.length > 0) this.schedule(() => this.cast(spells), PACE);
    });
  }

  private cast(spells: string[]): void {
    const next = spells.shift()!;
    // The spell goes to the back of the line, so 1,7 is cast as 1, 7, 1, 7. It moves on even while
    // there is no level or hero to cast it.
    spells.push(next);
    BattleManager.instance.level?.heroRole?.useSkill(daoism_info.get(next)!);
  }
}

export default () => <node with={Playground} />;
