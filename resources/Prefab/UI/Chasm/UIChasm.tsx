import { Backdrop } from '#blocks/Backdrop';
import { Bar } from '#blocks/Bars';
import { Plaque, Plate, Screen, Shade, Vista } from '#blocks/Boards';
import { IconButton, PushButton } from '#blocks/Buttons';
import { Purse } from '#blocks/Counters';
import { everywhere } from '#blocks/everywhere';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Speech } from '#blocks/Speech';
import { Thunderstorm } from '#blocks/Thunderstorm';
import { VideoFor } from '#blocks/VideoFor';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { UIID } from '#frame/screens/UIID';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { Glide } from '#frame/widgets/Glide';
import { Showcase } from '#frame/widgets/Showcase';
import { Token } from '#modes/abyss/screens/Token';
import { UIChasm } from '#modes/abyss/screens/UIChasm';

const TOKEN = 'Texture/PropIcon/icon_prop_dj_6';

const TokenName = () => <Words k="UIChasm_8" look="dim" fontSize={18} x={80} y={-39} room={200} />;

/** What a button costs. */
const Price = ({ count, ...props }: NodeProps & { count: number }) => (
  <node {...props}>
    <Sprite picture={TOKEN} size={[40, 40]} x={-20} />
    <Words text={`-${count}`} fontSize={25} x={20} />
  </node>
);

const Dot = (props: NodeProps) => <Sprite {...props} picture={`${kit}red_point`} with={Flotage} />;

interface SideRoadProps extends NodeProps {
  k: string;
  count: number;
}

/** Back to the layer above: its caption needs two lines in some languages. */
const SideRoad = ({ k, count, link, ...props }: SideRoadProps) => (
  <PushButton link={link} look="violet" size={[218, 112]} {...props}>
    <Words k={k} fontSize={24} lineHeight={1.05} y={20} room={186} wrap />
    <Price count={count} y={-28} scale={0.85} />
    <Dot link={`${link}Red`} x={98} y={44} />
  </PushButton>
);

const Depth = () => (
  <node size={[750, 0]} edges={{ top: 236, centerX: 0 }}>
    <Sprite picture={`${kit}headline_ink`} size={[640, 150]} opacity={200} />
    <Words link="tier" look="headline" fontSize={50} y={18} room={520} />
    <Words link="fighting battleTier" fontSize={27} y={-36} room={480} />
    <Bar link="scheduleBar" look="teal" caption="sliderLabel" width={400} height={26} x={-60} y={-122} />
    <ItemSlot link="awardItem" side={92} x={212} y={-122} />
    <Words k="UIChasm_6" fontSize={20} x={212} y={-184} room={210} />
  </node>
);

const Below = () => (
  <node size={[750, 0]} edges={{ bottom: 0, centerX: 0 }}>
    <node link="battleTier" y={326}>
      <Plate size={[690, 164]} />
      <Words k="UIChasm_2" look="dim" fontSize={22} y={60} room={400} />
      <Layout link="awardGroup" gap={16} y={-14} scale={0.78} />
    </node>
    <SideRoad link="previousLevel" k="UIChasm_3" count={1} x={-252} y={176} />
    <node link="battleTier" y={180}>
      <PushButton link="challenge" size={[256, 128]}>
        <Words k="UIChasm_4" fontSize={40} y={20} room={216} />
        <Price count={1} y={-30} />
        <Dot link="challengeRed" x={116} y={50} />
      </PushButton>
    </node>
    <SideRoad link="sweep" k="UIChasm_5" count={2} x={252} y={176} />
    <PushButton link="openBox relicChest" look="jade" size={[256, 128]} y={180}>
      <Words k="UIChasm_7" fontSize={28} lineHeight={1.05} y={6} room={210} wrap />
    </PushButton>
    <IconButton link="close" picture={`${kit}arrow_left`} x={-310} y={64} size={[96, 96]} />
    <VideoFor link="ad" left="residueCount" x={240} y={66} />
  </node>
);

/** The boss comes out of the dark and has a word with the player. */
const Challenged = () => (
  <node link="shade" edges={everywhere}>
    <Shade />
    <Sprite picture={`${kit}glow`} glow size={[1100, 1100]} y={-60} tint={0x3fcf9a} opacity={150} />
    <node x={620} y={-420} with={[Glide, { right: -560, seconds: 0.5, easing: 'backOut' }]}>
      <Showcase link="challenger" scale={2} />
    </node>
    <Speech link="boast" width={460} x={-90} y={390} />
  </node>
);

export default () => (
  <Screen with={UIChasm}>
    <Vista>
      <Backdrop scenery="secre1_1" zenith="#1c1040">
        <Thunderstorm
          y={470}
          bolts={[
            [-250, 0, 0.9],
            [60, 60, 0.7],
            [300, -20, 1],
          ]}
        />
        <node link="battleTier">
          <node link="walker">
            <Showcase link="boss" />
            <Speech link="speech" y={330} x={-40} width={290} />
          </node>
        </node>
        <node link="relicChest">
          <ButtonExt link="chest" isBool={false} size={[280, 240]} y={10} anchor={[0.5, 0]}>
            <Puppet link="bigBoxAnim" skeleton="spine/Effect/onlineChest" />
            <Puppet link="bigBoxEffect" skeleton="spine/Effect/onlineChestBurst" />
          </ButtonExt>
        </node>
      </Backdrop>
    </Vista>
    <Depth />
    <Below />
    <Plaque title="UICampsite_2" width={360} edges={{ top: 92, centerX: 0 }} />
    <Purse first={{ link: 'token', with: Token, icon: TOKEN, shop: UIID.UITreasureHunting, children: <TokenName /> }} />
    <Challenged />
  </Screen>
);
