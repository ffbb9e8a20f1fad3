import { CoreButton } from '#battle/screens/CoreButton';
import { EnergyRow, PLENTY } from '#battle/screens/EnergyRow';
import { HpItem } from '#battle/screens/HpItem';
import { LevelProgress } from '#battle/screens/LevelProgress';
import { LevelTitle } from '#battle/screens/LevelTitle';
import { SpawnSpeedButton } from '#battle/screens/SpawnSpeedButton';
import { SpeedButton } from '#battle/screens/SpeedButton';
import { TowerPanel } from '#battle/screens/TowerPanel';
import { UIBattle } from '#battle/screens/UIBattle';
import { UIBattleSkillItem } from '#battle/screens/UIBattleSkillItem';
import { UIPassiveBuff } from '#battle/states/UIPassiveBuff';
import { Bar } from '#blocks/Bars';
import { Plate, Screen } from '#blocks/Boards';
import { BossBar } from '#blocks/BossBar';
import { IconButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Description } from '#blocks/Notes';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { ProgressBar } from '#engine/controls/ProgressBar';
import type { NodeProps } from '#engine/jsx-runtime';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { FightingItem } from '#frame/widgets/FightingItem';

/** Everything below counts from the middle of the upper edge. */
const Hero = () => (
  <>
    <Plate x={-309} y={-68} size={[104, 104]}>
      <Sprite link="head" size={[86, 86]} y={2} />
    </Plate>
    <node link="hpItem" x={-144} y={-42} with={[HpItem, { isHide: false }]}>
      <Bar link="subProgress" look="red" width={206} height={24} />
      <ProgressBar link="progress" size={[206, 24]}>
        <Sprite link="bar" picture={`${kit}bar_green`} anchor={[0, 0.5]} x={-103} size={[206, 24]} />
      </ProgressBar>
      <Words link="hpText" fontSize={21} room={196} />
    </node>
    <Bar link="shieldProgress" look="teal" x={-164} y={-80} width={250} scale={2 / 3} />
  </>
);

const Journey = () => (
  <>
    <Words link="levelName" x={72} y={-40} fontSize={25} lineHeight={0.95} room={190} />
    <node link="journey" x={44} y={-80} with={LevelProgress}>
      <node link="levelProgress" with={[HpItem, { isHide: false }]}>
        <Bar link="progress" look="gold" width={210} scale={2 / 3} />
      </node>
      <Words link="levelProgressText" fontSize={18} x={-10} />
      <Sprite picture="Texture/Main/page_5" size={[44, 44]} x={74} y={2} />
      <Words k="UIBattle_1" look="dim" fontSize={18} x={-5} y={-22} room={124} oneLine />
      <node link="dialogBox" x={66} y={-38}>
        <Sprite picture={`${kit}bubble`} scale={[1.12, -0.72]} y={-44} />
        <Words k="UIBattle_3" look="paper" fontSize={22} y={-56} room={174} />
      </node>
    </node>
  </>
);

/** What is at work for the hero and against him; the icons have this much room before they begin another row. */
const ICONS = 720;
const Icons = () => (
  <node
    link="passiveBuff"
    width={ICONS / 0.86}
    scale={0.86}
    with={[UIPassiveBuff, [Layout, { direction: 'wrap', justify: 'start', gap: 8 }]]}
  />
);

const Tower = () => (
  <node link="tower" with={TowerPanel}>
    <Words link="time" rich fontSize={26} room={700} />
    <Words link="remainingTime" fontSize={26} room={700} />
    <Plate y={-50} size={[430, 54]}>
      <Words link="total" look="dim" fontSize={22} x={-130} room={138} oneLine />
      <node link="fightingItem" x={4} with={FightingItem}>
        <Words link="fightingLabel" fontSize={28} room={120} />
      </node>
      <Sprite picture="Texture/PropIcon/icon_box_weapon_4" size={[52, 52]} x={112} />
      <Words link="boxCount" fontSize={28} x={168} room={70} />
    </Plate>
    <Layout link="towerHint" direction="column" gap={6} width={700} anchor={[0.5, 1]} y={-92}>
      <Words k="UIBattle_7" look="gain" fontSize={24} lineHeight={1.1} room={700} />
      <Words k="UIBattle_8" look="warning" fontSize={24} lineHeight={1.1} room={700} />
    </Layout>
  </node>
);

/** A small button that thumbs still find. */
const Key = ({ link, look, width, x, children }: NodeProps & { look: string }) => (
  <ButtonExt link={link} x={x} size={[width!, 146]} scale={0.56}>
    <Sprite picture={`${kit}button_${look}`} size={[width!, 110]} />
    {children}
  </ButtonExt>
);

const Controls = () => (
  <>
    <node link="speedButton" x={217} y={-56} with={SpeedButton}>
      <Key link="speed" look="jade" width={156}>
        <Words link="speedText" fontSize={48} y={4} room={130} outline="#0c4256" />
      </Key>
      <Words link="speedCountDown" look="gain" fontSize={19} y={-48} room={100} />
    </node>
    <node x={315} y={-56}>
      <Key link="pause" look="violet" width={146}>
        {[-18, 18].map(x => (
          <Plain color="#fff6dc" radius={6} x={x} y={4} size={[20, 56]} />
        ))}
      </Key>
    </node>
  </>
);

/** Everything below counts from the middle of the lower edge. */
const Card = ({ x }: { x: number }) => (
  <node link="skillList" x={x} y={148} size={[188, 244]} with={UIBattleSkillItem}>
    <ButtonExt link="btn bg" size={[188, 244]}>
      <node link="useEffect">
        <Sprite picture="Texture/Game/Battle/zd_bg_6" size={[214, 276]} tint={0xffc23c} opacity={70} />
        <Sprite picture="Texture/Game/Battle/zd_bg_6" size={[202, 262]} tint={0xffc23c} opacity={110} />
      </node>
      <Sprite link="bgSprite" picture="Texture/Game/Battle/zd_bg_5" size={[188, 246]} />
      <Sprite link="icon" size={[140, 140]} y={30} />
      <Words link="spellName" fontSize={26} y={-79} room={146} lineHeight={0.9} />
      <Sprite
        link="cd"
        picture={`${kit}shade`}
        fill={{ direction: 'up', start: 0, range: 1 }}
        size={[164, 220]}
        opacity={170}
      />
      <Sprite picture={`${kit}drop_full`} size={[58, 70]} x={-76} y={104} />
      <Words link="count" fontSize={30} x={-76} y={98} />
    </ButtonExt>
    <node link="played" active={false}>
      <Sprite picture="Texture/Game/Battle/zd_bg_6" size={[214, 276]} tint={0xffc23c} opacity={140} />
      <Sprite picture="Texture/Game/Battle/zd_bg_6" size={[188, 246]} />
      <Sprite link="playedIcon" size={[140, 140]} y={30} />
    </node>
  </node>
);

const Energy = () => (
  <node link="energyRow" y={290} with={EnergyRow}>
    <Words link="energyCount" fontSize={42} color={PLENTY} x={-222} room={60} />
    {Array.from({ length: 10 }, (_, i) => (
      <Sprite link="energyLimitList" picture={`${kit}drop_empty`} size={[32, 40]} x={-176 + i * 40}>
        <Sprite
          link="energyList"
          picture={`${kit}drop_full`}
          fill={{ direction: 'up', start: 0, range: 0 }}
          size={[32, 40]}
        />
      </Sprite>
    ))}
  </node>
);

const Cores = () => (
  <node x={-302} y={400} with={CoreButton}>
    <IconButton link="monsterElixir" picture={`${kit}medallion`} size={[110, 110]}>
      <Sprite picture="Texture/PropIcon/icon_prop_dj_93" size={[66, 66]} y={4} />
      <Words link="monsterElixirCount" look="gain" fontSize={21} y={-28} />
      <Words k="UIBattle_12" fontSize={19} y={-66} room={134} lineHeight={1} wrap />
    </IconButton>
  </node>
);

const Pace = () => (
  <node link="spawnSpeed" x={302} y={400} with={SpawnSpeedButton}>
    <IconButton link="speedUp" picture={`${kit}medallion`} size={[110, 110]}>
      <node link="adSpeedUp">
        <Sprite picture={`${kit}film`} />
        <Words k="UIBattle_6" fontSize={19} y={-66} room={130} lineHeight={1} wrap />
      </node>
      <Sprite link="speedUpSprite" picture={`${kit}arrow_right`} size={[52, 52]} />
      <Words link="speedUpTime" look="gain" fontSize={21} y={-28} room={110} />
      <Words link="speedUpNumber" fontSize={19} y={-66} room={130} lineHeight={1} wrap />
    </IconButton>
  </node>
);

export default () => (
  <Screen with={UIBattle}>
    <node size={[750, 0]} anchor={[0.5, 1]} edges={{ top: 0, centerX: 0 }} with={AutoSafeArea}>
      <node link="top">
        <Hero />
        <Journey />
        <Controls />
        <BossBar link="bossHpItem" x={14} y={-164} />
        <Layout direction="column" gap={26} anchor={[0.5, 1]} width={ICONS} y={-250}>
          <Icons />
          <Tower />
        </Layout>
      </node>
    </node>

    <node size={[750, 0]} anchor={[0.5, 0]} edges={{ bottom: 0, centerX: 0 }}>
      <node link="bottom">
        <Card x={-206} />
        <Card x={0} />
        <Card x={206} />
        <Energy />
        <Cores />
        <Pace />
      </node>
    </node>

    <node link="title" y={190} with={LevelTitle}>
      <Sprite picture={`${kit}headline_ink`} opacity={215} />
      <Words link="words" look="headline" fontSize={64} y={14} room={500} />
      <Words link="levelCount" rich fontSize={28} y={-48} room={440} />
    </node>

    <Description anchor={[0.5, 1]} edges={{ top: 300 }} />
  </Screen>
);
