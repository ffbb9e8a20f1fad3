import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { TextField } from '#blocks/Fields';
import { Tick } from '#blocks/Tick';
import { Words } from '#blocks/Words';
import { UIComplainPopup } from '#platform/miniGameHosts/screens/UIComplainPopup';

const COMPLAINTS = ['UIComplainPopup_3', 'UIComplainPopup_4', 'UIComplainPopup_5', 'UIComplainPopup_6'];

export default () => (
  <Popup with={UIComplainPopup} title="UIComplainPopup_1" size={[640, 760]}>
    <Words k="UIComplainPopup_2" fontSize={29} align="left" x={-250} y={252} room={500} />
    <node link="toggleFather">
      {COMPLAINTS.map((complaint, i) => (
        <Tick k={complaint} width={500} y={184 - i * 76} />
      ))}
    </node>
    <Words k="UIComplainPopup_7" fontSize={29} align="left" x={-250} y={-128} room={500} />
    <TextField link="feedback" k="UIComplainPopup_8" size={[500, 70]} y={-190} />
    <PushButton link="submit" look="red" k="UIComplainPopup_9" y={-288} />
  </Popup>
);
