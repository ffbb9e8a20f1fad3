import { Around, Plaque, Plate, Screen, Shade, TapToClose } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { Turning } from '#frame/widgets/Turning';
import { PartnerPlace } from '#talents/screens/PartnerPlace';
import { UINewSkin } from '#talents/screens/UINewSkin';

export default () => (
  <Screen with={UINewSkin}>
    <Shade />
    <Around />
    <Sprite picture={`${kit}rays`} size={[1300, 1300]} y={90} tint={0xffd98a} with={Turning} />
    <Sprite picture={`${kit}glow`} glow size={[760, 760]} y={90} tint={0xffa84a} />
    <Words k="UINewSkin_1" look="headline" fontSize={84} y={490} room={660} />
    <PartnerPlace link="rolePos" y={-120} scale={1.9} />
    <Plaque caption="roleName" width={400} y={-190} />
    <Sprite link="roleQuality" size={[132, 44]} y={-256} />
    <Plate size={[660, 170]} y={-374}>
      <Sprite link="skillIcon" size={[112, 112]} x={-254} y={12} />
      <Words link="skillLevel" fontSize={23} x={-254} y={-48} />
      <Words k="UINewSkin_2" look="gain" fontSize={23} align="left" x={-184} y={50} room={480} />
      <Words
        link="skillDes"
        rich
        fontSize={22}
        lineHeight={1.15}
        align="left"
        anchor={[0, 1]}
        x={-184}
        y={30}
        room={490}
        wrap
      />
    </Plate>
    <TapToClose y={-510} />
  </Screen>
);
