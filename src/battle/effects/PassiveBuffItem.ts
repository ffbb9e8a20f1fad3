import { Component } from '../../engine/Component';
import { Label } from '../../engine/visuals/Label';
import { Sprite } from '../../engine/visuals/Sprite';
import { Const } from '../../frame/types/Const';
import { FormatTool } from '../../frame/util/FormatTool';
import { vell } from '../../frame/vell';
import { ButtonExt } from '../../frame/widgets/ButtonExt';
import type { skill_buff_info } from '../../tables/skill_buff_info';
import { battleScreen } from '../BattleScreen';
import type { BuffIcon } from '../BuffIcon';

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
  initBuffType(buff: skill_buff_info): void {
    this.show(Const.Texture_BattleBuffIcon + buff.ICON, () => {
      const { Param0, Param1, Param2, Param3, Param4 } = buff;
      const { language } = vell;
      const description = language.getLangByID(buff.Des1);
      return [
        language.getLangByID(buff.Name),
        FormatTool.FormatString(description, Param0, Param1, Param2, Param3, Param4),
      ];
    });
  }

  private show(picture: string, explain: PassiveBuffItem['explain']): void {
    this.icon.picture = picture + Const.SpriteFrame;
    this.explain = explain;
    this.updateCD(0, '');
  }

  updateCD(share: number, text: string): void {
    this.cd.node.active = this.count.node.active = share > 0;
    if (share <= 0) return;
    this.cd.fill = { range: share };
    this.count.text = text;
  }

  udpateText(text: string): void {
    this.count.node.active = text !== '';
    this.count.text = text;
  }
}
