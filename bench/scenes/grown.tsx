/*
 * Builds up a rich hero from the words in the page's address and then opens the main screen on his
 * page. Levels and lives come first, then goods, worn gear and full bags, all by fixed arithmetic
 * instead of chance, so the same address asks for the same things. The returned promise settles
 * once the page has arrived and, if one was asked for, the popup over it is open.
 */
import { UIID } from '#frame/screens/UIID';
import type { EquipType } from '#frame/types/EquipData';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { Game } from '#game';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { infuseSpirit } from '#gear/spirits';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';

const HERO_PAGE = 1;

/**
 * A hero who has come far, for looking at his page with something in it: `?show=grown&level=25&lives=1`. `&open=UIRoleProperty` opens a popup
 * over it, `&pieces=60` and `&weapons=20` fill his bags.
 */
export default function grown({ services }: Game): Promise<void> {
  const asked = new URLSearchParams(location.search);
  const number = (name: string, otherwise: number) => Number(asked.get(name) ?? otherwise);
  const items = GameItemManager.instance;
  const gear = RoleEquipDataManager.getInstance();
  const hero = RoleDataManager.getInstance();

  const lives = number('lives', 0);
  const level = number('level', 25);
  // Every life but the last is brought to level 60. With lives=1 and level=25, life 0 gets 60 and
  // life 1 gets 25.
  for (let life = 0; life <= lives; life++) hero.SetRoleLevel(life < lives ? 60 : level, life);
  hero.Data.reincarnationCount = lives;
  hero.AddRoleExp(number('exp', 200));
  for (let done = 1; done <= level; done += 2) hero.SetLevelGrowth(done);

  const give = (type: GameItemType, id: number, count: number, quality = 0) =>
    items.AddGameItem(GameItemData.of(type, id, count, quality));
  give(GameItemType.Gold, 0, number('gold', 128500));
  give(GameItemType.Diamond, 0, 2680);
  // The remainders only make the counts differ: prop 12 comes 3 + 5 = 8 times, prop 21 comes 3
  // times.
  for (const prop of [12, 15, 16, 18, 19, 20, 21, 22, 25, 27, 46]) give(GameItemType.Prop, prop, 3 + (prop % 7));
  give(GameItemType.Prop, PropId.InfusionStone, 80);
  for (let gem = 1; gem <= 15; gem++) give(GameItemType.Gem, gem, 1 + (gem % 5), 1 + ((gem * 3) % 8));

  // After a rebirth the stage, equal to the lives, selects the piece and the level is 0; in the
  // first life it is the other way round.
  const piece = (type: EquipType, quality: number) =>
    lives > 0
      ? items.GetEquipByQualityTypeStageLevel(quality, type, lives, 0)
      : items.GetEquipByQualityTypeStageLevel(quality, type, 0, level);
  for (const type of [1, 2, 3, 4, 5, 6] as EquipType[]) {
    const worn = piece(type, 2 + ((type * 2) % 6));
    gear.AddRoleEquip(worn);
    gear.SetEquipApparel(worn);
    worn.equipData.equipEnhanceLevel = type + 2;
    for (let i = 0; i < 5; i++) infuseSpirit(worn);
  }
  for (let i = 0; i < number('pieces', 40); i++)
    gear.AddRoleEquip(piece((1 + (i % 6)) as EquipType, 1 + ((i * 5) % 8)));
  gear.AddLockedEquip(gear.GetAllEquips()[3]);
  for (let i = 0; i < number('weapons', 24); i++) {
    gear.AddRoleWeapon(items.GetWeaponOrMagicByQualityAndTypeAndId(1 + ((i * 3) % 12), 1 + (i % 18))!);
  }
  for (const weapon of gear.GetCurrentWeapons().slice(-9)) gear.PutOnWeapon(weapon);

  const { gui } = services;
  const hub = new Promise<void>(arrived => {
    gui.open(UIID.UIMain, undefined, {
      onAdded(bar) {
        bar.getComponent('UIMain').UpdatePanel(HERO_PAGE, 0, 0, arrived);
      },
    });
  });
  const screen = UIID[asked.get('open') as keyof typeof UIID];
  // The popup waits for the page, so that it opens over it. No name, or one that UIID lacks,
  // leaves just the page.
  return screen ? hub.then(() => gui.openAsync(screen)).then(() => {}) : hub;
}
