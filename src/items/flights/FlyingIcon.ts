import { Sprite } from '#engine/visuals/Sprite';
import { vell } from '#frame/vell';
import { FairyBase } from './FairyBase';

/** Flies as the icon of a row of a design table. */
export abstract class FlyingIcon<Row extends object> extends FairyBase.links({ icon: Sprite }) {
  protected abstract iconOf(row: Row): string;

  override setData([row]: readonly [Row?]): void {
    if (row) this.icon.picture = this.iconOf(row);
    else vell.log.error(`功能飞行道具数据类型错误、脚本：${this.constructor.name}`);
  }
}
