import { BattlePopup } from '#blocks/BattlePopup';
import { PushButton } from '#blocks/Buttons';
import { Words } from '#blocks/Words';
import { UIOpenMultiplierSpeed } from '#modes/screens/UIOpenMultiplierSpeed';

export default () => (
  <BattlePopup
    screen={UIOpenMultiplierSpeed}
    title="UIOpenMultiplierSpeed_1"
    size={[640, 520]}
    paper
    closable={false}
    around="bg"
  >
    <Words link="des" look="paper" fontSize={36} y={120} room={540} />
    <Words k="UIOpenMultiplierSpeed_5" rich look="story" fontSize={26} y={34} room={530} wrap />
    <Words k="UIOpenMultiplierSpeed_2" look="paper" fontSize={27} align="right" x={40} y={-56} />
    <Words link="count" look="paper" fontSize={30} align="left" x={50} y={-56} />
    <PushButton link="close" look="violet" k="UIOpenMultiplierSpeed_3" x={-142} y={-160} size={[260, 94]} />
    <PushButton link="ad" look="gold" k="UIOpenMultiplierSpeed_4" x={142} y={-160} size={[270, 94]} />
  </BattlePopup>
);
