import { Component } from '#engine/Component';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { flash } from '#frame/widgets/flash';
import { qualityBadge } from '#items/icons';
import { held } from '#items/props';
import { turnUp } from '#items/widgets/unveil';
import { Cultivation } from '#pets/Cultivation';
import { PetDataManager } from '#pets/PetDataManager';
import { CultivateItem } from './CultivateItem';
import { PetPlace } from './PetPlace';
import type { UIPet } from './UIPet';

/** A pet is cultivated: all its passives are drawn anew, but for those that the player keeps. */
export class UIPetCultivate extends Component.links({
  petPos: PetPlace,
  levelUpEffect: Puppet,
  petName: Label,
  level: Label,
  stage: Label,
  qualityBg: Sprite,
  starCount: Label,

  cultivateLevel: Label,
  scheduleBar: ProgressBar,
  scheduleLabel: Label,
  issue: ButtonExt,
  cultivateGroup: [CultivateItem] as const,

  pillCount: Label,
  lockCost: Node,
  lockCount: Label,
  cultivate: ButtonExt,
  free: ButtonExt,
  freeCount: Label,

  close: ButtonExt,
  bg: ButtonExt,
}) {
  private uiPet!: UIPet;
  private cultivation!: Cultivation;

  /** Cultivates the pet that the player looks at in the garden. */
  Init(uiPet: UIPet): void {
    this.uiPet = uiPet;
    this.cultivation = new Cultivation(uiPet.pet);
    this.levelUpEffect.node.active = false;
    this.showPet();
    this.refresh();
  }

  override start(): void {
    this.cultivateGroup.forEach((cell, place) => {
      cell.bgBtn.onClick(() => {
        if (this.cultivation.toggleLock(place)) this.refresh();
      });
    });
    this.cultivate.onClick(() => {
      if (this.cultivation.cultivate()) this.cultivated();
    });
    this.free.onClick(() => this.cultivation.cultivateForVideo(() => this.cultivated()));
    this.issue.onClick(() => vell.gui.open(UIID.UIWash));
    for (const button of [this.close, this.bg]) button.onClick(() => vell.gui.remove(UIID.UIPetCultivate));
  }

  private cultivated(): void {
    vell.audio.playEffect(`${Const.Audios}level`);
    flash(this.levelUpEffect);
    this.refresh();
    this.uiPet.UpdatePetMessage(this.uiPet.selectPetItem!);
    const { washSkillIdList } = this.uiPet.pet.petInDetailData;
    const passives = this.cultivateGroup.map(({ node, light }, place) => {
      return { node, light, quality: washSkillIdList[place]?.skillQuality ?? 0 };
    });
    const { places, locked } = this.cultivation;
    turnUp(passives.filter((_, place) => place < places && !locked.has(place)));
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  private showPet(): void {
    const { pet, petTjInfo, petLvInfo } = this.uiPet;
    const { id, quality, petInDetailData } = pet;
    this.petPos.showPet(id);
    this.petName.text = text(petTjInfo.Name);
    this.level.text = `Lv.${petInDetailData.petLevel}`;
    this.stage.text = text(petLvInfo.Stage);
    this.qualityBg.picture = qualityBadge(quality);
    this.starCount.text = petInDetailData.petStar;
  }

  private refresh(): void {
    this.showLevel();
    this.showPassives();
    this.showCosts();
  }

  private showLevel(): void {
    const pets = PetDataManager.getInstance();
    const { cultivateLevel, cultivateExp } = pets.Data;
    this.cultivateLevel.text = phrase(text('UIPetCultivate_n_2'), `<color=#03F3F7>${cultivateLevel}</color>`);
    const needed = pets.GetCultivateLevelMaxExp()!;
    const isAtTop = pets.IsMaxCultivateLevel();
    this.scheduleBar.value = isAtTop ? 1 : cultivateExp / needed;
    this.scheduleLabel.text = isAtTop ? text('UIPetCultivate_n_1') : `${cultivateExp} / ${needed}`;
  }

  private showPassives(): void {
    const { washSkillIdList } = this.uiPet.pet.petInDetailData;
    this.cultivateGroup.forEach((cell, place) => {
      cell.UpdateItem(washSkillIdList[place], this.uiPet.petstarInfo, place);
      cell.initiativeLock.active = this.cultivation.locked.has(place);
    });
  }

  private showCosts(): void {
    const { pills, locks } = this.cultivation;
    this.pillCount.text = `${held(PropId.PetPill)}/${pills}`;
    this.lockCost.active = locks > 0;
    this.lockCount.text = `${held(PropId.PetLock)}/${locks}`;
    const { Data, maxFreeCultivateCount } = PetDataManager.getInstance();
    this.freeCount.text = `${maxFreeCultivateCount - Data.cultivateFreeCount}/${maxFreeCultivateCount}`;
  }
}
