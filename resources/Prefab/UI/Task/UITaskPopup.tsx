import { Bar } from '#blocks/Bars';
import { Board, CloseButton, Plaque, Plate, Screen, Vista } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Landscape } from '#blocks/Landscape';
import { ScrollColumn } from '#blocks/Lists';
import { Badge } from '#blocks/Marks';
import { Tab, Tabs } from '#blocks/Tabs';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { TaskAwardItem } from '#features/tasks/screens/TaskAwardItem';
import { UITaskPopup } from '#features/tasks/screens/UITaskPopup';
import { RedPointType } from '#frame/types/RedPointType';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';

const WIDTH = 696;
const BAR = 490;

/** A weapon for a video. */
const Chest = () => (
  <Sprite picture="Texture/ShoppingMall/wqbx_bg_1" size={[WIDTH, 204]} edges={{ top: 52, centerX: 0 }}>
    <Puppet link="boxIcon" skeleton="spine/Effect/taskBox" x={-214} y={-78} />
    <Plate size={[444, 100]} x={106} y={46} />
    <Words link="boxDes" rich fontSize={23} lineHeight={1.05} x={106} y={50} room={414} wrap />
    <PushButton link="activate" look="gold" k="UITaskPopup_n_7" x={66} y={-38} size={[270, 92]} />
    <Words link="residueCount" fontSize={30} x={252} y={-34} />
    <Words link="unGet" k="UITaskPopup_3" look="dim" fontSize={30} x={106} y={-36} room={400} />
  </Sprite>
);

/** Activity fills a bar with rewards along it. */
const Activity = () => (
  <Plate size={[WIDTH, 178]} edges={{ top: 328, centerX: 0 }}>
    <Sprite picture={`${kit}drop_full`} size={[80, 96]} x={-278} y={20} />
    <Words link="liveness" fontSize={34} x={-278} y={12} room={84} />
    <Words link="livenessName" look="dim" fontSize={19} x={-278} y={-50} room={112} />
    <Bar link="scheduleBar" look="teal" x={42} y={-44} width={BAR} height={16} />
    {[1, 2, 3, 4, 5].map(i => (
      <ItemSlot link="awardGroup" side={84} x={42 - BAR / 2 + (i * BAR) / 5 - 4} y={18} with={TaskAwardItem}>
        <Sprite link="select" picture={`${kit}chosen`} size={[104, 104]} />
        <Sprite link="tick" picture="Texture/Sign/taken" size={[60, 60]} angle={-12} />
        <Sprite link="red" picture={`${kit}red_point`} x={40} y={38} />
        <Words link="scheduleNumber" fontSize={21} y={-62} />
      </ItemSlot>
    ))}
  </Plate>
);

export default () => (
  <Screen with={UITaskPopup}>
    <Vista>
      <Landscape scenery="map1_1" />
    </Vista>
    <Board width={738} edges={{ top: 70, bottom: 22, centerX: 0 }} with={AutoSafeArea}>
      <Chest />
      <Tabs edges={{ top: 264, left: 22 }}>
        <Tab link="toggleFather" k="UITaskPopup_4" size={[170, 62]}>
          <Badge type={RedPointType.DailyTask} x={72} y={18} />
        </Tab>
        <Tab link="toggleFather" k="UITaskPopup_5" size={[170, 62]}>
          <Badge type={RedPointType.WeeklyTask} x={72} y={18} />
        </Tab>
      </Tabs>
      <Words link="resetTime" look="gain" fontSize={23} align="right" edges={{ top: 284, right: 34 }} room={320} />
      <Activity />
      <Words link="taskName" look="headline" fontSize={34} edges={{ top: 512, centerX: 0 }} room={500} />
      <ScrollColumn
        link="scrollView"
        rows="itemGroup"
        size={[WIDTH + 12, 600]}
        gap={8}
        edges={{ top: 562, bottom: 28, centerX: 0 }}
      />
      <Plaque title="UIMainPanel_8" width={360} edges={{ top: -42, centerX: 0 }} />
      <CloseButton edges={{ top: -22, right: -14 }} />
    </Board>
  </Screen>
);
