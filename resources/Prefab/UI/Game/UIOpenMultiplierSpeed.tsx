import { BattlePopup } from '#blocks/BattlePopup';
import { ButtonRow, PushButton } from '#blocks/Buttons';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { UIOpenMultiplierSpeed } from '#features/battleSpeed/screens/UIOpenMultiplierSpeed';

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
    <Layout gap={10} height={40} y={-56}>
      <Words k="UIOpenMultiplierSpeed_2" look="paper" fontSize={27} />
      <Words link="count" look="paper" fontSize={30} />
    </Layout>
    <ButtonRow gap={20} height={94} y={-160}>
      <PushButton link="close" look="violet" k="UIOpenMultiplierSpeed_3" size={[260, 94]} fontSize={32} />
      <PushButton link="ad" look="gold" k="UIOpenMultiplierSpeed_4" size={[270, 94]} fontSize={32} />
    </ButtonRow>
  </BattlePopup>
);
