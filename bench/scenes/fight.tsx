import { BattleManager } from '#battle/BattleManager';
import { openBattle } from '#battle/enterBattle';
import { Component } from '#engine/Component';
import { GameContents } from '#frame/GameContents';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { prepareRecords } from '#startup/prepareRecords';
import { daoism_info } from '#tables/daoism_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';

/** Seconds between two spells. */
const PACE = 3;

/**
 * A level of the campaign, played by itself, with a hero as you like him: `?show=fight&level=12`. `&place=212` moves it to
 * another place (a key of `gk_level_map`). `&weapons=4,16` names what the hero wears (keys of the table
 * `weapon`), `&quality=5` how good it is, `&partner=3&stars=5` who fights, `&pet=2&grown=99` who comes with him,
 * `&talents=1,4` what he has learned, `&hand=1,4,7` the spells on his cards, `&cast=1,7` those that he casts in turn,
 * `&demons=d4,b1` who falls upon him at once.
 */
class Playground extends Component {
  override onLoad(): void {
    const asked = new URLSearchParams(location.search);
    void GameContents.load().then(() => {
      prepareRecords();
      for (const id of asked.get('weapons')?.split(',') ?? []) {
        const quality = Number(asked.get('quality') ?? 1);
        const weapon = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(quality, Number(id))!;
        RoleEquipDataManager.getInstance().AddRoleWeapon(weapon);
        RoleEquipDataManager.getInstance().PutOnWeapon(weapon);
      }
      for (const id of asked.get('talents')?.split(',') ?? []) RoleGeniusDataManager.getInstance().AddLitGenius(id);
      const spells = RoleTaoistMagicDataManager.getInstance();
      for (const [place, id] of (asked.get('hand')?.split(',') ?? []).entries()) {
        const spell = spells.GenerateBaseTaoistMagicById(Number(id))!;
        spells.AddTaoistMagic(spell);
        spells.SetPutOnTaoistMagic(place, spell);
      }
      usePartner(Number(asked.get('partner') ?? 1), Number(asked.get('stars') ?? 1));
      if (asked.has('pet')) usePet(Number(asked.get('pet')), Number(asked.get('grown') ?? 1));
      const plan = LevelSelectionDataManager.getInstance().GetLevelInfoById(Number(asked.get('level') ?? 1));
      if (asked.has('place')) plan.Map_ID = Number(asked.get('place'));
      const demons = asked.get('demons')?.split(',') ?? [];
      openBattle(
        (driver, ready, fail) => driver.startGame(plan, ready, fail),
        () => this.call(demons),
        console.error,
      );
      const cast = asked.get('cast')?.split(',') ?? [];
      if (cast.length > 0) this.schedule(() => this.cast(cast), PACE);
    });
  }

  private call(demons: string[]): void {
    const level = BattleManager.instance.level!;
    const { x, y } = level.startPos.worldPosition;
    for (const [i, id] of demons.entries()) {
      void level.spawnEnemy({ x: x + 350 + 120 * i, y }, id, EnemyAppearType.DropFromAbove);
    }
  }

  private cast(spells: string[]): void {
    const next = spells.shift()!;
    spells.push(next);
    BattleManager.instance.level?.heroRole?.useSkill(daoism_info.row(next));
  }
}

// The browser may remember both from an earlier fight.

function usePartner(id: number, stars: number): void {
  const partners = RoleSkinDataManager.getInstance();
  partners.AddSkin(GameItemManager.instance.SkinToSkinFragment(id, true));
  partners.GetSkinById(id)!.skinData.skinStar = stars;
  partners.SetUsedSkin(id);
}

function usePet(id: number, level: number): void {
  const pets = PetDataManager.getInstance();
  if (pets.IsNewOnePet(id)) GameItemManager.instance.AddGameItem(GameItemManager.instance.GetPetById(id)!);
  pets.GetPetById(id)!.petInDetailData.petLevel = level;
  pets.SetGoFightPet(id);
}

export default () => <node with={Playground} />;
