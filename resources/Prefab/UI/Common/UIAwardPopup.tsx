import { Around, Board, Plaque, Screen, Shade, Sheet, TapToClose } from '#blocks/Boards';
import { WonItem } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import { Puppet } from '#engine/skeleton/Puppet';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { Turning } from '#frame/widgets/Turning';
import { UIAwardPopup } from '#items/screens/UIAwardPopup';

const WIDTH = 600;

export default () => (
  <Screen with={UIAwardPopup}>
    <Shade />
    <Around link="bgBtn" leadsOn />
    <Sprite picture={`${kit}rays`} size={[1500, 1500]} tint={0xffd98a} with={Turning} />
    <Puppet link="anim" skeleton="spine/Effect/fanfare" scale={1.2} />
    <Board link="board" size={[662, 416]}>
      <Sheet edges={{ left: 26, right: 26, top: 52, bottom: 30 }} />
      <Plaque title="UIAwardPopup_1" width={360} edges={{ top: -44, centerX: 0 }} />
      <ScrollView link="list" size={[WIDTH, 292]} edges={{ top: 66, centerX: 0 }} with={Mask}>
        <Around link="bgBtn" leadsOn />
        <Layout
          link="content awardGroup"
          direction="wrap"
          scaled={false}
          gap={10}
          padding={[18, 4, 18, 4]}
          anchor={[0.5, 1]}
          width={WIDTH}
        >
          <WonItem />
        </Layout>
      </ScrollView>
      <node edges={{ bottom: 62, centerX: 0 }}>
        <Words
          link="goodsName"
          look="paper"
          fontSize={28}
          room={WIDTH - 40}
          opacity={0}
          with={[Glide, { opacity: 255, seconds: 0.2, after: 0.4 }]}
        />
      </node>
      <TapToClose edges={{ bottom: -58, centerX: 0 }} />
    </Board>
  </Screen>
);
