import { Button } from '../../../../src/engine/controls/Button';
import { DemonSealedTombGuide } from '../../../../src/guides/DemonSealedTombGuide';
import type { GuideBace } from '../../../../src/guides/GuideBace';
import { NextSpellGuide } from '../../../../src/guides/NextSpellGuide';
import { NextTalentGuide } from '../../../../src/guides/NextTalentGuide';
import { OnlineBoxGuide } from '../../../../src/guides/OnlineBoxGuide';
import { OpenBoxGuide } from '../../../../src/guides/OpenBoxGuide';
import { SignInGuide } from '../../../../src/guides/SignInGuide';
import { StartGuide } from '../../../../src/guides/StartGuide';
import { TalentGuide } from '../../../../src/guides/TalentGuide';
import { TaoistMagicBoxGuide } from '../../../../src/guides/TaoistMagicBoxGuide';
import { TaskGuide } from '../../../../src/guides/TaskGuide';
import { TreasureCollectionGuide } from '../../../../src/guides/TreasureCollectionGuide';
import { TreasureHuntGuide } from '../../../../src/guides/TreasureHuntGuide';
import { UIPropPopup_1 } from '../../../../src/guides/UIPropPopup_1';
import { UIRoleEquipDecomposeGuide } from '../../../../src/guides/UIRoleEquipDecomposeGuide';
import { UIRoleEquipGuide } from '../../../../src/guides/UIRoleEquipGuide';
import { everywhere } from '../../../blocks/everywhere';

/** A script with its settings, and the whole screen to tap on. */
const script =
  <Guide extends GuideBace>(kind: new () => Guide, settings: Partial<Guide> = {}) =>
  () => (
    <node edges={everywhere} with={[kind, settings]}>
      <Button link="nextBtn" edges={everywhere} active={false} />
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

  TalentGuide: script(TalentGuide),
  TalentGuide_2: script(NextTalentGuide),
  TalentGuide_3: script(NextTalentGuide),
  TalentGuide_4: script(NextTalentGuide),

  OnlineBoxGuide: script(OnlineBoxGuide),
  SignInGuide: script(SignInGuide),
  TaskGuide: script(TaskGuide),

  TreasureHuntGuide: script(TreasureHuntGuide),
  DemonSealedTombGuide: script(DemonSealedTombGuide),
  TreasureCollectionGuide: script(TreasureCollectionGuide),
};
