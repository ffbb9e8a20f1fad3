/*
 * Turns guide classes into prefabs, each a full-screen node with one guide script on it and an
 * invisible-until-needed button of the same extent. The helper takes a class and optional settings
 * and gives back a function, so nothing is built until that function is called. The settings are
 * typed from the class itself, which means a misspelt or foreign field fails to compile. A class
 * must also be constructible without arguments, so whatever varies between prefabs has to go
 * through the settings.
 */
import { everywhere } from '#blocks/everywhere';
import { Button } from '#engine/controls/Button';
import { DemonSealedTombGuide } from '#guides/DemonSealedTombGuide';
import type { GuideBace } from '#guides/GuideBace';
import { NextSpellGuide } from '#guides/NextSpellGuide';
import { NextTalentGuide } from '#guides/NextTalentGuide';
import { OnlineBoxGuide } from '#guides/OnlineBoxGuide';
import { OpenBoxGuide } from '#guides/OpenBoxGuide';
import { SignInGuide } from '#guides/SignInGuide';
import { StartGuide } from '#guides/StartGuide';
import { TalentGuide } from '#guides/TalentGuide';
import { TaoistMagicBoxGuide } from '#guides/TaoistMagicBoxGuide';
import { TaskGuide } from '#guides/TaskGuide';
import { TreasureCollectionGuide } from '#guides/TreasureCollectionGuide';
import { TreasureHuntGuide } from '#guides/TreasureHuntGuide';
import { UIPropPopup_1 } from '#guides/UIPropPopup_1';
import { UIRoleEquipDecomposeGuide } from '#guides/UIRoleEquipDecomposeGuide';
import { UIRoleEquipGuide } from '#guides/UIRoleEquipGuide';

/** A script with its settings, and the whole screen to tap on. */
const script =
  <Guide extends GuideBace>(kind: new () => Guide, settings: Partial<Guide> = {}) =>
  () => (
    <node edges={everywhere} with={[kind, settings]}>
      <Button link="nextBtn" edges={everywhere} active={false} />
    </node>
  );

/**
 * Keys are the prefab names and need not match the class: StoreGuide runs OpenBoxGuide.
 * NextSpellGuide serves four keys and tells them apart by group, which is one less than the number
 * in the key, so UIPropPopup_3 gets group 2. The three later TalentGuide keys build identical
 * prefabs, since they pass no settings.
 */
export default {
  StartGuide: script(StartGuide),
  UIRoleEquipGuide: script(UIRoleEquipGuide),
  UIRoleEquipDecomposeGuide: script(UIRoleEquipDecomposeGuide),

  UIPropPopup_1: script(UIPropPopup_1),
  UIPropPopup_2: script(NextSpellGuide, { group: 1 }),
  UIPropPopup_3: script(NextSpellGuide, { group: 2 }),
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
