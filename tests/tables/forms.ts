/**
 * Only the compiler reads this file: every row of a table written in JSON has the columns of its class, each of the right kind.
 * (Rows written in TypeScript say so themselves.) A new JSON table adds its three lines.
 */

import box_weapon from '#config/game/box_weapon.json';
import box_weapon_jf from '#config/game/box_weapon_jf.json';
import daoism from '#config/game/daoism.json';
import dig from '#config/game/dig.json';
import dig_b from '#config/game/dig_b.json';
import dig_gift from '#config/game/dig_gift.json';
import equip_fl from '#config/game/equip_fl.json';
import genius from '#config/game/genius.json';
import genius_wq from '#config/game/genius_wq.json';
import gk_box from '#config/game/gk_box.json';
import gk_level_xh from '#config/game/gk_level_xh.json';
import gk_list from '#config/game/gk_list.json';
import monster_skill from '#config/game/monster_skill.json';
import pet_exp from '#config/game/pet_exp.json';
import pet_g from '#config/game/pet_g.json';
import pet_lv from '#config/game/pet_lv.json';
import pet_star from '#config/game/pet_star.json';
import pet_star_gl from '#config/game/pet_star_gl.json';
import pet_star_skill from '#config/game/pet_star_skill.json';
import prop_box from '#config/game/prop_box.json';
import sign from '#config/game/sign.json';
import skill_buff from '#config/game/skill_buff.json';
import skin from '#config/game/skin.json';
import skin_skill from '#config/game/skin_skill.json';
import task from '#config/game/task.json';
import task_box from '#config/game/task_box.json';
import task_gift from '#config/game/task_gift.json';
import tower_gift from '#config/game/tower_gift.json';
import treasure from '#config/game/treasure.json';
import vip_id from '#config/game/vip_id.json';
import vip_qy from '#config/game/vip_qy.json';
import type { box_weapon_info } from '#tables/box_weapon_info';
import type { box_weapon_jf_info } from '#tables/box_weapon_jf_info';
import type { daoism_info } from '#tables/daoism_info';
import type { dig_b_info } from '#tables/dig_b_info';
import type { dig_gift_info } from '#tables/dig_gift_info';
import type { dig_info } from '#tables/dig_info';
import type { equip_fl_info } from '#tables/equip_fl_info';
import type { genius_info } from '#tables/genius_info';
import type { genius_wq_info } from '#tables/genius_wq_info';
import type { gk_box_info } from '#tables/gk_box_info';
import type { gk_level_xh_info } from '#tables/gk_level_xh_info';
import type { gk_list_info } from '#tables/gk_list_info';
import type { monster_skill_info } from '#tables/monster_skill_info';
import type { pet_exp_info } from '#tables/pet_exp_info';
import type { pet_g_info } from '#tables/pet_g_info';
import type { pet_lv_info } from '#tables/pet_lv_info';
import type { pet_star_gl_info } from '#tables/pet_star_gl_info';
import type { pet_star_info } from '#tables/pet_star_info';
import type { pet_star_skill_info } from '#tables/pet_star_skill_info';
import type { prop_box_info } from '#tables/prop_box_info';
import type { sign_info } from '#tables/sign_info';
import type { skill_buff_info } from '#tables/skill_buff_info';
import type { skin_info } from '#tables/skin_info';
import type { skin_skill_info } from '#tables/skin_skill_info';
import type { task_box_info } from '#tables/task_box_info';
import type { task_gift_info } from '#tables/task_gift_info';
import type { task_info } from '#tables/task_info';
import type { tower_gift_info } from '#tables/tower_gift_info';
import type { treasure_info } from '#tables/treasure_info';
import type { vip_id_info } from '#tables/vip_id_info';
import type { vip_qy_info } from '#tables/vip_qy_info';

/** JSON knows any number and any text where a column may name only some, and lists that could be longer. */
type Loose<T> = T extends number
  ? number
  : T extends string
    ? string
    : T extends readonly (infer Entry)[]
      ? readonly Loose<Entry>[]
      : { [Column in keyof T]: Loose<T[Column]> };
type Rows<Info extends { data: object }> = Record<string, Loose<Info['data']>>;

box_weapon satisfies Rows<box_weapon_info>;
box_weapon_jf satisfies Rows<box_weapon_jf_info>;
daoism satisfies Rows<daoism_info>;
dig satisfies Rows<dig_info>;
dig_b satisfies Rows<dig_b_info>;
dig_gift satisfies Rows<dig_gift_info>;
equip_fl satisfies Rows<equip_fl_info>;
genius satisfies Rows<genius_info>;
genius_wq satisfies Rows<genius_wq_info>;
gk_box satisfies Rows<gk_box_info>;
gk_level_xh satisfies Rows<gk_level_xh_info>;
gk_list satisfies Rows<gk_list_info>;
monster_skill satisfies Rows<monster_skill_info>;
pet_exp satisfies Rows<pet_exp_info>;
pet_g satisfies Rows<pet_g_info>;
pet_lv satisfies Rows<pet_lv_info>;
pet_star satisfies Rows<pet_star_info>;
pet_star_gl satisfies Rows<pet_star_gl_info>;
pet_star_skill satisfies Rows<pet_star_skill_info>;
prop_box satisfies Rows<prop_box_info>;
sign satisfies Rows<sign_info>;
skill_buff satisfies Rows<skill_buff_info>;
skin satisfies Rows<skin_info>;
skin_skill satisfies Rows<skin_skill_info>;
task satisfies Rows<task_info>;
task_box satisfies Rows<task_box_info>;
task_gift satisfies Rows<task_gift_info>;
tower_gift satisfies Rows<tower_gift_info>;
treasure satisfies Rows<treasure_info>;
vip_id satisfies Rows<vip_id_info>;
vip_qy satisfies Rows<vip_qy_info>;
