import { GuideType } from '#guides/GuideType';
import type { GuideLineColumns } from '#tables/tutorial_info';

/** Who speaks the lines of each guide: B Junior Brother, S Senior Sister. The texts follow the same order. */
const guides: [guide: keyof typeof GuideType | 'SaveRoleGuide' | 'SaveRoleEndGuide', speakers: string][] = [
  ['StartGuide', 'BSBS'],
  ['UIPropPopup_1', 'SSSS'],
  ['UIRoleEquipGuide', 'BSSS'],
  ['UIRoleEquipDecomposeGuide', 'BSSS'],
  ['OnlineBoxGuide', 'SSS'],
  ['UIPropPopup_2', 'SS'],
  ['TalentGuide', 'SSS'],
  ['StoreGuide', 'SSS'],
  ['SignInGuide', 'SS'],
  ['TaskGuide', 'SS'],
  ['TaoistMagicBoxGuide', 'SSS'],
  ['DemonSealedTombGuide', 'SS'],
  ['TreasureCollectionGuide', 'SSSSS'],
  ['TreasureHuntGuide', 'SSS'],
  ['UIPropPopup_3', 'SS'],
  ['UIPropPopup_4', 'SS'],
  ['UIPropPopup_5', 'SS'],
  ['TalentGuide_2', 'SSS'],
  ['TalentGuide_3', 'SSS'],
  ['TalentGuide_4', 'SSS'],
  // Written for two guides that don't run yet, and therefore without voices.
  ['SaveRoleGuide', 'BSS'],
  ['SaveRoleEndGuide', 'SSB'],
];

const rows: Record<number, GuideLineColumns> = {};
let id = 0;
let brotherLines = 0;
let sisterLines = 0;

for (const [Type, speakers] of guides) {
  for (const speaker of speakers) {
    id++;
    const isBrother = speaker === 'B';
    const voice = isBrother ? `xsd_${++brotherLines}` : `dsj_${++sisterLines}`;
    rows[id] = {
      Type,
      role: isBrother ? 1 : 0,
      Des: `tutorial_${id}`,
      Music: Type in GuideType ? voice : '',
    };
  }
}

export default rows;
