import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Tick } from '#blocks/Tick';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { Turning } from '#frame/widgets/Turning';
import { UISweeper } from '#modes/tower/screens/UISweeper';

export default () => (
  <Popup title="UISweeper_1" size={[620, 560]} with={UISweeper}>
    <Words link="performance" rich fontSize={28} y={158} room={540} wrap />
    <Sprite picture={`${kit}rays`} size={[330, 330]} y={24} tint={0xffb35a} opacity={170} with={Turning} />
    <Sprite picture="Texture/LevelSelection/gqxz_icon_18" size={[150, 150]} x={-30} y={24} />
    <Words link="boxLabel" fontSize={46} align="left" x={44} y={4} />
    <Tick link="hint" k="UISweeper_2" y={-108} />
    <PushButton link="cancel" look="violet" k="UIMessage_2" x={-140} y={-200} size={[230, 92]} />
    <PushButton link="confirm" look="jade" k="UIMessage_1" x={140} y={-200} size={[230, 92]} />
  </Popup>
);
