import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import type { WeaponType } from '#frame/types/WeaponData';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { weaponOf } from '#items/itemMakers';
import { gk_list_info } from '#tables/gk_list_info';
import { weapon_info } from '#tables/weapon_info';
import { RankingParam } from './RankingParam';

export class RankingData extends IDataBase {
  /** By rank; empty until somebody looks at it. */
  rankingList: RankingParam[] = [];
  override lastDay = 0;
}

/** Builds show everything at its best but one. */
const QUALITY = 7;

/** The leaderboard: thirty builds that a player could copy. They are made up anew every day. */
export class RankingDataManager extends DataManagerBase<RankingData> {
  constructor() {
    super('RankingData', RankingData);
  }

  GetRanking(): RankingParam[] {
    return this.Data.rankingList;
  }

  SetRanking(ranking: RankingParam[]): void {
    this.Data.rankingList = ranking;
    this.Save();
  }

  ClearRanking(): void {
    this.SetRanking([]);
  }

  /** Today's leaderboard. */
  ranking(): RankingParam[] {
    if (!this.GetRanking()?.length) this.SetRanking(this.SortRankingByRank(this.GenerateRandomRanking()));
    return this.GetRanking();
  }

  /** A group shares out its ranks; each build shows the spells and talents of a row that no other one shows. */
  GenerateRandomRanking(): RankingParam[] {
    const rows = gk_list_info.getAll();
    const ranks = new Map(rows.map(({ List_Type, List: [first, last] }) => [List_Type, range(first, last)]));
    const shown = { spells: new Set<number>(), talents: new Set<number>() };
    return rows.flatMap(row => {
      const free = ranks.get(row.List_Type)!;
      const [rank] = free.splice(vell.random.getRandomInt(0, free.length), 1);
      const spells = drawUnused(row.Weapon_D, shown.spells);
      const talents = spells && drawUnused(row.Weapon_G, shown.talents);
      if (!talents) return [];
      const { Man_min, Man_max } = gk_list_info.row(rank);
      const heatCount = vell.random.getRandomInt(Man_min, Man_max + 1);
      const entry = { rank, weaponParamId: row.ID, propParamId: spells, talentParamId: talents, heatCount };
      return fill(new RankingParam(), entry);
    });
  }

  SortRankingByRank(ranking: RankingParam[]): RankingParam[] {
    return ranking.sort((a, b) => a.rank - b.rank);
  }

  // ---- what a build shows ------------------------------------------------------------------------------------------

  GetColorWeaponByIdAndType(id: number, type: WeaponType): GameItemData {
    const weapon = weaponOf(weapon_info.row(id), id, QUALITY);
    weapon.weaponData.WeaponType = type;
    return weapon;
  }

  GetPropDataByRankingParam(row: gk_list_info): GameItemData[] {
    const spells = [row.Daoism1, row.Daoism2, row.Daoism3, row.Daoism4, row.Daoism5];
    return spells.map(id => GameItemData.of(GameItemType.TaoistMagic, id, 0, QUALITY));
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) this.ClearRanking();
  }
}

const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** One that has not been used, if there is any; from now on it is. */
function drawUnused(candidates: readonly number[], used: Set<number>): number | null {
  const free = candidates.filter(id => !used.has(id));
  if (free.length === 0) return null;
  const id = RandomExtension.GetRandomItem(free);
  used.add(id);
  return id;
}
