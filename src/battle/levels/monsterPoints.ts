import { fill } from '#engine/fill';
import type { Node } from '#engine/Node';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import type { gk_level_map_info } from '#tables/gk_level_map_info';
import { MonsterPointData } from './MonsterPointData';

/** How a map's row says who waits where: "d2_40" is d2, 40 above the ground; "500_2_-300" drops in at x 200 when the hero gets to 500. */
type Codes = readonly string[];

/** The groups of a room and their places, column by column. */
export const groupsOf = (map: gk_level_map_info, room: 1 | 2): [groups: Codes[], places: Codes[]] => {
  const columns = Array.from({ length: 10 }, (_, i) => i + 1);
  return room === 1
    ? [columns.map(n => map[`X_${n}_g` as 'X_1_g']), columns.map(n => map[`Room1_X_${n}` as 'Room1_X_1'])]
    : [columns.map(n => map[`X2_${n}_g` as 'X2_1_g']), columns.map(n => map[`Room2_X_${n}` as 'Room2_X_1'])];
};

/** Who comes out of the doors of a room. */
export const doorGroupsOf = (map: gk_level_map_info, room: 1 | 2): Codes[] =>
  [1, 2, 3, 4, 5].map(n => (room === 1 ? map[`Room1_M_${n}` as 'Room1_M_1'] : map[`Room2_M_${n}` as 'Room2_M_1']));

/** `roomOffset`: where the room begins; places are counted from there. Entries that can't be read are logged and left out. */
export function getEnemyPoints(groups: Codes[], places: Codes[], roomOffset: number): MonsterPointData[] {
  return groups.flatMap((group, column) =>
    (group ?? []).flatMap((who, i) => {
      const where = places[column]?.[i];
      if (!who) vell.log.error(`怪物ID配置为空，位置索引：${i}`);
      else if (!where) vell.log.error(`怪物位置点配置为空，怪物ID：${who},位置索引：${i}`);
      else return pointOf(who, where, roomOffset) ?? [];
      return [];
    }),
  );
}

/** They come out exactly at the door, once the hero is so far past it as the entry says. */
export function getDoorPoints(groups: Codes[], doors: readonly Node[]): MonsterPointData[] {
  if (doors.length === 0) {
    vell.log.warn('门点列表为空');
    return [];
  }
  return groups.flatMap((group, i) => {
    const door = doors[i]?.worldPosition.x;
    if (door === undefined) return [];
    return (group ?? []).flatMap(who => {
      const [enemyID, past] = who.trim().split('_');
      if (enemyID === '') {
        vell.log.error(`怪物点配置错误：${who},位置配置：${door}`);
        return [];
      }
      const distance = whole(past);
      const appearType = EnemyAppearType.AppearFromDoor;
      return fill(new MonsterPointData(), { enemyID, appearType, posX: door + distance, offsetX: -distance });
    });
  });
}

function pointOf(who: string, where: string, roomOffset: number): MonsterPointData | null {
  const [enemyID, height] = who.trim().split('_');
  const [x, how, shift] = where.trim().split('_');
  if (enemyID === '') {
    vell.log.error(`怪物点配置错误：${who},位置配置：${where}`);
    return null;
  }
  const point = fill(new MonsterPointData(), { enemyID, offsetY: whole(height), posX: roomOffset });
  if (how === undefined) {
    vell.log.error(`位置点配置错误：${where}`);
    return point;
  }
  point.appearType = whole(how);
  point.offsetX = whole(shift);
  point.posX = whole(x) + (point.appearType === EnemyAppearType.AppearFromDoor ? 0 : roomOffset);
  return point;
}

const whole = (text: string | undefined) => Number.parseInt(text ?? '0', 10) || 0;
