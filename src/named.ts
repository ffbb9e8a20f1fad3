/**
 * Classes that are asked for by name: `openScreen('UIGold', …)`, `node.getComponent('Box')`. Managers call screens this way,
 * since they import none. Only the compiler reads this file, and it complains about every name that is missing here.
 */
declare module '#engine/Node' {
  interface NamedComponents {
    Box: import('#battle/drops/Box').Box;
    Button: import('#engine/controls/Button').Button;
    Dropitem: import('#battle/drops/Dropitem').Dropitem;
    EditBox: import('#engine/controls/EditBox').EditBox;
    EnemyHpItem: import('#battle/enemies/EnemyHpItem').EnemyHpItem;
    FairyBase: import('#hub/flights/FairyBase').FairyBase;
    FloatingText: import('#battle/FloatingText').FloatingText;
    GameLevel: import('#battle/levels/GameLevel').GameLevel;
    GrowUpItem: import('#hero/screens/GrowUpItem').GrowUpItem;
    HeroLevel: import('#hero/screens/HeroLevel').HeroLevel;
    HoleItem: import('#hero/screens/HoleItem').HoleItem;
    Label: import('#engine/visuals/Label').Label;
    Mover: import('#battle/Mover').Mover;
    PetItem: import('#pets/screens/PetItem').PetItem;
    PrivilegeItem: import('#features/screens/PrivilegeItem').PrivilegeItem;
    Puppet: import('#engine/skeleton/Puppet').Puppet;
    RankingGeniusSkillItem: import('#features/screens/RankingGeniusSkillItem').RankingGeniusSkillItem;
    Secret: import('#battle/levels/Secret').Secret;
    ScrollView: import('#engine/controls/ScrollView').ScrollView;
    SelectGemItem: import('#hero/screens/SelectGemItem').SelectGemItem;
    TowerLevel: import('#battle/levels/TowerLevel').TowerLevel;
    UIAttachQuick: import('#hero/screens/UIAttachQuick').UIAttachQuick;
    UIAwardPopup: import('#hub/screens/UIAwardPopup').UIAwardPopup;
    UIBattle: import('#battle/screens/UIBattle').UIBattle;
    UIBattleFail: import('#battle/screens/UIBattleFail').UIBattleFail;
    UIBattleHint: import('#battle/screens/UIBattleHint').UIBattleHint;
    UIBattleWin: import('#battle/screens/UIBattleWin').UIBattleWin;
    UIBoxProbability: import('#features/screens/UIBoxProbability').UIBoxProbability;
    UIBuyProp: import('#features/screens/UIBuyProp').UIBuyProp;
    UICampsite: import('#modes/screens/UICampsite').UICampsite;
    UIChasm: import('#modes/screens/UIChasm').UIChasm;
    UICollectionPopup: import('#features/screens/UICollectionPopup').UICollectionPopup;
    UIDiamond: import('#hub/screens/UIDiamond').UIDiamond;
    UIEquipInfoInformation: import('#hero/screens/UIEquipInfoInformation').UIEquipInfoInformation;
    UIEquipInfoPopup: import('#hero/screens/UIEquipInfoPopup').UIEquipInfoPopup;
    UIEquipmentCompound: import('#hero/screens/UIEquipmentCompound').UIEquipmentCompound;
    UIFairyPanel: import('#hub/screens/UIFairyPanel').UIFairyPanel;
    UIFunctionUnlock: import('#hub/screens/UIFunctionUnlock').UIFunctionUnlock;
    UIGetNewProp: import('#talents/screens/UIGetNewProp').UIGetNewProp;
    UIGold: import('#hub/screens/UIGold').UIGold;
    UIGuide: import('#guides/UIGuide').UIGuide;
    UIHint: import('#hub/screens/UIHint').UIHint;
    UILawDebris: import('#hero/screens/UILawDebris').UILawDebris;
    UILevelSelection: import('#modes/screens/UILevelSelection').UILevelSelection;
    UILoad: import('#frame/ui/UILoad').UILoad;
    UIMain: import('#hub/screens/UIMain').UIMain;
    UIMainPanel: import('#hub/mainPanel/UIMainPanel').UIMainPanel;
    UINewSkin: import('#talents/screens/UINewSkin').UINewSkin;
    UIOpenMonsterElixir: import('#modes/screens/UIOpenMonsterElixir').UIOpenMonsterElixir;
    UIOpenMultiplierSpeed: import('#modes/screens/UIOpenMultiplierSpeed').UIOpenMultiplierSpeed;
    UIOpenStatue: import('#features/screens/UIOpenStatue').UIOpenStatue;
    UIPetCultivate: import('#pets/screens/UIPetCultivate').UIPetCultivate;
    UIPetDrawCard: import('#pets/screens/UIPetDrawCard').UIPetDrawCard;
    UIPetSkill: import('#pets/screens/UIPetSkill').UIPetSkill;
    UIPhysicalPower: import('#features/screens/UIPhysicalPower').UIPhysicalPower;
    UIPropProperty: import('#talents/screens/UIPropProperty').UIPropProperty;
    UIRankingGenius: import('#features/screens/UIRankingGenius').UIRankingGenius;
    UIRoleEquip: import('#hero/screens/UIRoleEquip').UIRoleEquip;
    UIRoleLevelUp: import('#hero/screens/UIRoleLevelUp').UIRoleLevelUp;
    UISelectGem: import('#hero/screens/UISelectGem').UISelectGem;
    UIShoppingMall: import('#features/screens/UIShoppingMall').UIShoppingMall;
    UIShovel: import('#features/screens/UIShovel').UIShovel;
    UISignPopup: import('#features/screens/UISignPopup').UISignPopup;
    UISkinSkill: import('#talents/screens/UISkinSkill').UISkinSkill;
    UISkip: import('#hub/screens/UISkip').UISkip;
    UISweepBox: import('#modes/screens/UISweepBox').UISweepBox;
    UISweeper: import('#modes/screens/UISweeper').UISweeper;
    UISwitch: import('#frame/ui/UISwitch').UISwitch;
    UITaskPopup: import('#features/screens/UITaskPopup').UITaskPopup;
    UITownTickets: import('#modes/screens/UITownTickets').UITownTickets;
    UITownTowerMain: import('#modes/screens/UITownTowerMain').UITownTowerMain;
    UITreasureHunting: import('#modes/screens/UITreasureHunting').UITreasureHunting;
    UIVIPPrivilege: import('#features/screens/UIVIPPrivilege').UIVIPPrivilege;
    UIVIPPrivilegepromote: import('#features/screens/UIVIPPrivilegepromote').UIVIPPrivilegepromote;
    UIWeaponInfoPopup: import('#hero/screens/UIWeaponInfoPopup').UIWeaponInfoPopup;
  }
}

export {};
