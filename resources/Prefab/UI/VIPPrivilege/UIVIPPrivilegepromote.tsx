import { Around, Board, Plaque, Screen, Shade, TapToClose } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Puppet } from '#engine/skeleton/Puppet';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { UIVIPPrivilegepromote } from '#features/vip/screens/UIVIPPrivilegepromote';
import { Turning } from '#frame/widgets/Turning';

export default () => (
  <Screen with={UIVIPPrivilegepromote}>
    <Shade />
    <Around leadsOn />
    <Sprite picture={`${kit}rays`} size={[1500, 1500]} y={280} tint={0xffd98a} with={Turning} />
    <Puppet link="openAnim" skeleton="spine/Effect/fanfare" y={280} />
    <Sprite picture="Texture/PropIcon/gbsd_icon_1" size={[190, 190]} y={430} />
    <node y={284}>
      <Words link="oldLevel" look="dim" fontSize={44} x={-170} />
      <Sprite picture={`${kit}arrow_right`} x={-50} />
      <Words link="newLevel" look="headline" fontSize={84} x={116} y={6} />
    </node>
    <Board size={[690, 588]} y={-90} with={TouchArea}>
      <Plaque caption="vipTitle" width={460} y={288} />
      <Layout link="itemGroup" direction="column" gap={4} anchor={[0.5, 1]} y={216} width={620} />
    </Board>
    <TapToClose y={-420} />
  </Screen>
);
