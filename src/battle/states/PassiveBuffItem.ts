import { battleScreen } from '#battle/BattleScreen';
import type { BuffIcon } from '#battle/BuffIcon';
import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { RoleSkinSkillEffectValue } from '#frame/types/effectValues';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { levelBuffIcon } from '#items/icons';
import type { genius_info } from '#tables/genius_info';
import type { gk_buff_info } from '#tables/gk_buff_info';
import type { skill_buff_info } from '#tables/skill_buff_info';
import type { skin_skill_info } from '#tables/skin_skill_info';
import { talentValues } from '#talents/talentWords';

const PARTNER_RED = '#DD3838';

/** The icon of something that is at work in a battle, with a counter or the time that is left; a tap explains it. */
export class PassiveBuffItem
  extends Component.links({ btn: ButtonExt, icon: Sprite, cd: Sprite, count: Label })
  implements BuffIcon
{
  private explain: () => readonly [name: string, description: string] = () => ['', ''];

  override onLoad(): void {
    this.btn.onClick(() => {
      vell.log.info('被动技能点击');
      battleScreen()?.showSkillDesc(this.node.worldPosition, ...this.explain());
    });
  }

  /** A state. */
  initBuffType({ ICON, Name, Des1, Param0, Param1, Param2, Param3, Param4 }: skill_buff_info): void {
    this.show(Const.Texture_BattleBuffIcon + ICON, Name, Des1, () => [Param0, Param1, Param2, Param3, Param4]);
  }

  /** A talent. */
  initGenius(talent: genius_info): void {
    const { Icon, Name, Des1 } = talent;
    this.show(Const.Texture_RoleGeniusIcon + Icon, Name, Des1, () => talentValues(talent));
  }

  /** A help from the level map. */
  initLevelBuff(row: gk_buff_info): void {
    const { Name, Des, Param1, Param2, Param3 } = row;
    this.show(levelBuffIcon(row), Name, Des, () => [Param1, Param2, Param3].map(value => percent(value)));
  }

  /** A skill of the partner, with its values at its level. */
  initSkinBuff(row: skin_skill_info, values: RoleSkinSkillEffectValue): void {
    const folder = row.Type === 1 ? Const.Texture_Skin_SkinSkill : Const.Texture_PropIcon;
    this.show(folder + row.Icon, row.Name2, row.Des, () => {
      const numbers = ([0, 1, 2, 3] as const).map(i => {
        const value = values[`effectValue${i}`];
        return row[`Param${i}`].includes('%') ? percent(value) : String(value);
      });
      return [...numbers, row.Param4, row.Param5, row.Param6].map(
        value => `<color=${PARTNER_RED}>${text(value)}</color>`,
      );
    });
  }

  /** `words` fill the description; they are asked for when the player wants to know. */
  private show(picture: string, name: string, description: string, words: () => string[]): void {
    this.icon.picture = picture;
    this.explain = () => [text(name), FormatTool.FormatString(text(description), ...words())];
    this.updateCD(0, '');
  }

  updateCD(share: number, left: string): void {
    this.cd.node.active = this.count.node.active = share > 0;
    if (share <= 0) return;
    this.cd.fill = { range: share };
    this.count.text = left;
  }

  udpateText(counter: string): void {
    this.count.node.active = counter !== '';
    this.count.text = counter;
  }

  hide(): void {
    this.node.active = false;
  }
}
