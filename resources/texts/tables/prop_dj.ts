import pets from './pet_tj';
import partners from './skin';

/** The props. */
const texts: Record<string, string[]> = {
  prop_dj_11: ['寻宝令', '尋寶令', 'Treasure Hunt Token'],
  prop_dj_13: ['武器令', '武器令', 'Weapon Token'],
  prop_dj_14: ['道术令', '道術令', 'Spell Token'],
  prop_dj_24: ['开孔锤', '開孔錘', 'Hole Opener Hammer'],
  prop_dj_25: ['洛阳铲', '洛陽鏟', 'Luoyang Spade'],
  prop_dj_27: ['闯塔令', '闖塔令', 'Tower Raiding Token'],
  prop_dj_28: ['赋灵石', '賦靈石', 'Spirit Stone of Endowment'],
  prop_dj_29: ['点化石', '點化石', 'Orb of Fusing'],
  prop_dj_30: ['洗髓石', '洗髓石', 'Marrow Cleansing Stone'],
  prop_dj_36: ['法则碎片', '法則碎片', 'Law Fragment'],
  prop_dj_49: ['初阶法石', '初階法石', 'Beginner Magic Stone'],
  prop_dj_50: ['中阶法石', '中階法石', 'Intermediate Magic Stone'],
  prop_dj_51: ['高阶法石', '高階法石', 'High-Order Magic Stone'],
  prop_dj_52: ['宠物锁', '寵物鎖', 'Pet Lock'],
  prop_dj_53: ['宠物灵珠', '寵物靈珠', 'Pet Spirit Pearl'],
  prop_dj_54: ['宠物零食', '寵物零食', 'Pet snacks'],
  prop_dj_55: ['洗髓丹', '洗髓丹', 'Marrow Cleansing Pill'],
  prop_dj_56: ['随机玉髓', '隨機玉髓', 'Random Jade'],
  prop_dj_72: ['魂晶', '魂晶', 'Soul Crystal '],
  prop_dj_73: ['技能书', '技能書', 'Skill Book'],
  prop_dj_109: ['攻击秘籍', '攻擊秘笈', 'Attack Manual'],
  prop_dj_110: ['辅助秘籍', '輔助秘笈', 'Auxiliary Manual '],
  prop_dj_111: ['绝学秘籍', '絕學秘笈', 'Ultimate Secret Technique'],
  prop_dj_112: ['经验', '經驗', 'Experience'],
  prop_dj_113: ['随机宠物蛋', '隨機寵物蛋', 'Random Pet Egg'],
  prop_dj_114: ['随机秘籍', '隨機秘笈', 'Random Manual'],
  prop_dj_125: ['初级宠物蛋', '初級寵物蛋', 'Novice Pet Egg'],
  prop_dj_126: ['中级宠物蛋', '中級寵物蛋', 'Intermediate Pet Egg'],
  prop_dj_127: ['高级宠物蛋', '高級寵物蛋', 'Advanced Pet Egg'],

  prop_dj_211: ['交给百宝冢，可挑战一次。回声会收好。', '交給百寶塚，可挑戰一次。回聲會收好。', 'Good for one battle in the Abyss. The echo keeps it.'],
  prop_dj_212: ['开一个武器宝箱。箱伯看都不看就收。', '開一個武器寶箱。箱伯看都不看就收。', 'Opens one weapon chest. Uncle Chest takes it unseen.'],
  prop_dj_213: ['开一个道术宝箱。里面有字，别弄湿。', '開一個道術寶箱。裡面有字，別弄濕。', 'Opens one spell chest. Keep it dry, there is ink inside.'],
  prop_dj_215: ['给装备开孔。铁婶说：对准再敲。', '給裝備開孔。鐵嬸說：對準再敲。', 'Opens a socket in equipment. Aim first, then hit.'],
  prop_dj_216: ['在封魔墓里挖一下。柄上刻着：先敲门。', '在封魔墓裡挖一下。柄上刻著：先敲門。', 'One dig in the Sealed Demon Tomb. The handle says: knock first.'],
  prop_dj_217: ['进镇妖塔打一场。阿簿要你签两次名。', '進鎮妖塔打一場。阿簿要你簽兩次名。', 'One battle in the tower. Clerk Ledger wants two signatures.'],
  prop_dj_218: ['给装备赋灵。贴近耳朵，会小声哼歌。', '給裝備賦靈。貼近耳朵，會小聲哼歌。', 'Puts a spirit into equipment. Hums when held to the ear.'],
  prop_dj_219: ['合成高阶武器时用。几把进去，一把出来。', '合成高階武器時用。幾把進去，一把出來。', 'For fusing better weapons. Several go in, one comes out.'],
  prop_dj_220: ['给宝石洗髓，换一种属性。宝石会打颤。', '給寶石洗髓，換一種屬性。寶石會打顫。', 'Rerolls what a gem does. The gem shivers.'],
  prop_dj_221: ['转生时要用。上面写着一半的道理。', '轉生時要用。上面寫著一半的道理。', 'Needed for a reincarnation. Half a truth is written on it.'],
  prop_dj_222: ['喂给宝物，经验+1。', '餵給寶物，經驗+1。', 'Feeds a treasure: 1 experience.'],
  prop_dj_223: ['喂给宝物，经验+3。', '餵給寶物，經驗+3。', 'Feeds a treasure: 3 experience.'],
  prop_dj_224: ['喂给宝物，经验+5。', '餵給寶物，經驗+5。', 'Feeds a treasure: 5 experience.'],
  prop_dj_225: ['宠物洗髓时，锁住喜欢的技能。', '寵物洗髓時，鎖住喜歡的技能。', "Keeps a passive skill you like while the pet's marrow is cleansed."],
  prop_dj_226: ['宠物进化时要用。它会叼着到处给人看。', '寵物進化時要用。牠會叼著到處給人看。', 'Needed to evolve a pet. It will carry the pearl round for everyone to see.'],
  prop_dj_227: ['给宠物升级。阿乾说他只尝过一块。', '給寵物升級。阿乾說他只嚐過一塊。', 'Raises a pet. Qian says he tried only one.'],
  prop_dj_228: ['给宠物洗髓，换一批被动技能。', '給寵物洗髓，換一批被動技能。', 'Cleanses the marrow of a pet for new passive skills.'],
  prop_dj_230: ['一块玉髓。是哪一种，到手才知道。', '一塊玉髓。是哪一種，到手才知道。', 'A piece of jade. Which kind, you will see.'],
  prop_dj_238: ['伙伴升星时要用。', '夥伴升星時要用。', 'Needed to give a partner another star.'],
  prop_dj_246: ['给伙伴升级。对着光看，里面有人打哈欠。', '給夥伴升級。對著光看，裡面有人打呵欠。', 'Raises a partner. Held to the light, something inside yawns.'],
  prop_dj_247: ['给伙伴的技能升级。图多字少。', '給夥伴的技能升級。圖多字少。', 'Raises the skill of a partner. Many pictures, few words.'],
  prop_dj_248: ['宠物升星时要用。', '寵物升星時要用。', 'Needed to give a pet another star.'],
  prop_dj_278: ['提升宠物的伤害技能。有咬痕。', '提升寵物的傷害技能。有咬痕。', "Raises a pet's Damage skill. Has been chewed on."],
  prop_dj_279: ['提升宠物的辅助技能。有口水。', '提升寵物的輔助技能。有口水。', "Raises a pet's Assist skill. Has been slept on."],
  prop_dj_280: ['提升宠物的绝学。少了最后一页。', '提升寵物的絕學。少了最後一頁。', "Raises a pet's Special Move. The last page is missing."],
  prop_dj_281: ['打妖怪长的见识。', '打妖怪長的見識。', 'What one learns from demons.'],
  prop_dj_282: ['三种宠物蛋里的一种。', '三種寵物蛋裡的一種。', 'One of the three kinds of pet eggs.'],
  prop_dj_283: ['三种宠物秘籍里的一种。', '三種寵物秘笈裡的一種。', 'One of the three pet manuals.'],
  prop_dj_284: ['孵出一只宠物，品质从普通起。', '孵出一隻寵物，品質從普通起。', 'Hatches a pet of quality 1 or better.'],
  prop_dj_285: ['孵出一只宠物，品质从优秀起。', '孵出一隻寵物，品質從優秀起。', 'Hatches a pet of quality 2 or better.'],
  prop_dj_286: ['孵出一只宠物，品质从精良起。', '孵出一隻寵物，品質從精良起。', 'Hatches a pet of quality 3 or better.'],
};

/** The fragments are named after the partner or the pet they belong to. */
function nameFragments(first: number, owners: Record<string, string[]>, ownerKey: string, count: number) {
  for (let index = 0; index < count; index++) {
    const [zh, zh_tw, en] = owners[`${ownerKey}_${index + 1}`];
    texts[`prop_dj_${first + index}`] = [`${zh}碎片`, `${zh_tw}碎片`, `${en} Fragment`];
  }
}
nameFragments(64, partners, 'skin', 8);
nameFragments(74, pets, 'pet_tj', 27);

export default texts;
