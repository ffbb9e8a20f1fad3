import { Button } from '../../../../src/engine/controls/Button';
import type { GuideBace } from '../../../../src/guides/GuideBace';
import { StartGuide } from '../../../../src/guides/StartGuide';
import { UIRoleEquipDecomposeGuide } from '../../../../src/guides/UIRoleEquipDecomposeGuide';
import { UIRoleEquipGuide } from '../../../../src/guides/UIRoleEquipGuide';

const all = { left: 0, right: 0, top: 0, bottom: 0 };

/** A script, and the whole screen to tap on. */
const script = (kind: new () => GuideBace) => () => (
  <node edges={all} with={kind}>
    <Button link="nextBtn" edges={all} active={false} />
  </node>
);

export default {
  StartGuide: script(StartGuide),
  UIRoleEquipGuide: script(UIRoleEquipGuide),
  UIRoleEquipDecomposeGuide: script(UIRoleEquipDecomposeGuide),
};
