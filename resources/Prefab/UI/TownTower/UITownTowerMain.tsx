import { Backdrop } from '#blocks/Backdrop';
import { Bar } from '#blocks/Bars';
import { Board, Plate, Screen, Vista } from '#blocks/Boards';
import { IconButton, PushButton } from '#blocks/Buttons';
import { Counter } from '#blocks/Counters';
import { everywhere } from '#blocks/everywhere';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Badge } from '#blocks/Marks';
import { Description } from '#blocks/Notes';
import { Keeper, Offers } from '#blocks/Shop';
import { Tab, Tabs } from '#blocks/Tabs';
import { VideoFor } from '#blocks/VideoFor';
import { Words } from '#blocks/Words';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { RedPointType } from '#frame/types/RedPointType';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { Showcase } from '#frame/widgets/Showcase';
import { Turning } from '#frame/widgets/Turning';
import { ChallengeTicket } from '#modes/tower/screens/ChallengeTicket';
import { TowerAward } from '#modes/tower/screens/TowerAward';
import { TowerGainItem } from '#modes/tower/screens/TowerGainItem';
import { TowerRankingItem } from '#modes/tower/screens/TowerRankingItem';
import { TownCurrency } from '#modes/tower/screens/TownCurrency';
import { UITownShop } from '#modes/tower/screens/UITownShop';
import { UITownTower } from '#modes/tower/screens/UITownTower';
import { UITownTowerMain } from '#modes/tower/screens/UITownTowerMain';

const TICKET = 'Texture/PropIcon/icon_prop_dj_9';
const SOUL_STONE = 'Texture/TownTower/ytsd_icon_1';

const Dot = (props: NodeProps) => <Sprite {...props} picture={`${kit}red_point`} with={Flotage} />;

// ---- the Monster King ------------------------------------------------------------------------------------------------

const Record = ({ link, ...props }: NodeProps) => (
  <node {...props} link={link} with={TowerRankingItem}>
    <Sprite link="rankingSprite" size={[36, 36]} x={-150} />
    <Words link="ranking" fontSize={23} x={-150} />
    <Words link="rankingName" fontSize={20} align="left" x={-128} room={208} oneLine />
    <Words link="rankingBattle" fontSize={22} align="right" x={168} room={78} />
  </node>
);

/** The player's battles on the left, what the tower gives on the right. */
const Records = () => (
  <Plate size={[730, 230]} edges={{ top: 260, centerX: 0 }}>
    <Words k="UITownTower_2" look="dim" fontSize={22} x={-188} y={90} room={330} />
    <node link="towerRankingGroupNode" x={-188}>
      {[54, 16, -22].map(y => (
        <Record link="TowerRankingGroup" y={y} />
      ))}
      <Sprite picture={`${kit}trough`} size={[330, 6]} y={-46} opacity={120} />
      <Record link="weekTowerRankingItem" y={-74} />
    </node>
    <Words link="empty" k="UITownTower_3" fontSize={28} x={-188} />
    <Words link="historyHarm" fontSize={22} align="left" x={20} y={88} room={330} />
    <Words link="todayHarm" fontSize={22} align="left" x={20} y={56} room={330} />
    <Words k="UITownTower_4" look="dim" fontSize={22} align="left" x={20} y={18} room={330} />
    {[66, 172, 278].map(x => (
      <ItemSlot link="awardGroup" side={92} x={x} y={-50} />
    ))}
  </Plate>
);

const Trait = (props: NodeProps) => (
  <ButtonExt {...props} link="skillBgBtn TowerGainGroup" size={[96, 96]} with={TowerGainItem}>
    <Sprite link="skillBg" size={[100, 100]} />
    <Sprite link="skillIcon" size={[68, 68]} />
    <Sprite link="up" picture={`${kit}better`} size={[30, 36]} x={34} y={30} />
    <Sprite link="down" picture={`${kit}worse`} size={[30, 36]} x={34} y={30} />
    <Sprite picture={`${kit}shade`} size={[86, 27]} y={-34} opacity={200} />
    <Words link="skillEffect" fontSize={21} y={-34} room={84} />
  </ButtonExt>
);

/** What he can do, and what he is like today; beside him. */
const Traits = () => (
  <node x={250} y={250}>
    <Words k="UITownTower_5" fontSize={21} y={130} room={220} />
    <ButtonExt link="skillButton" size={[110, 110]} y={66}>
      <Sprite picture={`${kit}medallion`} size={[110, 110]} />
      <Sprite link="skillIcon" size={[74, 74]} />
    </ButtonExt>
    <Words k="UITownTower_6" fontSize={21} y={-10} room={220} />
    <Trait x={-54} y={-74} />
    <Trait x={54} y={-74} />
    <Trait y={-178} />
  </node>
);

const King = () => (
  <>
    <Showcase link="roleFather" x={-96} y={6} />
    <Traits />
  </>
);

const BAR = 560;

const Weekly = () => (
  <Plate size={[730, 186]} edges={{ bottom: 154, centerX: 0 }}>
    <Words k="UITownTower_7" look="dim" fontSize={21} y={-62} room={640} />
    <Bar link="scheduleBar" y={6} width={BAR} height={16} />
    {[0, 1, 2, 3, 4].map(i => (
      <node link="towerAwardGroup" x={-BAR / 2 + (i * BAR) / 4} y={36} with={TowerAward}>
        <Sprite link="light" picture={`${kit}rays`} glow size={[150, 150]} with={[Turning, { speed: 24 }]} />
        <ButtonExt link="receiveBtn" size={[96, 96]}>
          <Sprite link="icon" size={[84, 84]} />
          <Sprite
            link="shade"
            picture="Texture/LevelSelection/gqxz_icon_18"
            tint={0x1a1230}
            opacity={130}
            size={[84, 84]}
          />
        </ButtonExt>
        <Dot link="red" x={32} y={30} />
        <Words link="count" fontSize={21} y={-62} room={130} />
      </node>
    ))}
  </Plate>
);

const TowerTab = () => (
  <node link="uiTownTower" edges={everywhere} with={UITownTower}>
    <node size={[750, 80]} edges={{ top: 8, centerX: 0 }} with={AutoSafeArea}>
      <Counter link="challengeTicket" with={ChallengeTicket} icon={TICKET} x={-325} />
      <VideoFor link="challengeRules" left="buyCount" x={6} />
      <Counter with={TownCurrency} icon={SOUL_STONE} x={174} />
    </node>
    <node size={[1000, 0]} edges={{ bottom: 434, centerX: 0 }}>
      <King />
    </node>
    <node size={[750, 0]} edges={{ top: 220, centerX: 0 }}>
      <Sprite picture={`${kit}headline_ink`} size={[520, 84]} opacity={200} />
      <Words k="UITownTower_1" look="dim" fontSize={20} y={42} room={330} />
      <Words link="bossName" look="headline" fontSize={46} y={4} room={420} />
    </node>
    <Records />
    <Weekly />
    <node size={[750, 0]} edges={{ bottom: 84, centerX: 0 }}>
      <PushButton link="sweeper" look="violet" k="UITownTower_8" size={[200, 100]} x={-120}>
        <Dot link="sweeperRed" x={88} y={38} />
      </PushButton>
      <PushButton link="challenge" k="UITownTower_9" size={[300, 116]} fontSize={42} x={166}>
        <Dot link="challengeRed" x={136} y={46} />
      </PushButton>
    </node>
    <Description above={64} anchor={[0.5, 0]} width={520} />
  </node>
);

// ---- the shop --------------------------------------------------------------------------------------------------------

const COUNTER = 430;

const ShopTab = () => (
  <node link="uiTownShop" edges={everywhere} with={UITownShop}>
    <node size={[750, 80]} edges={{ top: 8, centerX: 0 }} with={AutoSafeArea}>
      <Counter with={TownCurrency} icon={SOUL_STONE} x={-325} />
    </node>
    <node size={[738, 0]} edges={{ top: COUNTER + 12, centerX: 0 }}>
      <Keeper link="keeper" />
    </node>
    <Board width={738} edges={{ top: COUNTER, bottom: 140, centerX: 0 }}>
      <Offers shop={4} edges={{ top: 34, bottom: 30, centerX: 0 }} />
    </Board>
  </node>
);

export default () => (
  <Screen with={UITownTowerMain}>
    <Vista>
      <Backdrop scenery="tower1_1" zenith="#10163e" />
    </Vista>
    <ShopTab />
    <TowerTab />
    <Tabs edges={{ top: 96, centerX: 0 }}>
      <Tab k="UITownTowerMain_1" size={[340, 66]}>
        <Badge type={RedPointType.TownTowerChallengeTicket} x={160} y={26} />
      </Tab>
      <Tab k="UITownTowerMain_2" size={[340, 66]}>
        <Badge type={RedPointType.TownTowerShop} x={160} y={26} />
      </Tab>
    </Tabs>
    <node size={[750, 0]} edges={{ bottom: 84, centerX: 0 }}>
      <IconButton link="close" picture={`${kit}arrow_left`} x={-310} size={[96, 96]} />
    </node>
  </Screen>
);
