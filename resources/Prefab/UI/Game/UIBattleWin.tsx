import { UIBattleWin } from '#battle/screens/UIBattleWin';
import { Plaque, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { LootBox } from '#blocks/LootBox';
import { Result } from '#blocks/Results';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';

export default () => (
  <Result with={UIBattleWin} headline="UIBattleWin_4" light={0xffd98a} size={[662, 580]}>
    <Sheet y={-14} size={[606, 500]} />
    <Plaque title="UIAwardPopup_1" width={380} y={282} />
    <LootBox y={50} scale={0.8} size={[745, 448]} />
    <node link="harmBg" y={-120}>
      <Words k="PetSkillItem_n_1" look="paper" fontSize={28} align="right" x={-12} />
      <Words link="harm" look="paper" fontSize={34} align="left" x={4} />
    </node>
    <PushButton link="continue" look="jade" k="UIBattleWin_1" x={-146} y={-196} size={[266, 96]} />
    <PushButton link="doubleAward" look="gold" k="UIBattleWin_2" x={146} y={-196} size={[286, 96]}>
      <node link="alreadyGet">
        <Sprite picture={`${kit}button_grey`} size={[286, 96]} />
        <Words k="UIBattleWin_3" fontSize={34} y={4} room={230} />
      </node>
    </PushButton>
  </Result>
);
