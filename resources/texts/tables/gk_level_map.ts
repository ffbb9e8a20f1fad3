/** The places of the campaign, by region. */
export default {
  gk_level_map_101: ['漏雨山门', '漏雨山門', 'Leaky Temple Gate'],
  gk_level_map_211: ['断朱石阶', '斷硃石階', 'Broken Line Steps'],
  gk_level_map_212: ['哑钟亭', '啞鐘亭', 'Mute Bell Pavilion'],
  gk_level_map_411: ['飞头书院', '飛頭書院', 'Flying Head Academy'],
  gk_level_map_412: ['悬崖栈道', '懸崖棧道', 'Cliff Walkway'],
  gk_level_map_413: ['朱砂旧矿', '硃砂舊礦', 'Old Cinnabar Mine'],

  gk_level_map_102: ['竹灯村口', '竹燈村口', 'Village Gate'],
  gk_level_map_221: ['歪脖井', '歪脖井', 'Crooked Well'],
  gk_level_map_222: ['枯竹古寺', '枯竹古寺', 'Withered Bamboo Temple'],
  gk_level_map_421: ['无药铺', '無藥鋪', 'No-Cure Pharmacy'],
  gk_level_map_422: ['打更巷', '打更巷', "Watchman's Lane"],
  gk_level_map_423: ['空戏台', '空戲臺', 'Empty Opera Stage'],

  gk_level_map_103: ['纸钱路', '紙錢路', 'Paper Money Road'],
  gk_level_map_231: ['义庄后门', '義莊後門', 'Morgue Back Door'],
  gk_level_map_232: ['百棺坡', '百棺坡', 'Hundred Coffin Slope'],
  gk_level_map_431: ['老槐洞', '老槐洞', 'Old Locust Hollow'],
  gk_level_map_432: ['纸人作坊', '紙人作坊', 'Paper Doll Workshop'],
  gk_level_map_433: ['无名碑林', '無名碑林', 'Nameless Steles'],

  gk_level_map_104: ['芦花滩', '蘆花灘', 'Reed Flower Bank'],
  gk_level_map_241: ['半截桥', '半截橋', 'Half a Bridge'],
  gk_level_map_242: ['喜船残骸', '喜船殘骸', 'Wedding Boat Wreck'],
  gk_level_map_441: ['荷灯湾', '荷燈灣', 'Lotus Lamp Bay'],
  gk_level_map_442: ['水下祠堂', '水下祠堂', 'Drowned Shrine'],
  gk_level_map_443: ['沉月潭心', '沉月潭心', 'Sunken Moon Pool'],

  gk_level_map_105: ['落灰坡', '落灰坡', 'Ashfall Slope'],
  gk_level_map_251: ['冷窑街', '冷窯街', 'Cold Kiln Street'],
  gk_level_map_252: ['碎瓷滩', '碎瓷灘', 'Broken China Shore'],
  gk_level_map_451: ['牛魔校场', '牛魔校場', 'Ox Drill Yard'],
  gk_level_map_452: ['熔铁渠', '熔鐵渠', 'Molten Canal'],
  gk_level_map_453: ['大龙窑', '大龍窯', 'Great Dragon Kiln'],

  gk_level_map_106: ['倒灯门', '倒燈門', 'Upside-Down Gate'],
  gk_level_map_261: ['子时夜市', '子時夜市', 'Midnight Market'],
  gk_level_map_262: ['借影当铺', '借影當鋪', 'Shadow Pawnshop'],
  gk_level_map_461: ['万伞巷', '萬傘巷', 'Umbrella Alley'],
  gk_level_map_462: ['伞骨长廊', '傘骨長廊', 'Rib Gallery'],
  gk_level_map_463: ['不晓宫', '不曉宮', 'Palace of No Dawn'],
};
