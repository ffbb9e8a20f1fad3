import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Choice, Switch, TextField, Volume } from '#blocks/Fields';
import { Words } from '#blocks/Words';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { UISetting } from '#hub/settings/UISetting';

const LEFT = -270;

const Line = ({ k, y, children }: NodeProps & { k: string }) => (
  <node y={y}>
    <Words look="paper" k={k} fontSize={27} align="left" x={LEFT} room={180} />
    {children}
  </node>
);

export default () => (
  <Popup with={UISetting} title="UISetting_1" size={[640, 880]} paper around="bg">
    <node y={300}>
      <Sprite picture="Texture/Common/quality/ty_pzk_3" size={[132, 132]} x={-212} />
      <Sprite link="icon" picture="Texture/PropIcon/icon_prop_dj_26" size={[96, 96]} x={-212} />
      <Words look="paper" k="UISetting_3" fontSize={24} align="left" x={-136} y={42} room={400} />
      <Words link="userID" look="paper" fontSize={21} align="left" x={-136} y={10} room={406} />
      <Words look="paper" k="UISetting_2" fontSize={24} align="left" x={-136} y={-34} room={220} />
      <Words link="fighting" look="paper" fontSize={32} align="right" x={270} y={-34} room={170} />
    </node>

    <Line k="UISetting_4" y={178}>
      <Switch link="musicToggle" x={-36} />
      <Volume link="musicSlider" x={146} width={220} />
    </Line>
    <Line k="UISetting_5" y={94}>
      <Switch link="soundToggle" x={-36} />
      <Volume link="soundSlider" x={146} width={220} />
    </Line>

    <node y={-102}>
      <TextField link="redeemCode" k="UISetting_7" x={-92} size={[350, 66]} />
      <PushButton link="cdkBtn" look="jade" k="UISetting_8" x={182} size={[180, 80]} />
    </node>

    <PushButton link="delete" look="violet" k="UISetting_11" y={-234} size={[300, 84]} />
    <PushButton link="upload" look="jade" k="UISetting_9" x={-200} y={-234} size={[180, 80]} active={false} />
    <PushButton link="loadBtn" look="jade" k="UISetting_10" x={200} y={-234} size={[180, 80]} active={false} />
    <Words link="versions" look="paper" fontSize={22} y={-352} room={500} />

    <Line k="UISetting_6" y={4}>
      <Choice link="comboBox" x={94} width={320} />
    </Line>
  </Popup>
);
