import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import type { Spell } from '#frame/types/GameItemData';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { StateNotes } from '#frame/widgets/StateNotes';
import { titleBandPath } from '#gear/looks';
import { goOnHere } from '#guides/goOnHere';
import { fragmentMark, spellIcon } from '#items/icons';
import { amountWords } from '#items/wallet/amountWords';
import { awaken } from '#items/widgets/unveil';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { advanceSpell, levelUpSpell, takeSpellAlong } from '#spells/spells';
import { daoism_info } from '#tables/daoism_info';
import { daoism_skill_info } from '#tables/daoism_skill_info';
import { PropItem } from './PropItem';
import { PropPropertyItem } from './PropPropertyItem';
import { spellDescription } from './spellWords';
import { SPELL_GUIDES } from './UIPropPopup';

/** A spell of the hero: what it does, what it could do, and how he makes more of it. */
export class UIPropProperty extends Component.links({
  bg: ButtonExt,
  propItem: PropItem,
  title: Label,
  titleBg: Sprite,
  des: Label,
  desBtn: ButtonExt,
  notes: StateNotes,

  attack: Label,
  defense: Label,
  hp: Label,
  propertyGroup: [PropPropertyItem] as const,

  /** Only one of the two is seen: while a spell can advance, it can't be levelled up. */
  levelUp: ButtonExt,
  advance: ButtonExt,
  money: Label,
  levelUpIcon: Sprite,
  levelUpRed: Node,
  materialsCount: Label,
  advanceSprite: Sprite,
  advanceDebris: Sprite,
  advanceRed: Node,
  equip: ButtonExt,
  /** Lights up over the spell when it has grown, and over what it gains with a quality. */
  cheer: Puppet,
}) {
  private spell!: Spell;
  private cell: PropItem | null = null;

  /** `cell` is where the player has found the spell: its red dot follows what happens here. */
  UpdateItem(spell: Spell, cell: PropItem | null): void {
    this.spell = spell;
    this.cell = cell;
    const row = daoism_info.row(spell.id);
    this.title.text = text(row.Name);
    this.titleBg.picture = titleBandPath(spell.quality);
    this.propItem.UpdateItem(row, true, true);
    this.des.text = spellDescription(row);
    this.showQualities();
    this.showBonuses();
    this.showActions(row);

    RoleTaoistMagicDataManager.getInstance().AddClickedTaoistMagicId(spell.id);
    cell?.refreshRedPoint();
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    // A tap on it would open what is open already.
    this.propItem.bgBtn!.interactable = false;
    this.levelUp.onClick(() => this.onClickLevelUp());
    this.advance.onClick(() => this.onClickAdvance());
    this.equip.onClick(() => this.onClickEquip());
    this.desBtn.onClick(() => this.OnClickOpenDes());
  }

  override onEnable(): void {
    goOnHere(...SPELL_GUIDES);
  }

  // ---- what the player does; guides call these, too ----------------------------------------------------------------

  onClickLevelUp(): void {
    if (!levelUpSpell(this.spell)) return;
    vell.audio.playEffect(`${Const.Audios}level`);
    this.cheer.node.worldPosition = this.propItem.node.worldPosition;
    this.cheer.play('burst');
    this.refresh();
  }

  onClickAdvance(): void {
    if (!advanceSpell(this.spell)) return;
    this.refresh();
    const gained = this.propertyGroup.findLast(({ node, lock }) => node.active && !lock.active);
    if (gained) awaken(gained.node, this.cheer);
  }

  onClickEquip(): void {
    if (takeSpellAlong(this.spell)) this.refresh();
  }

  OnClickOpenDes(): void {
    const { x, y } = this.des.node.worldPosition;
    this.OpenWeaponEntryDes({ x: x - 152, y: y - 45 }, daoism_info.row(this.spell.id).Buff);
  }

  /** Explains the states that a description names. */
  OpenWeaponEntryDes(place: Point, states: readonly number[]): void {
    if (states[0]) this.notes.show(place, states);
  }

  Hide(): void {
    vell.gui.remove(UIID.UIPropProperty);
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  private refresh(): void {
    this.UpdateItem(this.spell, this.cell);
  }

  private showQualities(): void {
    const rows = daoism_skill_info.getAll().filter(({ Type }) => Type === this.spell.id);
    this.propertyGroup.forEach((line, i) => {
      line.node.active = i < rows.length;
      if (line.node.active) line.SetData(rows[i], this.spell, this);
    });
  }

  private showBonuses(): void {
    const bonus = RoleTaoistMagicDataManager.getInstance().GetTaoistMagicAttrById(this.spell.id);
    const show = (label: Label, key: string, share: number) => {
      label.text = `${text(key)} +${percent(share)}`;
    };
    show(this.attack, 'UIPropPopup_n_1', bonus.attackAddition);
    show(this.defense, 'UIPropPopup_n_2', bonus.defenseAddition);
    show(this.hp, 'UIPropPopup_n_3', bonus.hpAddition);
  }

  private showActions(row: daoism_info): void {
    const { spell } = this;
    const magic = RoleTaoistMagicDataManager.getInstance();
    const canAdvance = magic.IsTaoistMagicCanAdvancement(spell);
    this.advance.node.active = this.advanceRed.active = canAdvance;
    this.levelUp.node.active = !canAdvance;
    this.levelUpRed.active = magic.IsTaoistMagicCanUpgrade(spell);
    this.levelUpIcon.picture = this.advanceSprite.picture = spellIcon(row);
    this.money.text = amountWords(
      magic.GetTaoistMagicMaterialCount(spell.id),
      magic.GetTaoistMagicUpgradeNeedMaterial(spell),
    );
    const material = magic.GetHaveAdvancementMaterialCount(spell.id);
    if (material) {
      this.materialsCount.text = amountWords(material.count, row.Evolve);
      this.advanceDebris.picture = fragmentMark(material.quality);
    }
    this.equip.node.active = !spell.taoistMagicData.isPutOn;
  }
}
