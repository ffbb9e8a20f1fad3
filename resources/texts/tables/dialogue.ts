/** What is said in speech bubbles, in the order of the table. */
export default {
  // Any boss of the abyss
  dialogue_1: ['谁把灯带下来了？', '誰把燈帶下來了？', 'Who brought a light down here?'],
  dialogue_2: ['上面几点了？', '上面幾點了？', 'What time is it up there?'],
  dialogue_3: ['排队。从下往上排。', '排隊。從下往上排。', 'Queue up. From the bottom.'],
  dialogue_4: ['小道士，鞋脱在外面。', '小道士，鞋脫在外面。', 'Little Taoist. Shoes off.'],

  // Sedan Bride, in the abyss
  dialogue_5: ['下面也能办喜事，就是窄。', '下面也能辦喜事，就是窄。', "A wedding works down here, too. It's just a tight fit."],
  dialogue_6: ['四个铃铛少了一个，你拿的？', '四個鈴鐺少了一個，你拿的？', 'Four bells. One is missing. Was it you?'],
  dialogue_7: ['轿子下楼梯，你试试。', '轎子下樓梯，你試試。', 'You try taking a sedan down the stairs.'],
  dialogue_8: ['嫁妆都在这层，别碰。', '嫁妝都在這層，別碰。', 'My dowry is on this floor. Hands off.'],
  dialogue_9: ['盖头不掀。我看得见你。', '蓋頭不掀。我看得見你。', 'The veil stays. I can see you.'],

  // Stiff Abbot, in the abyss
  dialogue_10: ['你又来了。功课呢？', '你又來了。功課呢？', 'You again. Where is your homework?'],
  dialogue_11: ['下面安静，适合画符。', '下面安靜，適合畫符。', 'Quiet down here. Good for talismans.'],
  dialogue_12: ['扶手没用，我弯不了手。', '扶手沒用，我彎不了手。', "A handrail? My arms don't bend."],
  dialogue_13: ['六十年没坐下过。', '六十年沒坐下過。', "I haven't sat down in sixty years."],
  dialogue_14: ['见了师叔祖，不鞠躬？', '見了師叔祖，不鞠躬？', 'No bow for your great-uncle?'],

  // Umbrella Witch, in the abyss
  dialogue_15: ['地下也打伞。习惯了。', '地下也打傘。習慣了。', 'An umbrella underground. Habit.'],
  dialogue_16: ['这里没有天亮，我喜欢。', '這裡沒有天亮，我喜歡。', 'No dawn down here. I like it.'],
  dialogue_17: ['伞骨会再长，你的耐心呢？', '傘骨會再長，你的耐心呢？', 'Ribs grow back. Does your patience?'],
  dialogue_18: ['退朱砂？过了七天了。', '退硃砂？過了七天了。', 'Return the cinnabar? The seven days are up.'],
  dialogue_19: ['蝙蝠五只，我每晚都数。', '蝙蝠五隻，我每晚都數。', 'Five bats. I count them every night.'],

  // Ox-Demon General, in the abyss
  dialogue_20: ['本将军在此扎营。营呢？', '本將軍在此紮營。營呢？', 'I have pitched camp here. Where is it?'],
  dialogue_21: ['地窖？这叫前线。', '地窖？這叫前線。', 'A cellar? This is the front.'],
  dialogue_22: ['楼梯太窄，角要侧着走。', '樓梯太窄，角要側著走。', 'Narrow stairs. Horns go sideways.'],
  dialogue_23: ['听我口令！……我自己来。', '聽我口令！……我自己來。', "On my command! ...I'll do it myself."],
  dialogue_24: ['地图拿反了。你别说出去。', '地圖拿反了。你別說出去。', 'The map is upside down. Tell nobody.'],

  // The Headmaster, in the abyss
  dialogue_25: ['这教室没窗，不许看窗外。', '這教室沒窗，不許看窗外。', 'No windows. So no looking out of them.'],
  dialogue_26: ['头先到了，身子在楼上。', '頭先到了，身子在樓上。', 'My head is here. The rest is on the stairs.'],
  dialogue_27: ['默写你的名字，三百遍。', '默寫你的名字，三百遍。', 'Write your name. Three hundred times.'],
  dialogue_28: ['谁在传纸条？念出来。', '誰在傳紙條？念出來。', 'Who is passing notes? Read it aloud.'],
  dialogue_29: ['下课铃坏了，一百年了。', '下課鈴壞了，一百年了。', 'The bell broke a century ago. Sit down.'],

  // Granny No-Cure, in the abyss
  dialogue_30: ['地下潮，蘑菇高兴，我也高兴。', '地下潮，蘑菇高興，我也高興。', "Damp down here. The mushrooms and I don't mind."],
  dialogue_31: ['这味是苦的，那味更苦。', '這味是苦的，那味更苦。', 'This one is bitter. That one is worse.'],
  dialogue_32: ['上次那瓶喝完了？你还在？', '上次那瓶喝完了？你還在？', "You finished the bottle? And you're still here?"],
  dialogue_33: ['葫芦比我重，你来背？', '葫蘆比我重，你來背？', 'The gourd is heavier than me. Will you carry it?'],
  dialogue_34: ['挂号了吗？排到明年。', '掛號了嗎？排到明年。', 'An appointment? Next year, perhaps.'],

  // Any boss, when challenged
  dialogue_35: ['你先请。', '你先請。', 'After you.'],
  dialogue_36: ['令牌收下，人也收下。', '令牌收下，人也收下。', 'The token, thank you. And you.'],
  dialogue_37: ['小心台阶，下面是我。', '小心臺階，下面是我。', "Mind the step. I'm under it."],
  dialogue_38: ['又来？上次的地还没扫。', '又來？上次的地還沒掃。', "Again? I haven't swept up yet."],

  // Each boss, when challenged
  dialogue_39: ['轿帘掀开了，进来吧。', '轎簾掀開了，進來吧。', 'The curtain is open. Come in.'],
  dialogue_40: ['手伸直，像我这样。', '手伸直，像我這樣。', 'Arms out. Like this.'],
  dialogue_41: ['我开伞了，你随意。', '我開傘了，你隨意。', "I'll open mine. Make yourself at home."],
  dialogue_42: ['迎战！……就你一个？我也是。', '迎戰！……就你一個？我也是。', 'To battle! ...Alone? Me too.'],
  dialogue_43: ['上课。', '上課。', 'Class begins.'],
  dialogue_44: ['坐。哪儿不舒服？马上就有。', '坐。哪兒不舒服？馬上就有。', 'Sit. Where does it hurt? It will.'],

  // Uncle Chest, box shop
  dialogue_45: ['打开它，别打开我。', '打開它，別打開我。', 'Open that one. Not me.'],
  dialogue_46: ['里面有什么？我也想知道。', '裡面有什麼？我也想知道。', "What's inside? I wonder too."],
  dialogue_47: ['都是我侄子，很结实。', '都是我姪子，很結實。', 'All nephews of mine. Solid boys.'],
  dialogue_48: ['我不卖。盖子上写着。', '我不賣。蓋子上寫著。', "I'm not for sale. It says so on my lid."],
  dialogue_49: ['轻点，他怕痒。', '輕點，他怕癢。', 'Gently. He is ticklish.'],
  dialogue_50: ['吱呀？那是他在笑。', '吱呀？那是他在笑。', 'That creak? He is laughing.'],
  dialogue_51: ['我家七代都是木头。', '我家七代都是木頭。', 'Seven generations of solid wood.'],
  dialogue_52: ['开十个？你去叫他们起床。', '開十個？你去叫他們起床。', 'Ten at once? Then you wake them.'],
  dialogue_53: ['钥匙？我们家不兴这个。', '鑰匙？我們家不興這個。', 'A key? Not in our family.'],
  dialogue_54: ['开完盖上，夜里凉。', '開完蓋上，夜裡涼。', 'Close them afterwards. The night is cold.'],

  // Old Clapper, daily shop
  dialogue_55: ['天亮不亮，我说了算。', '天亮不亮，我說了算。', "No dawn? I say when it's tomorrow."],
  dialogue_56: ['梆子一响，货就换。', '梆子一響，貨就換。', 'One knock, new goods.'],
  dialogue_57: ['小声点，月亮在睡。', '小聲點，月亮在睡。', 'Quiet. The moon is asleep.'],
  dialogue_58: ['现在三更。一直是三更。', '現在三更。一直是三更。', 'It is midnight. It usually is.'],
  dialogue_59: ['灯笼别碰，里面有人住。', '燈籠別碰，裡面有人住。', "Don't touch the lantern. Somebody lives in it."],
  dialogue_60: ['我敲了三十年，没人起过床。', '我敲了三十年，沒人起過床。', 'Thirty years of knocking. Nobody ever got up.'],
  dialogue_61: ['小心火烛，小心妖怪。', '小心火燭，小心妖怪。', 'Mind the candles. Mind the demons.'],
  dialogue_62: ['昨天的货在昨天。', '昨天的貨在昨天。', "Yesterday's goods stayed in yesterday."],
  dialogue_63: ['明天见。到了我通知你。', '明天見。到了我通知你。', "See you tomorrow. I'll tell you when."],
  dialogue_64: ['巷子走完一圈，就是一天。', '巷子走完一圈，就是一天。', 'Once round the lanes. That makes a day.'],

  // Master Toad, VIP shop
  dialogue_65: ['贵客来了，地都亮了。', '貴客來了，地都亮了。', 'You came in and the floor shone.'],
  dialogue_66: ['慢慢看，夜长着呢。', '慢慢看，夜長著呢。', 'Take your time. The night is long.'],
  dialogue_67: ['我三条腿，跑不掉。', '我三條腿，跑不掉。', "Three legs. I can't run off."],
  dialogue_68: ['茶在这边，荷叶也在这边。', '茶在這邊，荷葉也在這邊。', 'Tea is over here. So is the lily pad.'],
  dialogue_69: ['不买也坐坐，椅子寂寞。', '不買也坐坐，椅子寂寞。', "Do sit, even if you're only looking. The chair is lonely."],
  dialogue_70: ['我侄子数钱出声，见笑了。', '我姪子數錢出聲，見笑了。', 'My nephew counts aloud. Forgive him.'],
  dialogue_71: ['金子不会说话，我会。', '金子不會說話，我會。', "Gold can't speak. Luckily I can."],
  dialogue_72: ['呱。……抱歉，老习惯。', '呱。……抱歉，老習慣。', 'Ribbit. ...Forgive me. An old habit.'],
  dialogue_73: ['柜台擦了三遍，您照照。', '櫃檯擦了三遍，您照照。', 'I polished the counter. You can see yourself.'],
  dialogue_74: ['下雨？小店最爱下雨。', '下雨？小店最愛下雨。', 'Rain? This shop adores rain.'],

  // Clerk Ledger, tower shop
  dialogue_75: ['都是证物，请勿追问。', '都是證物，請勿追問。', "All evidence. Please don't ask."],
  dialogue_76: ['签字。再签。归你了。', '簽字。再簽。歸你了。', "Sign. Sign again. It's yours."],
  dialogue_77: ['妖王心情不好，你去？', '妖王心情不好，你去？', 'The king is in a mood. You go?'],
  dialogue_78: ['收据五份，你一份，我四份。', '收據五份，你一份，我四份。', 'Five receipts. One for you, four for me.'],
  dialogue_79: ['这件打过人，洗干净了。', '這件打過人，洗乾淨了。', 'This one hit somebody. It has been washed.'],
  dialogue_80: ['第三栏空着，写你的名字。', '第三欄空著，寫你的名字。', 'The third column is empty. Your name, please.'],
  dialogue_81: ['我的笔呢？……别提醒我。', '我的筆呢？……別提醒我。', "Where is my brush? ...Don't tell me."],
  dialogue_82: ['做了鬼，加班更多。', '做了鬼，加班更多。', 'They say ghosts rest. I got more overtime.'],
  dialogue_83: ['妖王投诉你，说你没敲门。', '妖王投訴你，說你沒敲門。', "The king complained. You didn't knock."],
  dialogue_84: ['盖章在九楼，我在一楼。', '蓋章在九樓，我在一樓。', "Stamps are on the ninth floor. I'm on the first."],

  // Sedan Bride, in battle
  dialogue_85: ['吉时到了，新郎呢？', '吉時到了，新郎呢？', "The hour has come. Where's the groom?"],
  dialogue_86: ['你不是新郎。也行。', '你不是新郎。也行。', "You're not the groom. You'll do."],
  dialogue_87: ['轿夫跑了，我没跑。', '轎夫跑了，我沒跑。', "The bearers ran. I didn't."],
  dialogue_88: ['三鞠躬，三道雷。', '三鞠躬，三道雷。', 'Three bows, three bolts.'],
  dialogue_89: ['礼放下，人也留下。', '禮放下，人也留下。', 'Leave the gift. And yourself.'],

  // Stiff Abbot, in battle
  dialogue_90: ['符画歪了，重画。', '符畫歪了，重畫。', 'Crooked talisman. Again.'],
  dialogue_91: ['站直。学学我。', '站直。學學我。', 'Stand straight. Like me.'],
  dialogue_92: ['死了六十年，没请过假。', '死了六十年，沒請過假。', 'Dead sixty years. Not one day off.'],
  dialogue_93: ['你师父还欠我一顿饭。', '你師父還欠我一頓飯。', 'Your master still owes me lunch.'],
  dialogue_94: ['输了？抄一百遍。', '輸了？抄一百遍。', 'Lost? Copy it a hundred times.'],

  // Umbrella Witch, in battle
  dialogue_95: ['带伞了吗？要下雨了。', '帶傘了嗎？要下雨了。', 'No umbrella? What a pity.'],
  dialogue_96: ['五福临门，请查收。', '五福臨門，請查收。', 'Five blessings at your door. Enjoy.'],
  dialogue_97: ['天亮？不适合我。', '天亮？不適合我。', "Dawn? It doesn't suit me."],
  dialogue_98: ['朱砂是买的，有收据。', '硃砂是買的，有收據。', 'I paid for the cinnabar. I have a receipt.'],
  dialogue_99: ['要收伞？先问蝙蝠。', '要收傘？先問蝙蝠。', 'Close it? Ask the bats first.'],

  // Ox-Demon General, in battle
  dialogue_100: ['本将军不吃草。执勤时不吃。', '本將軍不吃草。執勤時不吃。', "A general doesn't eat grass. Not on duty."],
  dialogue_101: ['三军听令！……人呢？', '三軍聽令！……人呢？', 'Army, attack! ...Where is everyone?'],
  dialogue_102: ['斧头三百斤，脾气四百。', '斧頭三百斤，脾氣四百。', 'Axe, 300 pounds. Temper, 400.'],
  dialogue_103: ['谁在我角上晾衣服？', '誰在我角上晾衣服？', 'Who hung laundry on my horns?'],
  dialogue_104: ['撤退？这个词我没学过。', '撤退？這個詞我沒學過。', 'Retreat? I was ill that day.'],

  // The Headmaster, in battle
  dialogue_105: ['迟到一百年，站后面。', '遲到一百年，站後面。', 'A hundred years late. Stand at the back.'],
  dialogue_106: ['我的头去去就回。', '我的頭去去就回。', 'My head will be right back.'],
  dialogue_107: ['看黑板，别看我脖子。', '看黑板，別看我脖子。', 'Eyes on the board, not on my neck.'],
  dialogue_108: ['这题很难，会要命。', '這題很難，會要命。', 'A hard question. It can kill.'],
  dialogue_109: ['不及格，明晚补考。', '不及格，明晚補考。', 'You fail. Retake tomorrow night.'],

  // Granny No-Cure, in battle
  dialogue_110: ['哪儿疼？等等就都疼。', '哪兒疼？等等就都疼。', 'Where does it hurt? Wait a moment.'],
  dialogue_111: ['别乱吃药，吃我的。', '別亂吃藥，吃我的。', "Don't take just any medicine. Take mine."],
  dialogue_112: ['良药苦口，我这只有苦。', '良藥苦口，我這只有苦。', 'Good medicine is bitter. Mine is only bitter.'],
  dialogue_113: ['没病？来都来了。', '沒病？來都來了。', "Not ill? Well, since you're here."],
  dialogue_114: ['诊金先付。下一位。', '診金先付。下一位。', 'Pay first. Next.'],

  // Stone Lion, in the camp
  dialogue_115: ['里面个个都说冤枉。', '裡面個個都說冤枉。', "They all say they're innocent."],
  dialogue_116: ['我不眨眼，我是石头。', '我不眨眼，我是石頭。', "I never blink. I'm stone."],
  dialogue_117: ['可以进，别喂。', '可以進，別餵。', "You may go in. Don't feed them."],
  dialogue_118: ['苔藓别刮，我留了两百年。', '苔蘚別刮，我留了兩百年。', 'Leave the moss. It took two hundred years.'],
  dialogue_119: ['球不借。上次借出去没还。', '球不借。上次借出去沒還。', 'No, not the ball. The last one never came back.'],

  // The Echo, in the camp
  dialogue_120: ['有人吗？……没有。', '有人嗎？……沒有。', 'Anyone there? ...No.'],
  dialogue_121: ['下来呀……我是说，别。', '下來呀……我是說，別。', "Come down... I mean, don't."],
  dialogue_122: ['宝贝很多……很多……几个。', '寶貝很多……很多……幾個。', 'Much treasure... much... some.'],
  dialogue_123: ['你是谁？……你才是谁。', '你是誰？……你才是誰。', 'Who are you? ...No, who are you?'],
  dialogue_124: ['小心台阶……台阶……没了。', '小心臺階……臺階……沒了。', 'Mind the steps... steps... none.'],

  // Old Spade, in the camp
  dialogue_125: ['这不叫挖坟，叫登门。', '這不叫挖墳，叫登門。', "It isn't grave-digging. It's a visit."],
  dialogue_126: ['先敲三下，再铲。', '先敲三下，再鏟。', 'Knock three times, then dig.'],
  dialogue_127: ['挖到冒烟的，跑。', '挖到冒煙的，跑。', 'If it smokes, run.'],
  dialogue_128: ['眼镜是挡土的，不是看的。', '眼鏡是擋土的，不是看的。', 'The glasses are for the dirt, not for reading.'],
  dialogue_129: ['嘘。他们睡得浅。', '噓。他們睡得淺。', 'Shh. They sleep lightly.'],

  // Junior Brother, on the hero screen
  dialogue_130: ['打不过？再打一次。', '打不過？再打一次。', 'Lost? Then again.'],
  dialogue_131: ['新衣服？补丁是新的。', '新衣服？補丁是新的。', 'New robe? The patch is new.'],
  dialogue_132: ['妖怪饿不饿？我饿了。', '妖怪餓不餓？我餓了。', 'Are demons ever hungry? I am.'],
  dialogue_133: ['师父说，早饭前回来。', '師父說，早飯前回來。', 'Master said: back for breakfast.'],
  dialogue_134: ['师姐说站直。好，站直。', '師姐說站直。好，站直。', 'Stand straight, she says. Fine. Straight.'],
  dialogue_135: ['屋顶漏，袖子也漏。', '屋頂漏，袖子也漏。', 'The roof leaks. So do my sleeves.'],
  dialogue_136: ['别戳我，我在数铜钱。', '別戳我，我在數銅錢。', "Don't poke me. I'm counting coins."],
  dialogue_137: ['只有一只手套时，我也赢过。', '只有一隻手套時，我也贏過。', 'I once won with a single glove.'],
  dialogue_138: ['这剑在发光？还是我饿花了眼？', '這劍在發光？還是我餓花了眼？', 'Is the sword glowing, or am I that hungry?'],
  dialogue_139: ['明天早起。等有早上再说。', '明天早起。等有早上再說。', "I'll get up early tomorrow. Once there is a morning."],
};
