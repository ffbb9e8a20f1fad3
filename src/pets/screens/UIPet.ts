import { Button } from '#engine/controls/Button';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { tell } from '#frame/screens/notices';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { isOfKind, type Pet } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { flash } from '#frame/widgets/flash';
import { HERO_PAGE, leaveForHeroPage } from '#hero/screens/leaveForHeroPage';
import { GameItemManager } from '#items/GameItemManager';
import { fragmentMark, propIcon, qualityBadge } from '#items/icons';
import { held } from '#items/props';
import { amountWords } from '#items/wallet/amountWords';
import { awaken } from '#items/widgets/unveil';
import { levelBand, starBand } from '#pets/bands';
import { FIRST_PET, PetDataManager } from '#pets/PetDataManager';
import { levelUpPet, resetPetLevel, starUpPet, takePetAlong } from '#pets/raising';
import type { pet_lv_info } from '#tables/pet_lv_info';
import { pet_star_info } from '#tables/pet_star_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { PassivitySkillItem } from './PassivitySkillItem';
import { PetItem } from './PetItem';
import { PetPlace } from './PetPlace';
import { PetSkillItem } from './PetSkillItem';
import { StarItem } from './StarItem';

/** The garden of the pets: who they are, how far they have grown, and who comes along into battle. */
export class UIPet extends GameComponent.links({
  list: ScrollView,
  pets: Node,

  petPos: PetPlace,
  /** Pets like to be touched. */
  petTouch: Button,
  levelUpEffect: Puppet,
  petName: Label,
  temper: Label,
  stage: Label,
  qualityBg: Sprite,
  growthAttack: Label,
  growthDefense: Label,
  growthHp: Label,
  petSkillGroup: [PetSkillItem] as const,
  goFight: ButtonExt,
  follow: Node,

  attack: Label,
  hp: Label,
  defense: Label,
  levelHint: Label,
  snackCount: Label,
  pearl: Node,
  pearlCount: Label,
  levelUp: ButtonExt,
  reset: ButtonExt,

  starCount: Label,
  starBar: ProgressBar,
  starGroup: [StarItem] as const,
  starHint: Label,
  starCost: Node,
  fragmentIcon: Sprite,
  fragmentMark: Sprite,
  fragmentCount: Label,
  starUp: ButtonExt,

  passivityGroup: [PassivitySkillItem] as const,
  /** Lights up where an ability awakens. */
  burst: Puppet,
  egg: ButtonExt,
  cultivate: ButtonExt,
  close: ButtonExt,
}) {
  /** The cell of the pet that is looked at. */
  selectPetItem: PetItem | null = null;

  override onLoad(): void {
    this.on(GameEvent.Event_AddPet, () => this.showList(this.pet));
    this.on(GameEvent.Event_RefreshPetDebris, () => this.showCosts());
  }

  override onEnable(): void {
    const pets = PetDataManager.getInstance();
    const first = pets.Data.petList.length === 0 ? GameItemManager.instance.GetPetById(FIRST_PET) : null;
    if (isOfKind(first, GameItemType.Pet)) pets.AddPet(first, false);
    this.levelUpEffect.node.active = false;
    this.showList(pets.GetPetById(pets.Data.goFightPetId)!);
    this.list.scrollTo(0);
    this.UpdatePetMessage(this.selectPetItem!);
    for (const part of HERO_PAGE) vell.gui.remove(part);
  }

  override start(): void {
    this.petTouch.onClick(() => {
      vell.audio.playEffect(Const.Audios + this.petTjInfo.AttackAudio_jz);
      this.petPos.doTrick();
    });
    this.levelUp.onClick(() => this.grow('level', () => levelUpPet(this.pet, () => this.showCosts())));
    this.starUp.onClick(() => this.grow('star', () => starUpPet(this.pet)));
    this.reset.onClick(() => resetPetLevel(this.pet, () => this.refresh()));
    this.goFight.onClick(() => {
      takePetAlong(this.pet);
      this.showList(this.pet);
      this.list.scrollTo(0, 0.3);
      this.refresh();
      this.petPos.doTrick();
    });
    this.egg.onClick(() => vell.gui.open(UIID.UIOpenPetEgg));
    this.cultivate.onClick(() => openScreen('UIPetCultivate', screen => screen.Init(this)));
    this.close.onClick(() => leaveForHeroPage(UIID.UIPet));
  }

  get pet(): Pet {
    return this.selectPetItem!.info!;
  }

  /** Its kind, and what its levels and its stars have brought it. */
  get petTjInfo(): pet_tj_info {
    return pet_tj_info.row(this.pet.id);
  }
  get petLvInfo(): pet_lv_info {
    return levelBand(this.pet.petInDetailData.petLevel);
  }
  get petstarInfo(): pet_star_info {
    return starBand(this.pet.petInDetailData.petStar);
  }

  /** Looks at a pet. */
  UpdatePetMessage(cell: PetItem): void {
    this.select(cell);
    this.refresh();
  }

  // ---- the list ----------------------------------------------------------------------------------------------------

  /** Who fights comes first, then the best. The order is kept for the next time. */
  private showList(chosen: Pet): void {
    const { petList, goFightPetId } = PetDataManager.getInstance().Data;
    const isBehind = ({ id }: Pet) => Number(id !== goFightPetId);
    petList.sort((a, b) => isBehind(a) - isBehind(b) || b.quality - a.quality);
    fillRows(this.pets, petList, `${Const.Prefab_UI_Pet}petItem`, (row, pet) => {
      const cell = row.getComponent(PetItem)!;
      cell.UpdateItem(pet);
      cell.SetSelectState(false);
      cell.setShowInfoAction(() => this.UpdatePetMessage(cell));
      if (pet === chosen) this.select(cell);
    });
  }

  private select(cell: PetItem): void {
    this.selectPetItem?.SetSelectState(false);
    this.selectPetItem = cell;
    cell.SetSelectState(true);
  }

  // ---- the pet -----------------------------------------------------------------------------------------------------

  /** With some levels the pet can use another of its skills, with some stars it has room for another passive. */
  private grow(sound: 'level' | 'star', step: () => boolean): void {
    const { skills, passives } = this.abilities;
    if (!step()) return;
    vell.audio.playEffect(Const.Audios + sound);
    flash(this.levelUpEffect);
    this.petPos.doTrick();
    this.refresh();
    const now = this.abilities;
    if (now.skills > skills) {
      const { skillId } = this.pet.petInDetailData.petSkillList[skills];
      vell.gui.toast(FormatTool.FormatString(text('UIPet_t_4'), text(pet_tj_skill_info.row(skillId).Name)));
      awaken(this.petSkillGroup[skills].node, this.burst);
    }
    if (now.passives > passives) {
      tell('UIPet_t_5');
      awaken(this.passivityGroup[passives].node, this.burst);
    }
  }

  private get abilities(): { skills: number; passives: number } {
    return { skills: this.petLvInfo.Skill, passives: this.petstarInfo.Hurdle };
  }

  private refresh(): void {
    this.showPet();
    this.showBonus();
    this.showStars();
    this.showPassives();
    this.showCosts();
  }

  private showPet(): void {
    const { pet, petTjInfo: kind, petLvInfo: age } = this;
    const { petLevel, petSkillList } = pet.petInDetailData;
    this.petPos.showPet(pet.id);
    this.petName.text = phrase(`Lv${petLevel}`, text(kind.Name));
    this.temper.text = text(kind.Des);
    this.stage.text = text(age.Stage);
    this.qualityBg.picture = qualityBadge(pet.quality);
    this.growthAttack.text = text('UIPet_n_1') + kind.ATK;
    this.growthDefense.text = text('UIPet_n_2') + kind.DEF;
    this.growthHp.text = text('UIPet_n_3') + kind.HP;
    this.petSkillGroup.forEach((cell, i) => {
      cell.node.active = i < petSkillList.length;
      if (cell.node.active) cell.UpdateItem(petSkillList[i], age, i);
    });
    const isFighting = PetDataManager.getInstance().IsGoFightPet(pet.id);
    this.goFight.node.active = !isFighting;
    this.follow.active = isFighting;
  }

  private showBonus(): void {
    const shares = PetDataManager.getInstance().GetPetLevelAddById(this.pet.id)!;
    [this.attack, this.hp, this.defense].forEach((label, i) => {
      label.text = phrase(text(`UIPet_n_${4 + i}`), percent(shares[i].ratio));
    });
  }

  private showStars(): void {
    const bands = pet_star_info.getAll();
    const { petStar } = this.pet.petInDetailData;
    this.starCount.text = petStar;
    this.starBar.value = petStar / bands.at(-1)!.Star;
    this.starGroup.forEach((mark, i) => {
      mark.node.active = i < bands.length;
      if (mark.node.active) mark.UpdateItem(bands[i], this.pet);
    });
  }

  private showPassives(): void {
    const { washSkillIdList } = this.pet.petInDetailData;
    this.passivityGroup.forEach((cell, i) => cell.UpdateItem(washSkillIdList[i], this.petstarInfo, i));
  }

  private showCosts(): void {
    const { petTjInfo: kind, petLvInfo: age, petstarInfo: stars } = this;
    this.levelHint.text = text(age.Text);
    this.snackCount.text = amountWords(held(PropId.PetSnack), age.Up_1);
    this.pearl.active = age.Up_2 !== 0;
    this.pearlCount.text = amountWords(held(PropId.PetPearl), age.Up_2);
    const fragment = prop_dj_info.row(kind.Chip_ID);
    this.starHint.text = text(stars.Text);
    this.starCost.active = this.pet.petInDetailData.petStar < pet_star_info.getAll().at(-1)!.Star;
    this.fragmentIcon.picture = propIcon(fragment);
    this.fragmentMark.picture = fragmentMark(fragment.Quality);
    this.fragmentCount.text = amountWords(held(fragment.ID), stars.Fragment);
  }
}
