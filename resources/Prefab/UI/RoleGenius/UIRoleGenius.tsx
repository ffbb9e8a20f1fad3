import { Board, CloseButton, Plaque, Screen } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { everywhere } from '#blocks/everywhere';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { TouchArea } from '#engine/touch/TouchArea';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { Glide } from '#frame/widgets/Glide';
import { TalentLinks } from '#talents/screens/TalentLinks';
import { TalentTower } from '#talents/screens/TalentTower';
import { UIRoleGenius } from '#talents/screens/UIRoleGenius';

const art = 'Texture/RoleGenius/';
/** Height of what lies above and below the tower. */
const HEAD = 112;
const BOARD = 330;

/** The tower rises out of the clouds. */
const Tower = () => (
  <TalentTower link="tower" width={750} edges={{ top: HEAD, bottom: BOARD - 16, centerX: 0 }} with={Mask}>
    <node link="content" anchor={[0.5, 0]} width={750}>
      <node y={-1300} with={[Glide, { up: 1300, seconds: 1, after: 0.5, easing: 'quadOut' }]}>
        <node link="itemGroup" />
        <Sprite picture={`${art}stairs`} y={46} />
        <node link="lineGroup" with={TalentLinks} />
        <node link="skillGroup" />
        <Puppet link="cheer" skeleton="spine/Effect/fanfare" scale={0.5} />
      </node>
    </node>
  </TalentTower>
);

const Talent = () => (
  <Board height={BOARD} edges={{ left: 2, right: 2, bottom: 0 }}>
    <Sprite link="geniusIcon" size={[124, 124]} x={-274} y={56} />
    <Words link="geniusName" look="title" fontSize={36} align="left" x={-196} y={106} room={500} />
    <Words
      link="geniusDes"
      rich
      fontSize={24}
      lineHeight={1.2}
      align="left"
      anchor={[0, 1]}
      x={-196}
      y={78}
      room={530}
      wrap
    />
    <Words link="geniusHint" look="dim" fontSize={21} align="left" x={-334} y={-42} room={660} />
    <PushButton link="study" k="UIRoleGenius_1" size={[280, 92]} y={-100} />
    <PushButton link="reset" look="gold" k="UIRoleGenius_2" size={[280, 92]} y={-100} />
  </Board>
);

export default () => (
  <Screen with={UIRoleGenius}>
    <TouchArea edges={everywhere} />
    <Sprite picture="Texture/BG/map1_1/sky" size={[1200, 1334]} edges={{ top: 0, centerX: 0 }} />
    <node link="land">
      <Sprite picture="Texture/BG/map1_1/far" size={[1500, 1334]} y={120} />
      <Sprite picture="Texture/BG/clouds" size={[1500, 400]} y={-160} />
    </node>
    <Tower />
    <Plain color="#190f36" height={BOARD - 40} edges={{ left: 0, right: 0, bottom: 0 }} />
    <Talent />
    <node size={[750, 0]} edges={{ top: 0, centerX: 0 }} with={AutoSafeArea}>
      <Sprite picture={`${kit}bottom_bar`} size={[1600, HEAD + 200]} anchor={[0.5, 1]} scale={[1, -1]} y={-HEAD} />
      <Plaque title="UIRoleGenius_3" width={380} y={-64} />
      <Sprite picture={`${kit}chip`} size={[130, 52]} x={-284} y={-58} />
      <Sprite picture="Texture/Main/function_10" size={[66, 66]} x={-326} y={-56} />
      <Words link="geniusDot" fontSize={30} x={-264} y={-57} />
      <CloseButton x={326} y={-58} />
    </node>
  </Screen>
);
