import { UIBattleBackpack } from '#battle/screens/UIBattleBackpack';
import { BattlePopup } from '#blocks/BattlePopup';
import { PushButton } from '#blocks/Buttons';
import { LootBox } from '#blocks/LootBox';

export default () => (
  <BattlePopup screen={UIBattleBackpack} title="UIBattleBackpack_1" size={[670, 720]} paper>
    <LootBox y={44} size={[600, 448]} />
    <PushButton link="exit" look="violet" k="UIBattleBackpack_4" x={-146} y={-252} size={[260, 96]} />
    <PushButton link="continue" look="red" k="UIBattleBackpack_3" x={146} y={-252} size={[260, 96]} />
  </BattlePopup>
);
