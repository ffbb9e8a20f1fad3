import { UIHint } from '../../../../src/frame/ui/UIHint';
import { Popup } from '../../../blocks/Boards';
import { PushButton } from '../../../blocks/Buttons';
import { Words } from '../../../blocks/Words';

export default () => (
  <Popup with={UIHint} title="UIHint_3" size={[660, 720]} paper closable={false}>
    <Words look="story" k="UIHint_4" fontSize={28} room={540} wrap align="left" x={-270} y={60} lineHeight={1.5} />
    <PushButton link="confirm" look="red" k="UIHint_1" size={[260, 100]} y={-264} />
  </Popup>
);
