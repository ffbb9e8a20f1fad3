/** What the guides say. */
export default {
  // StartGuide: thrown to the ground, then beaten
  tutorial_1: ['摔得好。我还没拔剑呢。', '摔得好。我還沒拔劍呢。', "Nice throw. I hadn't even drawn my sword."],
  tutorial_2: ['疼吗？那就是还活着。', '疼嗎？那就是還活著。', 'Does it hurt? Good. Still alive.'],
  tutorial_3: ['是路滑。路不算赢。', '是路滑。路不算贏。', "The road was slippery. That doesn't count."],
  tutorial_4: ['先回观里。换身厚的，再来。', '先回觀裡。換身厚的，再來。', 'Home first. Put on something thicker. Then again.'],

  // UIPropPopup_1: the first spell
  tutorial_5: ['师父留下的火符术。点道术，看看怎么用。', '師父留下的火符術。點道術，看看怎麼用。', "The Master left you a fire talisman. Tap Spell and see how it's done."],
  tutorial_6: ['就是这张。纸很旧，火很新。', '就是這張。紙很舊，火很新。', 'This one. Old paper, new fire.'],
  tutorial_7: ['带上了。去外面试，别在屋里试。', '帶上了。去外面試，別在屋裡試。', 'You carry it now. Try it outside. Not in the house.'],
  tutorial_8: ['能量够了。点这张符，火就出去。', '能量夠了。點這張符，火就出去。', 'Enough Energy. Tap the card, and the fire leaves.'],

  // UIRoleEquipGuide: level up, put on a glove
  tutorial_9: ['我又没输，我是先回来吃饭的。', '我又沒輸，我是先回來吃飯的。', "I didn't lose. I came home for dinner."],
  tutorial_10: ['饭还没好。先升一级。', '飯還沒好。先升一級。', "Dinner isn't ready. Gain a level first."],
  tutorial_11: ['妖怪掉了只手套。点它，戴上。', '妖怪掉了隻手套。點它，戴上。', 'The demons dropped a glove. Tap it. Put it on.'],
  tutorial_12: ['另一只会有的。现在，再打一次。', '另一隻會有的。現在，再打一次。', 'The other one will turn up. Now, again.'],

  // UIRoleEquipDecomposeGuide: take apart, strengthen
  tutorial_13: ['包里全是装备。我只有两只手。', '包裡全是裝備。我只有兩隻手。', 'A bag full of gear. I have two hands.'],
  tutorial_14: ['绿箭头：比身上的好。换上，其余拆掉。', '綠箭頭：比身上的好。換上，其餘拆掉。', 'A green arrow means: better than what you wear. Put it on. Take the rest apart.'],
  tutorial_15: ['戴好了。点分解，别心疼。', '戴好了。點分解，別心疼。', 'It fits. Now tap Decomposition. No tears.'],
  tutorial_16: ['强化有成有败，败了会降级。钱够再敲。', '強化有成有敗，敗了會降級。錢夠再敲。', 'Strengthening can fail and cost a level. Come back when you have coins.'],

  // OnlineBoxGuide: chests that come with time
  tutorial_17: ['你在的时候，宝箱会自己送上门。去看看。', '你在的時候，寶箱會自己送上門。去看看。', 'While you are here, chests come to the door by themselves. Go and look.'],
  tutorial_18: ['开箱有积分，积分换更好的箱子。点这里领。', '開箱有積分，積分換更好的箱子。點這裡領。', 'Opened chests give points, points give better chests. Claim it here.'],
  tutorial_19: ['别守着门等。去打妖怪，回来再开。', '別守著門等。去打妖怪，回來再開。', "Don't wait at the door. Fight, come back, open the next."],

  // UIPropPopup_2: the healing spell
  tutorial_20: ['还有治愈术。这个你用得上。', '還有治癒術。這個你用得上。', 'And the Healing Spell. You will need that one.'],
  tutorial_21: ['带上了。掉血时点它，别等我来背。', '帶上了。掉血時點它，別等我來背。', 'Carry it. Tap it when you are hurt, before I have to carry you.'],

  // TalentGuide: the talent tower
  tutorial_22: ['升级得来的天赋点，该用了。去角色那里。', '升級得來的天賦點，該用了。去角色那裡。', 'Your levels brought you a talent point. Time to use it. Tap Role.'],
  tutorial_23: ['这座塔从底下点起。先学第一层。', '這座塔從底下點起。先學第一層。', 'This tower is lit from the ground up. Learn the first floor.'],
  tutorial_24: ['不错。往上每层只能选一个，想好再点。', '不錯。往上每層只能選一個，想好再點。', 'Not bad. Above, you choose one talent a floor. Think, then tap.'],

  // StoreGuide: a weapon chest
  tutorial_25: ['箱伯来摆摊了。给你三十灵石，去开一个。', '箱伯來擺攤了。給你三十靈石，去開一個。', 'Uncle Chest has set up his stall. Here are thirty Spirit Stones. Open one.'],
  tutorial_26: ['是黄符，隔着远也能打。去角色那里拿上。', '是黃符，隔著遠也能打。去角色那裡拿上。', 'A Yellow Talisman. It reaches far. Tap Role and put it in your hand.'],
  tutorial_27: ['近的用剑，远的用符。你会自己换手。', '近的用劍，遠的用符。你會自己換手。', 'Sword when close, talisman when far. Your hands will know.'],

  // SignInGuide: the daily check-in
  tutorial_28: ['每天来签个到，有东西领。', '每天來簽個到，有東西領。', 'Check in every day. There is something for you.'],
  tutorial_29: ['明天再来。天不亮，也算明天。', '明天再來。天不亮，也算明天。', 'Again tomorrow. It counts, even without a dawn.'],

  // TaskGuide: tasks and their chest
  tutorial_30: ['门上贴了任务。做完一条，领一条。', '門上貼了任務。做完一條，領一條。', 'There are tasks pinned to the door. Do one, claim one.'],
  tutorial_31: ['活跃度攒够了，上面还有奖励。', '活躍度攢夠了，上面還有獎勵。', 'Collect Activity. The rewards above wait for it.'],

  // TaoistMagicBoxGuide: a spell chest, an advancement
  tutorial_32: ['道术宝箱也开张了。三十灵石，拿好。', '道術寶箱也開張了。三十靈石，拿好。', 'The spell chests are open, too. Thirty Spirit Stones. Hold them tight.'],
  tutorial_33: ['火符术的秘卷。去道术那里，让它进阶。', '火符術的秘卷。去道術那裡，讓它進階。', 'A Secret Art for your fire talisman. Tap Spell and advance it.'],
  tutorial_34: ['进阶了，火会多一点花样。碎片用来升级。', '進階了，火會多一點花樣。碎片用來升級。', 'Advanced spells learn new tricks. Fragments raise their level.'],

  // DemonSealedTombGuide: the tomb
  tutorial_35: ['老铲找到一座墓，缺人帮忙。去秘境。', '老鏟找到一座墓，缺人幫忙。去秘境。', 'Old Spade found a tomb and needs a hand. Tap Secret Realm.'],
  tutorial_36: ['点砖，就是一铲。先找雕像。冒烟的别好奇。', '點磚，就是一鏟。先找雕像。冒煙的別好奇。', 'One tap, one dig. Find the statue. If it smokes, be less curious.'],

  // TreasureCollectionGuide: the four treasures
  tutorial_37: ['雕像拿到了。入口开了，往下走。', '雕像拿到了。入口開了，往下走。', 'You have the statue. The way down is open.'],
  tutorial_38: ['下面一样黑。先看看收藏的宝物。', '下面一樣黑。先看看收藏的寶物。', 'Just as dark down here. Look at the treasures first.'],
  tutorial_39: ['第一件是七星剑。点一下激活，再点一下打开。', '第一件是七星劍。點一下啟用，再點一下打開。', 'The first is the Seven Star Sword. Tap to wake it, tap again to look.'],
  tutorial_40: ['它吃法石。喂吧，不咬手。', '它吃法石。餵吧，不咬手。', "It eats magic stones. Feed it. It doesn't bite."],
  tutorial_41: ['每升一级，送你灵石。挖到法石就来喂。', '每升一級，送你靈石。挖到法石就來餵。', 'Each level brings Spirit Stones. Come back with whatever you dig up.'],

  // TreasureHuntGuide: the abyss
  tutorial_42: ['秘境里的百宝冢开了。回声说有宝贝。', '秘境裡的百寶塚開了。回聲說有寶貝。', 'The Abyss is open. The echo speaks of treasure.'],
  tutorial_43: ['一块寻宝令，打一场。赢了就下一层。', '一塊尋寶令，打一場。贏了就下一層。', 'One token, one battle. Win, and you go a layer deeper.'],
  tutorial_44: ['每处遗迹五层，走到底有宝箱。宝石归你。', '每處遺跡五層，走到底有寶箱。寶石歸你。', 'Five layers to a relic, a chest at the bottom. The gems are yours.'],

  // UIPropPopup_3: the ice wall
  tutorial_45: ['还有冰墙术。妖怪打墙，你打妖怪。', '還有冰牆術。妖怪打牆，你打妖怪。', 'And the Ice Wall. They hit the wall, you hit them.'],
  tutorial_46: ['带上了。每一类道术，只能带一种。', '帶上了。每一類道術，只能帶一種。', 'You carry it. One spell of each group, no more.'],

  // UIPropPopup_4: the flames
  tutorial_47: ['还有焚心烈焰。着火的是你，不烫。', '還有焚心烈焰。著火的是你，不燙。', 'And Heart-Burning Flames. You are the one on fire. It tickles.'],
  tutorial_48: ['带上了。见到首领再点，别浪费。', '帶上了。見到首領再點，別浪費。', 'Carry it. Save it for the boss.'],

  // UIPropPopup_5: the thunder
  tutorial_49: ['还有五雷正法。要五点能量，值。', '還有五雷正法。要五點能量，值。', 'And Five Thunder. It costs five Energy and is worth every one.'],
  tutorial_50: ['五类道术都齐了。现在练准头。', '五類道術都齊了。現在練準頭。', 'One of each group now. Next, learn to aim.'],

  // TalentGuide_2: level 10
  tutorial_51: ['十级了。塔上又有一层等你。', '十級了。塔上又有一層等你。', 'Level ten. Another floor of the tower is waiting.'],
  tutorial_52: ['选一个，十五级学哪个也就定了：左边配剑，右边配斧，枪都行。', '選一個，十五級學哪個也就定了：左邊配劍，右邊配斧，槍都行。', 'Pick one. It settles level fifteen, too: left wants a sword, right an axe. A spear suits both.'],
  tutorial_53: ['选好了。不后悔，就走吧。', '選好了。不後悔，就走吧。', 'Chosen. If you have no regrets, we can go.'],

  // TalentGuide_3: level 15
  tutorial_54: ['十五级。该学学怎么不挨打了。', '十五級。該學學怎麼不挨打了。', 'Level fifteen. Time to learn how not to be hit.'],
  tutorial_55: ['太极步是躲，金钟阵是推。武器要拿对。', '太極步是躲，金鐘陣是推。武器要拿對。', 'The step dodges, the bell pushes. Each needs the right weapon.'],
  tutorial_56: ['记得攒真气。没有真气，照样挨打。', '記得攢真氣。沒有真氣，照樣挨打。', 'Save up Spirit. Without it you get hit as before.'],

  // TalentGuide_4: level 20
  tutorial_57: ['二十级。这层教你怎么花真气。', '二十級。這層教你怎麼花真氣。', 'Level twenty. This floor is about spending Spirit.'],
  tutorial_58: ['看清连线，没点亮的路上不去。', '看清連線，沒點亮的路上不去。', 'Follow the lines. An unlit path leads nowhere.'],
  tutorial_59: ['以后你自己来。我去看看屋顶。', '以後你自己來。我去看看屋頂。', "From here you know the way. I'll look at the roof."],

  // SaveRoleGuide
  tutorial_60: ['那边有人喊救命。', '那邊有人喊救命。', 'Somebody over there is calling for help.'],
  tutorial_61: ['听见了。去吧。', '聽見了。去吧。', 'I heard. Go.'],
  tutorial_62: ['带上剑。', '帶上劍。', 'Take the sword.'],

  // SaveRoleEndGuide
  tutorial_63: ['人没事了。', '人沒事了。', 'Safe and sound.'],
  tutorial_64: ['你呢？', '你呢？', 'And you?'],
  tutorial_65: ['饿。', '餓。', 'Hungry.'],
};
