import { Board, CloseButton, Plaque, Screen, Vista } from '#blocks/Boards';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Landscape } from '#blocks/Landscape';
import { Hint } from '#blocks/Marks';
import { Words } from '#blocks/Words';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { SignItem } from '#features/signIn/screens/SignItem';
import { SignParticularItem } from '#features/signIn/screens/SignParticularItem';
import { UISignPopup } from '#features/signIn/screens/UISignPopup';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Glide } from '#frame/widgets/Glide';

const DAYS = [1, 2, 3, 4, 5, 6, 7];
const HEIGHT = 126;
const BOARD = 1024;

/** The seals fall one day after the other. */
const Reward = ({ link, x, day }: NodeProps & { day: number }) => (
  <ItemSlot link={link} side={90} x={x} y={2} with={SignItem}>
    <node link="shader">
      <Sprite picture={`${kit}shade`} size={[86, 86]} opacity={110} />
    </node>
    <Sprite
      link="tick"
      picture="Texture/Sign/taken"
      size={[60, 60]}
      scale={2.2}
      opacity={0}
      angle={-12}
      with={[Glide, { scale: 1, opacity: 255, seconds: 0.2, after: 0.2 + day * 0.08, easing: 'quadIn' }]}
    />
  </ItemSlot>
);

interface HalfProps extends NodeProps {
  /** The links of its parts begin with this. */
  kind: 'day' | 'ad';
  width: number;
}

const Half = ({ kind, width, x, children }: HalfProps) => (
  <ButtonExt link={`${kind}AwardBgBtn`} isBool={false} size={[width, HEIGHT]} x={x}>
    <Sprite link={`${kind}AwardBg`} size={[width + 8, HEIGHT + 10]} />
    {children}
    <Sprite
      link={`${kind}Shader`}
      picture={`${kit}board_plain`}
      tint={0x1a1230}
      opacity={120}
      size={[width + 8, HEIGHT + 10]}
    />
    <Sprite link="select" picture={`${kit}chosen`} size={[width + 22, HEIGHT + 22]} />
  </ButtonExt>
);

const Day = ({ day }: { day: number }) => (
  <node link="signParticularItems" y={BOARD / 2 + 6 - day * (HEIGHT + 8)} with={SignParticularItem}>
    <Half kind="day" width={302} x={-191}>
      <Words link="day" fontSize={28} lineHeight={1.05} x={-108} y={4} room={76} wrap />
      <Reward link="dayAwardGroup" x={-20} day={day} />
      <Reward link="dayAwardGroup" x={86} day={day} />
      <Sprite link="red" picture={`${kit}red_point`} x={140} y={52} />
    </Half>
    <Half kind="ad" width={376} x={155}>
      <Reward link="adAwardGroup" x={-134} day={day} />
      <Reward link="adAwardGroup" x={-36} day={day} />
      <Reward link="adAwardGroup" x={62} day={day} />
      <node link="adIcon" x={151}>
        <Sprite picture={`${kit}button_gold`} size={[100, 100]} scale={0.68} y={-2} />
        <Sprite picture={`${kit}film`} size={[40, 40]} />
      </node>
      <Words link="adIcon2" k="UIAttachQuick_2" look="gain" fontSize={24} x={145} room={62} />
    </Half>
  </node>
);

export default () => (
  <Screen with={UISignPopup}>
    <Vista>
      <Landscape scenery="map1_1" />
    </Vista>
    <node y={-136}>
      <Puppet skeleton="spine/Role/People/seniorSister" idle="talk" x={-226} y={BOARD / 2 - 24} scale={0.54} />
      <Board size={[742, BOARD]}>
        {DAYS.map(day => (
          <Day day={day} />
        ))}
        <Plaque title="UIMainPanel_9" width={360} x={60} y={BOARD / 2 - 4} />
        <CloseButton x={342} y={BOARD / 2 - 16} />
      </Board>
    </node>
    <Hint />
  </Screen>
);
