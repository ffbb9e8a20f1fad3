import { Bar } from '#blocks/Bars';
import { Plate, Popup } from '#blocks/Boards';
import { IconButton, PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { SweepBoxItem } from '#features/onlineChests/screens/SweepBoxItem';
import { UISweepBox } from '#features/onlineChests/screens/UISweepBox';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { Turning } from '#frame/widgets/Turning';

const Points = () => (
  <Plate y={376} size={[630, 158]}>
    <Words link="integral" fontSize={27} align="left" x={-290} y={50} room={330} />
    <Bar link="scheduleBar" width={330} height={22} x={-125} y={15} />
    <Words
      link="integralPrice"
      look="dim"
      fontSize={21}
      lineHeight={1.05}
      align="left"
      x={-290}
      y={-32}
      room={350}
      wrap
    />
    <Sprite picture={`${kit}rays`} size={[170, 170]} x={108} opacity={170} with={Turning} />
    <Sprite link="littleBoxIcon" size={[104, 104]} x={108} />
    <PushButton link="getAward" look="jade" size={[144, 92]} x={234}>
      <Words link="getAwardLabel" fontSize={24} lineHeight={1} y={5} room={120} wrap />
    </PushButton>
  </Plate>
);

const Chest = () => (
  <>
    <Sprite picture={`${kit}rays`} size={[560, 560]} y={120} tint={0xffb35a} opacity={150} with={Turning} />
    <Puppet link="bigBoxAnim" skeleton="spine/Effect/onlineChest" y={12} />
    <Puppet link="bigBoxEffect" skeleton="spine/Effect/onlineChestBurst" y={12} />
    <IconButton link="left" picture={`${kit}arrow_left`} x={-264} y={110} size={[96, 96]} />
    <IconButton link="right" picture={`${kit}arrow_right`} x={264} y={110} size={[96, 96]} />
    <Words link="boxDes" rich fontSize={23} lineHeight={1.1} y={-34} room={560} wrap />
  </>
);

const Kind = ({ x }: { x: number }) => (
  <node link="boxGroup" x={x} y={-150} with={SweepBoxItem}>
    <ButtonExt link="boxBtn" size={[144, 150]}>
      <Plate size={[144, 150]} />
      <Sprite link="boxIcon" size={[98, 98]} y={16} />
      <Words link="boxCount" fontSize={26} y={-50} room={124} />
    </ButtonExt>
    <Sprite link="select" picture={`${kit}chosen`} size={[158, 164]} />
    <Sprite link="red" picture={`${kit}red_point`} x={58} y={58} />
  </node>
);

export default () => (
  <Popup title="UISweepBox_1" size={[690, 1000]} around="bg" with={UISweepBox}>
    <Points />
    <Chest />
    {[-231, -77, 77, 231].map(x => (
      <Kind x={x} />
    ))}
    <Words link="countDown" look="gain" fontSize={24} y={-262} room={620} />
    <PushButton link="openAward" caption="openAwardLabel" size={[360, 112]} y={-368}>
      <Sprite link="red" picture={`${kit}red_point`} x={164} y={42} with={Flotage} />
    </PushButton>
    <PushButton
      link="adGetBox"
      look="gold"
      k="UISweepBox_2"
      below={{ link: 'adGetBoxCount' }}
      size={[360, 112]}
      fontSize={28}
      y={-368}
    />
  </Popup>
);
