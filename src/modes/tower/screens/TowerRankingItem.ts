import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { FloatExtension } from '#frame/util/FloatExtension';
import type { TowerDamageRecord } from '#modes/tower/TowerDamageRecord';

/** Places with a medal. */
const MEDALS = 3;

/** One of the player's best battles in the tower. */
export class TowerRankingItem extends Component.links({
  ranking: Label,
  rankingSprite: Sprite,
  rankingName: Label,
  rankingBattle: Label,
}) {
  UpdateData({ roleName, damage }: TowerDamageRecord, rank: number): void {
    const hasMedal = rank <= MEDALS;
    this.rankingSprite.node.active = hasMedal;
    this.ranking.node.active = !hasMedal;
    if (hasMedal) this.rankingSprite.picture = `${Const.Texture_TownTower}zyt_zi_${rank}`;
    this.ranking.text = `${rank}.`;
    this.rankingName.text = roleName || text('TownTowerDataManager_1');
    this.rankingBattle.text = FloatExtension.ToFiveNum(damage, 0);
  }
}
