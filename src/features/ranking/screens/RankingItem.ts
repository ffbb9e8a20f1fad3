import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { copyBuild } from '#features/ranking/builds';
import { RankingDataManager } from '#features/ranking/RankingDataManager';
import type { RankingParam } from '#features/ranking/RankingParam';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ScrollListItem } from '#frame/widgets/ScrollListItem';
import { AwardItem } from '#items/widgets/AwardItem';
import { gk_list_info } from '#tables/gk_list_info';

const WITH_TROPHY = 3;

/** A build on the leaderboard. */
export class RankingItem extends ScrollListItem.links({
  bg: Sprite,
  trophy: Sprite,
  rankingName: Label,
  /** Behind the weapons, and behind the spells. */
  schoolBg: [Sprite] as const,
  weaponGroup: [AwardItem] as const,
  propGroup: [AwardItem] as const,
  heat: Label,
  talent: ButtonExt,
  apply: ButtonExt,
}) {
  private rankingParam!: RankingParam;

  override start(): void {
    this.talent.onClick(() => this.OnTalent());
    this.apply.onClick(() => this.OnApply());
  }

  override onItemRender(entry: RankingParam): void {
    this.UpdateItem(entry);
  }

  UpdateItem(entry: RankingParam): void {
    this.rankingParam = entry;
    const { rank, weaponParamId, propParamId, heatCount } = entry;
    const isTop = rank <= WITH_TROPHY;
    const plate = (number: number) => `${Const.Texture_Ranking}phb_bg_${number}`;
    this.trophy.node.active = isTop;
    if (isTop) this.trophy.picture = `${Const.Texture_Ranking}phb_icon_${rank}`;
    this.bg.picture = plate(isTop ? rank : 4);
    for (const ground of this.schoolBg) ground.picture = plate(isTop ? rank + 3 : 8);

    const board = RankingDataManager.getInstance();
    const { Name, Weapon1, Weapon1_id, Weapon2, Weapon2_id } = gk_list_info.row(weaponParamId);
    this.rankingName.text = text(Name);
    this.heat.text = phrase(text('RankingItem_r_1'), `<color=#E6C458>${heatCount}</color>`, text('RankingItem_r_2'));
    this.weaponGroup[0].SetData(board.GetColorWeaponByIdAndType(Weapon1_id, Weapon1));
    this.weaponGroup[1].SetData(board.GetColorWeaponByIdAndType(Weapon2_id, Weapon2));
    const spells = board.GetPropDataByRankingParam(gk_list_info.row(propParamId));
    spells.forEach((spell, i) => {
      this.propGroup[i].SetData(spell);
    });
  }

  OnTalent(): void {
    openScreen('UIRankingGenius', screen => screen.UpdateRankingTalent(this.rankingParam));
  }

  OnApply(): void {
    copyBuild(this.rankingParam, () => vell.gui.remove(UIID.UIRanking));
  }
}
