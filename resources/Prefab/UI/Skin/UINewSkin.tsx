import { Debut } from '#blocks/Announce';
import { Plate } from '#blocks/Boards';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { UINewSkin } from '#partners/screens/UINewSkin';

export default () => (
  <Debut with={UINewSkin} headline="UINewSkin_1">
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
  </Debut>
);
