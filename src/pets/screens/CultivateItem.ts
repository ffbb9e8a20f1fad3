import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { PassivitySkillItem } from './PassivitySkillItem';

/** A passive on the table of cultivation. A tap keeps it, or lets it go. */
export class CultivateItem extends PassivitySkillItem.links({
  bgBtn: ButtonExt,
  /** The player keeps it. */
  initiativeLock: Node,
  /** The flash in which a rare one appears. */
  light: Puppet,
}) {
  protected override plate(quality?: number): string {
    return quality ? `${Const.Texture_Pet_Cultivate}cwpy_bg_2${quality}` : `${Const.Texture_Pet_Cultivate}cwpy_bg_3`;
  }
}
