import { Button } from '../../../../src/engine/controls/Button';
import type { GuideBace } from '../../../../src/guides/GuideBace';
import { NextSpellGuide } from '../../../../src/guides/NextSpellGuide';
import { OpenBoxGuide } from '../../../../src/guides/OpenBoxGuide';
import { StartGuide } from '../../../../src/guides/StartGuide';
import { TaoistMagicBoxGuide } from '../../../../src/guides/TaoistMagicBoxGuide';
import { UIPropPopup_1 } from '../../../../src/guides/UIPropPopup_1';
import { UIRoleEquipDecomposeGuide } from '../../../../src/guides/UIRoleEquipDecomposeGuide';
import { UIRoleEquipGuide } from '../../../../src/guides/UIRoleEquipGuide';

const all = { left: 0, right: 0, top: 0, bottom: 0 };

/** A script with its settings, and the whole screen to tap on. */
const script =
  <Guide extends GuideBace>(kind: new () => Guide, settings: Partial<Guide> = {}) =>
  () => (
    <node edges={all} with={[kind, settings]}>
      <Button link="nextBtn" edges={all} active={false} />
    </node>
  );

export default {
  StartGuide: script(StartGuide),
  UIRoleEquipGuide: script(UIRoleEquipGuide),
  UIRoleEquipDecomposeGuide: script(UIRoleEquipDecomposeGuide),

  UIPropPopup_1: script(UIPropPopup_1),
  UIPropPopup_2: script(NextSpellGuide, { group: 1, aboveSpells: 50, aboveHome: 50 }),
  UIPropPopup_3: script(NextSpellGuide, { group: 2, aboveHome: 50 }),
  UIPropPopup_4: script(NextSpellGuide, { group: 3 }),
  UIPropPopup_5: script(NextSpellGuide, { group: 4 }),

  StoreGuide: script(OpenBoxGuide),
  TaoistMagicBoxGuide: script(TaoistMagicBoxGuide),
};
