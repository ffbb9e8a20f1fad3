import { Bar } from '#blocks/Bars';
import { Plate, Popup } from '#blocks/Boards';
import { IconButton, PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Sprite } from '#engine/visuals/Sprite';
import { UIVIPPrivilege } from '#features/vip/screens/UIVIPPrivilege';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Turning } from '#frame/widgets/Turning';

const Progress = () => (
  <Plate size={[650, 214]} y={400}>
    <Sprite picture="Texture/PropIcon/gbsd_icon_1" size={[130, 130]} x={-240} y={18} />
    <Words text="VIP" fontSize={28} x={-264} y={-62} />
    <Words link="vipLevel" look="headline" fontSize={44} x={-214} y={-58} />
    <Words link="des" rich fontSize={22} lineHeight={1.1} x={-14} y={64} room={316} wrap />
    <Bar link="scheduleBar" caption="scheduleLabelExt" width={290} height={28} x={-14} y={12} />
    <Words k="UIVIPPrivilege_2" look="dim" fontSize={19} lineHeight={1.1} x={-14} y={-44} room={316} wrap />
    <ButtonExt link="awardBtn" size={[146, 170]} x={240} y={6}>
      <node link="closeAward">
        <Sprite picture={`${kit}rays`} glow size={[190, 190]} y={16} with={[Turning, { speed: 24 }]} />
        <Sprite picture="Texture/PropIcon/icon_box_weapon_3" size={[118, 118]} y={18} />
      </node>
      <node link="open">
        <Sprite picture="Texture/PropIcon/icon_box_weapon_3" size={[108, 108]} y={18} grey opacity={170} />
        <Sprite picture="Texture/Sign/taken" size={[84, 84]} y={20} />
        <Words k="UIVIPPrivilege_3" look="dim" fontSize={20} y={-64} room={160} />
      </node>
      <Words link="awardBtnLabel" k="UIVIPPrivilege_4" look="gain" fontSize={24} y={-62} room={140} />
    </ButtonExt>
  </Plate>
);

export default () => (
  <Popup title="UIMainPanel_7" size={[706, 1120]} with={UIVIPPrivilege}>
    <Progress />
    <node y={252}>
      <IconButton link="left" picture={`${kit}arrow_left`} x={-296} />
      <Words link="title" look="headline" fontSize={36} room={500} />
      <IconButton link="right" picture={`${kit}arrow_right`} x={296} />
    </node>
    <Layout link="itemGroup" direction="column" gap={4} anchor={[0.5, 1]} y={214} width={620} />
    <Plate size={[650, 248]} y={-400}>
      <Words k="UIVIPPrivilege_1" fontSize={25} y={92} room={600} />
      <Layout link="propGroup" gap={16} height={132} x={-140} y={-6} />
      <PushButton link="ad" look="gold" caption="adCount" x={186} y={-10} size={[220, 96]} />
      <node link="received" x={186} y={-10}>
        <Sprite picture="Texture/Sign/taken" />
      </node>
    </Plate>
  </Popup>
);
