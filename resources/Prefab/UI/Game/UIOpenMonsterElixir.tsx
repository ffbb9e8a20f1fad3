import { BattlePopup } from '#blocks/BattlePopup';
import { ButtonRow, PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { UIOpenMonsterElixir } from '#features/cores/screens/UIOpenMonsterElixir';
import { Turning } from '#frame/widgets/Turning';

const Gain = ({ link, k, x, y }: { link: string; k: string; x: number; y: number }) => (
  <node x={x} y={y}>
    <Words k={k} look="paper" fontSize={27} align="right" x={14} room={150} />
    <Words link={link} look="paper" color="#1f7d4c" fontSize={30} align="left" x={26} />
  </node>
);

export default () => (
  <BattlePopup screen={UIOpenMonsterElixir} sound="gxhd" title="UIBattle_12" size={[660, 760]} paper closable={false}>
    <Sprite picture={`${kit}rays`} size={[330, 330]} y={176} tint={0xc58cff} with={Turning} />
    <Sprite picture="Texture/PropIcon/icon_prop_dj_93" size={[190, 190]} y={180} />
    <Words k="UIOpenMonsterElixir_1" look="paper" fontSize={29} y={44} room={560} />
    <Gain link="attack" k="UIOpenMonsterElixir_2" x={-150} y={-26} />
    <Gain link="defense" k="UIOpenMonsterElixir_4" x={130} y={-26} />
    <Gain link="hp" k="UIOpenMonsterElixir_6" x={-150} y={-82} />
    <Gain link="exp" k="UIOpenMonsterElixir_7" x={130} y={-82} />
    <Words link="hint" look="story" fontSize={23} y={-150} room={570} />
    <ButtonRow gap={20} height={96} y={-262}>
      <PushButton link="confirm" look="violet" k="UIOpenMonsterElixir_9" size={[264, 96]} fontSize={32} />
      <PushButton link="ad" look="gold" k="UIOpenMonsterElixir_10" size={[276, 96]} fontSize={32} />
    </ButtonRow>
  </BattlePopup>
);
