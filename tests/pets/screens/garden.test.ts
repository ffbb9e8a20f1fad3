import { describe, expect, test } from 'vitest';
import { UIBuyProp } from '#features/shop/screens/UIBuyProp';
import { UIID } from '#frame/screens/UIID';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { HeadlessGame } from '#headless';
import { UIMain } from '#hub/screens/UIMain';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { UIAwardPopup } from '#items/screens/UIAwardPopup';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { petSkillWords } from '#pets/screens/petSkillWords';
import { UIPet } from '#pets/screens/UIPet';
import { UIPetCultivate } from '#pets/screens/UIPetCultivate';
import { UIPetSkill } from '#pets/screens/UIPetSkill';
import { UIWash } from '#pets/screens/UIWash';
import { pet_tj_info } from '#tables/pet_tj_info';
import { enterHeroPage, page } from '#tests/hero/screens/heroPage';
import { openGame } from '#tests/hub/screens/hubGame';
import { give, isOpen, notice, press, screen, tapBeside } from '#tests/player';

const { Prop } = GameItemType;
const pets = () => PetDataManager.getInstance();

/** Gives the player a pet that has grown already. */
function adopt(kind: number, level = 1, stars = 0) {
  GameItemManager.instance.AddGameItem(GameItemManager.instance.GetPetById(kind)!);
  const pet = pets().GetPetById(kind)!;
  Object.assign(pet.petInDetailData, { petLevel: level, petStar: stars });
  return pet;
}

let game: HeadlessGame;
/** From the hero's page into the garden. */
async function enterGarden(prepare: () => void = () => {}): Promise<UIPet> {
  game = await enterHeroPage(() => {
    GameDataManager.getInstance().Data.level = 60;
    prepare();
  });
  await press(game, page().petBtn);
  return screen(UIPet);
}
const shownPets = (garden: UIPet) => garden.pets.children.map(cell => cell.getComponent('PetItem').info!.id);

describe('the garden', () => {
  test('is never empty, stands in place of the hub, and leads back to the hero', async () => {
    const garden = await enterGarden();
    expect([garden.petName.text, garden.follow.active, garden.goFight.node.active]).toEqual([
      'Lv1 Three-Tailed Fox',
      true,
      false,
    ]);
    expect([isOpen(UIID.UIMain), isOpen(UIID.UIRoleEquip)]).toEqual([false, false]);
    await press(game, garden.close);
    expect([isOpen(UIID.UIPet), isOpen(UIID.UIRoleEquip), screen(UIMain).toggleGroup[1].checked]).toEqual([
      false,
      true,
      true,
    ]);
  });

  test('has the fighting pet first and then the best; another one can go into battle', async () => {
    const garden = await enterGarden(() => {
      for (const kind of [8, 1, 14, 9]) adopt(kind);
    });
    expect([shownPets(garden), garden.pet.id]).toEqual([[8, 14, 9, 1], 8]);
    game.press(garden.pets.children[2]);
    await press(game, garden.goFight);
    const marked = garden.pets.children.map(cell => {
      const { follow, select } = cell.getComponent('PetItem');
      return [follow.active, select.active];
    });
    expect([shownPets(garden), pets().Data.goFightPetId]).toEqual([[9, 14, 8, 1], 9]);
    expect(marked).toEqual([[true, true], ...Array(3).fill([false, false])]);
  });

  test('raises pets for what it says, however fast the player taps', async () => {
    const garden = await enterGarden(() => {
      adopt(2, 48, 4);
      give(Prop, PropId.PetSnack, 35);
      give(Prop, PropId.PetPearl, 1);
      give(Prop, 49, 1);
    });
    const prices = () => [garden.snackCount.text, garden.pearl.active && garden.pearlCount.text];
    const amount = (held: number, need: number) => expect.stringMatching(new RegExp(`>${held}</color>/${need}$`));
    expect(prices()).toEqual([amount(35, 10), false]);
    game.press(garden.levelUp.node);
    expect(prices()).toEqual([amount(25, 15), amount(1, 1)]);
    for (let tap = 0; tap < 5; tap++) game.press(garden.levelUp.node);
    expect([garden.petName.text, garden.stage.text, held(PropId.PetSnack)]).toEqual([
      'Lv50 Three-Tailed Fox',
      expect.stringContaining('Growth Stage'),
      10,
    ]);
    expect(garden.petSkillGroup.map(({ isLocked }) => isLocked)).toEqual([false, false, true]);
    expect(game.texts()).toContainEqual(expect.stringMatching(/^New skill awakened: /));

    // He is offered more snacks.
    await game.run(0.3);
    await press(game, screen(UIBuyProp).close);
    await press(game, garden.starUp);
    await press(game, garden.starUp);
    expect([garden.starCount.text, garden.starGroup[1].light.active, notice(game)]).toEqual([
      '5',
      true,
      'Insufficient pet fragments',
    ]);
    expect(game.speakers.heard.filter(sound => sound.endsWith('column'))).toHaveLength(2);
    expect(garden.passivityGroup.map(({ des }) => des.text)).toEqual([
      '????????',
      '????????',
      'Not yet unlocked ',
      'Not yet unlocked ',
    ]);
  });

  test('resets the pet that was asked for, whoever is looked at when the video ends', async () => {
    const garden = await enterGarden(() => {
      adopt(2, 50);
      adopt(5, 30);
    });
    game.host.videos = 'unanswered';
    await press(game, garden.reset);
    await press(game, { node: garden.pets.children[1] });
    for (const answer of ['AdRewarded', 'AdClosed'] as const) game.host.answer(answer);
    await game.run(1.5);
    const levels = [2, 5].map(kind => pets().GetPetById(kind)!.petInDetailData.petLevel);
    expect([levels, garden.petName.text]).toEqual([[1, 30], 'Lv30 Pangolin']);
    expect(game.texts(screen(UIAwardPopup).node)).toEqual(expect.arrayContaining(['x212', 'x1']));
  });
});

describe('a skill', () => {
  const openSkill = async (index: number, prepare: () => void) => {
    const garden = await enterGarden(prepare);
    await press(game, garden.petSkillGroup[index].bg);
    return { row: garden.petSkillGroup[index], popup: screen(UIPetSkill) };
  };

  test('gets better with every book, and its row with it', async () => {
    const { row, popup } = await openSkill(0, () => {
      adopt(2);
      give(Prop, PropId.PetDamageBook, 9);
    });
    const words = () => popup.desc.text.replace(/<.*?>/g, '');
    expect(words()).toContain('50.0% (+5.0%)');
    for (let tap = 0; tap < 10; tap++) game.press(popup.levelUp.node);
    await game.run(0.1);
    expect(words()).not.toContain('(+');
    expect([row.skillLevel.text, popup.petSkillItem.skillLevel.text, popup.price.active, notice(game)]).toEqual([
      'Lv.10',
      'Level: 10',
      false,
      'Skill has reached the highest level!',
    ]);
    await press(game, popup.reset, 1);
    expect([row.skillLevel.text, popup.price.active, held(PropId.PetDamageBook)]).toEqual(['Lv.1', true, 8]);
  });

  test('that a young pet has yet to learn says when', async () => {
    const { popup } = await openSkill(2, () => adopt(2, 98));
    expect([popup.lock.active, popup.unLock.active, popup.lockHint.text]).toEqual([
      true,
      false,
      'Pet reaches Peak Period Unlock',
    ]);
  });

  test('is told in shares, seconds and counts on all its levels', async () => {
    await openGame();
    for (const { ID, Name } of pet_tj_info.getAll()) {
      const { petSkillList } = GameItemManager.instance.GetPetById(ID)!.petInDetailData!;
      for (const skill of petSkillList) {
        const forms = new Set<string>();
        for (skill.skillLevel = 1; skill.skillLevel <= 10; skill.skillLevel++) {
          const values = [...petSkillWords(skill).matchAll(/#DD3838>([^<]*)</g)].map(([, value]) => value);
          expect(values.join(), Name).toMatch(/^(\d+(\.\d%)?,?)+$/);
          forms.add(values.map(value => value.endsWith('%')).join());
        }
        expect(forms.size, `${Name}, skill ${skill.skillId}`).toBe(1);
      }
    }
    // It is the shield that is small.
    const [, , stele] = GameItemManager.instance.GetPetById(20)!.petInDetailData!.petSkillList;
    expect(petSkillWords(stele).replace(/<[^>]*>/g, '')).toBe(
      'Every 20 s the stele slides out: 180.0% damage, and a shield worth 12.0% of your full HP.',
    );
  });
});

describe('cultivation', () => {
  const open = async (stars: number, prepare: () => void) => {
    const garden = await enterGarden(() => {
      adopt(2, 1, stars);
      prepare();
    });
    await press(game, garden.cultivate);
    return { garden, table: screen(UIPetCultivate) };
  };

  test('keeps what is locked and draws the rest anew, also in the garden behind it', async () => {
    const { garden, table } = await open(5, () => {
      give(Prop, PropId.PetPill, 5);
      give(Prop, PropId.PetLock, 2);
    });
    await press(game, table.cultivateGroup[0].bgBtn);
    expect(notice(game)).toBe('This skill has not been refined and cannot be locked ');
    await press(game, table.cultivate);
    const first = table.cultivateGroup[0].des.text;
    await press(game, table.cultivateGroup[0].bgBtn);
    expect([table.pillCount.text, table.lockCount.text, table.lockCost.active]).toEqual(['3/2', '2/2', true]);
    await press(game, table.cultivate);
    await press(game, table.cultivate);
    expect([notice(game), table.pillCount.text, table.scheduleLabel.text]).toEqual([
      'Insufficient materials to cleanse the marrow',
      '1/2',
      '4 / 5',
    ]);
    expect(table.cultivateGroup[0].des.text).toBe(first);
    expect(garden.passivityGroup.map(({ des }) => des.text)).toEqual(table.cultivateGroup.map(({ des }) => des.text));

    await press(game, table.close);
    await press(game, garden.cultivate);
    expect(table.cultivateGroup[0].initiativeLock.active).toBe(false);
  });

  test('is free for a video, and teaches the player', async () => {
    const { table } = await open(0, () => {
      pets().Data.cultivateExp = 4;
    });
    await press(game, table.free);
    expect([table.freeCount.text, table.cultivateLevel.text]).toEqual(['9/10', expect.stringContaining('>2<')]);
    await press(game, table.issue);
    const odds = screen(UIWash);
    expect([odds.presentLevel.text, odds.washGroup[0].probabilities.map(({ text }) => text)]).toEqual([
      'Current Level: 2',
      ['60.0%', '50.0%'],
    ]);
    tapBeside(game);
    pets().Data.cultivateLevel = 10;
    await press(game, table.issue);
    expect(odds.nextLevel.text).toBe('has reached the highest level ');
  });
});
