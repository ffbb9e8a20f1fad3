import daoism from '#config/game/daoism.json';
import levels from './gk_level';

/** What opens on the way, and how: features, then spells, then the helps on the level map. */

const spells = Object.entries(daoism).map(([id, { Lock_gk }]) => {
  const [zh, zh_tw, en] = (levels as Record<string, string[]>)[`gk_level_${Lock_gk}`];
  return [`lock_t_spell_${id}`, [`到达${zh}时领悟`, `到達${zh_tw}時領悟`, `Learned on reaching ${en}`]];
});

export default {
  lock_t_4: ['商城', '商城', 'Mall'],
  lock_t_5: ['道术宝箱', '道術寶箱', 'Spell Treasure Chest'],
  lock_t_8: ['秘境', '秘境', 'Secret Realm'],
  lock_t_12: ['百宝冢', '百寶塚', 'Abyss'],
  lock_t_13: ['镇妖塔', '鎮妖塔', 'Demon Suppression Tower'],
  lock_t_15: ['签到', '簽到', 'Check-in'],
  lock_t_16: ['每日任务', '每日任務', 'Daily Task'],
  lock_t_18: ['在线宝箱', '線上寶箱', 'Online Treasure Chest'],
  lock_t_20: ['伙伴', '夥伴', 'Partner'],
  lock_t_21: ['天赋', '天賦', 'Talent'],
  lock_t_22: ['宠物', '寵物', 'Pet'],

  lock_t_52: ['通过简单2后开启', '通過簡單2後開啟', 'Opens after Simple 2'],
  lock_t_53: ['通过普通1后开启', '通過普通1後開啟', 'Opens after Normal 1'],
  lock_t_55: ['通过普通6后开启', '通過普通6後開啟', 'Opens after Normal 6'],
  lock_t_56: ['通过普通10后开启', '通過普通10後開啟', 'Opens after Normal 10'],
  lock_t_57: ['第一次转生后开启', '第一次轉生後開啟', 'Opens after the first Reincarnation'],
  lock_t_58: ['战斗8次后开启', '戰鬥8次後開啟', 'Opens after 8 battles'],
  lock_t_59: ['战斗12次后开启', '戰鬥12次後開啟', 'Opens after 12 battles'],
  lock_t_60: ['战斗6次后开启', '戰鬥6次後開啟', 'Opens after 6 battles'],
  lock_t_61: ['通过普通17后开启', '通過普通17後開啟', 'Opens after Normal 17'],
  lock_t_62: ['角色达到5级后开启', '角色達到5級後開啟', 'Opens at level 5'],
  lock_t_63: ['通过普通13后开启', '通過普通13後開啟', 'Opens after Normal 13'],

  ...Object.fromEntries(spells),

  lock_t_help_42: ['战斗9次后出现在关卡地图上', '戰鬥9次後出現在關卡地圖上', 'On the level map after 9 battles'],
  lock_t_help_49: ['战斗10次后出现在关卡地图上', '戰鬥10次後出現在關卡地圖上', 'On the level map after 10 battles'],
  lock_t_help_43: ['战斗14次后出现在关卡地图上', '戰鬥14次後出現在關卡地圖上', 'On the level map after 14 battles'],
};
