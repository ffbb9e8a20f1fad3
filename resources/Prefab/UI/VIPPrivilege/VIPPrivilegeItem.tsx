import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { VIPPrivilegeItem } from '#features/vip/screens/VIPPrivilegeItem';

export default () => (
  <node size={[610, 56]} with={VIPPrivilegeItem}>
    <Sprite picture={`${kit}plate`} size={[616, 64]} />
    <Words link="privilegeLevel" look="dim" fontSize={21} align="left" x={-288} y={3} room={116} />
    <Sprite link="icon" size={[44, 44]} x={-146} y={3} />
    <Words link="des" rich fontSize={21} lineHeight={1} align="left" x={-116} y={3} room={396} wrap />
    <node link="newIcon" x={292} y={18}>
      <Sprite picture={`${kit}star_on`} size={[38, 38]} />
    </node>
  </node>
);
