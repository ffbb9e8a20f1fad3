import { Bar } from '#blocks/Bars';
import { Plaque, Plate, Screen, Vista } from '#blocks/Boards';
import { IconButton, PushButton } from '#blocks/Buttons';
import { everywhere } from '#blocks/everywhere';
import { kit } from '#blocks/kit';
import { Badge } from '#blocks/Marks';
import { Scenery } from '#blocks/Scenery';
import { Tab } from '#blocks/Tabs';
import { Words } from '#blocks/Words';
import { ToggleGroup } from '#engine/controls/Toggle';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { BRICKS } from '#features/tomb/digging';
import { CollectionItem } from '#features/tomb/screens/CollectionItem';
import { CollectionPage } from '#features/tomb/screens/CollectionPage';
import { BRICK } from '#features/tomb/screens/TreasureHuntAward';
import { TreasureHuntItem } from '#features/tomb/screens/TreasureHuntItem';
import { UITreasureHunt } from '#features/tomb/screens/UITreasureHunt';
import { COLUMNS } from '#features/tomb/tombLayout';
import { RedPointType } from '#frame/types/RedPointType';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Glide } from '#frame/widgets/Glide';
import { Spray } from '#frame/widgets/Spray';
import { Turning } from '#frame/widgets/Turning';

const art = 'Texture/TreasureHunt/';

const WALL = [COLUMNS * BRICK, (BRICKS / COLUMNS) * BRICK] as const;
/** The wall above the lower edge of the screen, and the beam on it. */
const FOOT = 152;
const BEAM = 922;

const places = Array.from({ length: BRICKS }, (_, i) => ({
  x: ((i % COLUMNS) + 0.5) * BRICK,
  y: -(Math.floor(i / COLUMNS) + 0.5) * BRICK,
}));

const Brick = (place: NodeProps) => (
  <node link="items" {...place} with={TreasureHuntItem}>
    <ButtonExt link="coverBtn" isBool={false} size={[BRICK, BRICK]}>
      <Sprite link="cover" picture={`${art}xb_icon_2`} size={[BRICK, BRICK]} />
    </ButtonExt>
    <Spray
      link="shards"
      pictures={[1, 2, 3].map(i => `${art}shard_${i}`)}
      pieces={6}
      across={44}
      up={470}
      aside={260}
      seconds={0.7}
    />
    <node
      link="blast"
      active={false}
      scale={0.3}
      with={[Glide, { scale: 1.5, opacity: 0, seconds: 0.4, easing: 'quadOut' }]}
    >
      <Sprite picture={`${kit}glow`} glow size={[220, 220]} tint={0xff8a3a} />
      <Sprite picture={`${kit}spark`} glow size={[150, 150]} tint={0xffe07a} />
    </node>
  </node>
);

/** What lies bare is seen between the bricks, and taken there. */
const Wall = () => (
  <node size={WALL} edges={{ bottom: FOOT, centerX: 0 }} with={Mask}>
    <node link="wall">
      <node x={-WALL[0] / 2} y={WALL[1] / 2}>
        {places.map(place => (
          <Sprite {...place} picture={`${art}pit`} size={[BRICK, BRICK]} />
        ))}
        <node link="awardItem" />
        {places.map(place => (
          <Brick {...place} />
        ))}
      </node>
    </node>
  </node>
);

const Spades = () => (
  <node edges={{ bottom: BEAM, centerX: 0 }}>
    <Plate size={[470, 172]} x={118} y={108}>
      <Words link="numberPlies" look="headline" fontSize={38} y={46} room={430} />
      <Sprite picture="Texture/PropIcon/icon_prop_dj_8" size={[72, 72]} x={-186} y={-16} />
      <Bar link="scheduleBar" caption="shovelNumber" width={190} height={28} x={-46} y={-3} />
      <Words link="countDown" look="gain" fontSize={20} lineHeight={1} x={-46} y={-47} room={230} />
      <PushButton link="addShovelBtn" look="gold" text="+30" size={[158, 80]} fontSize={30} x={146} y={-8}>
        <Words link="residueCount" fontSize={20} y={-46} />
      </PushButton>
    </Plate>
  </node>
);

const Treasure = ({ x, y }: NodeProps) => (
  <node link="collectionGroup" x={x} y={y} with={CollectionItem}>
    <ButtonExt link="bgBtn" isBool={false} size={[300, 262]}>
      <Sprite link="ground" picture="Texture/Sign/qrqd_bg_2" size={[308, 272]} />
      <Sprite link="openEffect" picture={`${kit}rays`} glow size={[250, 250]} y={6} with={[Turning, { speed: 18 }]} />
      <Words link="collectionName" fontSize={25} y={101} room={262} oneLine />
      <Sprite link="icon" size={[144, 144]} y={8} />
      <Words link="addition" look="gain" fontSize={24} y={-90} room={262} />
      <node link="levelBg" x={104} y={-46}>
        <Words link="level" look="headline" fontSize={32} />
      </node>
      <Sprite link="unlockable" picture={`${kit}finger`} size={[62, 78]} x={70} y={-24} angle={24} />
      <node link="lock">
        <Sprite picture={`${kit}board_plain`} size={[308, 272]} tint={0x1a1230} opacity={140} />
        <Sprite picture={`${kit}lock`} y={24} />
        <Words link="lockDes" fontSize={22} lineHeight={1.1} y={-96} room={260} wrap />
      </node>
      <Sprite link="red" picture={`${kit}red_point`} x={136} y={118} />
    </ButtonExt>
  </node>
);

const Treasures = () => (
  <node link="collectionPage" size={WALL} edges={{ bottom: FOOT, centerX: 0 }} with={CollectionPage}>
    <Plain color="#1a1030" opacity={190} edges={everywhere} />
    <Plate size={[600, 100]} y={302}>
      <Words k="UITreasureHunt_6" look="dim" fontSize={22} y={26} />
      {[-190, 0, 190].map(x => (
        <Words link="totals" fontSize={25} x={x} y={-8} room={180} />
      ))}
    </Plate>
    <Treasure x={-151} y={112} />
    <Treasure x={151} y={112} />
    <Treasure x={-151} y={-160} />
    <Treasure x={151} y={-160} />
    <PushButton link="comingSoon" look="violet" k="CollectionPage_n_1" y={-328} size={[260, 60]} fontSize={24} />
    <Puppet link="burst" skeleton="spine/Effect/fanfare" scale={0.6} />
  </node>
);

export default () => (
  <Screen with={UITreasureHunt}>
    <Vista>
      <Plain color="#3b2a5e" edges={everywhere} />
      <Scenery folder={art} picture="gallery" size={[1000, 1700]} edges={{ bottom: 0, centerX: 0 }} />
    </Vista>
    <node edges={{ bottom: BEAM, centerX: 0 }}>
      <Puppet skeleton="spine/Role/People/oldSpade" idle="idle" x={-236} scale={0.95} />
    </node>
    <node link="treasureHuntPage" edges={everywhere}>
      <Wall />
      <Spades />
    </node>
    <Treasures />
    <node size={[480, 80]} x={0} edges={{ bottom: 34, centerX: 40 }} with={ToggleGroup}>
      <Tab k="UITreasureHunt_5" size={[236, 74]} x={-122}>
        <Badge type={RedPointType.LuoYangShovel} x={104} y={22} />
      </Tab>
      <Tab k="UITreasureHunt_3" size={[236, 74]} x={122}>
        <Badge type={RedPointType.TreasureUpgrade} x={104} y={22} />
      </Tab>
    </node>
    <IconButton link="close" picture={`${kit}arrow_left`} size={[96, 96]} edges={{ bottom: 26, centerX: -286 }} />
    <node size={[750, 0]} edges={{ top: 56, centerX: 0 }} with={AutoSafeArea}>
      <Plaque title="UITreasureHunt_1" width={520} />
    </node>
  </Screen>
);
