import { Popup } from '#blocks/Boards';
import { ScrollColumn } from '#blocks/Lists';
import { UILevelAdvanceNotice } from '#hub/unlocks/UILevelAdvanceNotice';

export default () => (
  <Popup with={UILevelAdvanceNotice} title="UIAdvanceNotice_1" size={[690, 1020]} around="bg">
    <ScrollColumn link="scrollView" rows="itemGroup" size={[640, 900]} y={-20} gap={8} />
  </Popup>
);
