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
    FairyBase: import('#items/flights/FairyBase').FairyBase;
    FloatingText: import('#battle/floatingTexts/FloatingText').FloatingText;
    GameLevel: import('#battle/levels/GameLevel').GameLevel;
    GrowUpItem: import('#hero/screens/GrowUpItem').GrowUpItem;
    HeroLevel: import('#hero/screens/HeroLevel').HeroLevel;
    HoleItem: import('#gear/screens/HoleItem').HoleItem;
    Label: import('#engine/visuals/Label').Label;
    Mover: import('#battle/Mover').Mover;
    PetItem: import('#pets/screens/PetItem').PetItem;
    Puppet: import('#engine/skeleton/Puppet').Puppet;
    RankingGeniusSkillItem: import('#features/ranking/screens/RankingGeniusSkillItem').RankingGeniusSkillItem;
    Secret: import('#battle/levels/Secret').Secret;
    ScrollView: import('#engine/controls/ScrollView').ScrollView;
    SelectGemItem: import('#gems/screens/SelectGemItem').SelectGemItem;
    TowerLevel: import('#battle/levels/TowerLevel').TowerLevel;
    UIAttachQuick: import('#gear/screens/UIAttachQuick').UIAttachQuick;
    UIAwardPopup: import('#items/screens/UIAwardPopup').UIAwardPopup;
    UIBattle: import('#battle/screens/UIBattle').UIBattle;
    UIBattleFail: import('#battle/screens/UIBattleFail').UIBattleFail;
    UIBattleHint: import('#battle/screens/UIBattleHint').UIBattleHint;
    UIBattleWin: import('#battle/screens/UIBattleWin').UIBattleWin;
    UIBoxProbability: import('#features/shop/screens/UIBoxProbability').UIBoxProbability;
    UIBuyProp: import('#features/shop/screens/UIBuyProp').UIBuyProp;
    UICampsite: import('#modes/camp/UICampsite').UICampsite;
    UIChasm: import('#modes/abyss/screens/UIChasm').UIChasm;
    UICollectionPopup: import('#features/tomb/screens/UICollectionPopup').UICollectionPopup;
    UIDiamond: import('#items/wallet/UIDiamond').UIDiamond;
    UIEquipInfoInformation: import('#gear/screens/UIEquipInfoInformation').UIEquipInfoInformation;
    UIEquipInfoPopup: import('#gear/screens/UIEquipInfoPopup').UIEquipInfoPopup;
    UIEquipmentCompound: import('#gear/screens/UIEquipmentCompound').UIEquipmentCompound;
    UIFairyPanel: import('#items/screens/UIFairyPanel').UIFairyPanel;
    UIFunctionUnlock: import('#hub/unlocks/UIFunctionUnlock').UIFunctionUnlock;
    UIGetNewProp: import('#spells/screens/UIGetNewProp').UIGetNewProp;
    UIGold: import('#items/wallet/UIGold').UIGold;
    UIGuide: import('#guides/UIGuide').UIGuide;
    UIHint: import('#startup/UIHint').UIHint;
    UILawDebris: import('#hero/screens/UILawDebris').UILawDebris;
    UILevelSelection: import('#modes/campaign/screens/UILevelSelection').UILevelSelection;
    UILoad: import('#frame/screens/UILoad').UILoad;
    UIMain: import('#hub/screens/UIMain').UIMain;
    UIMainPanel: import('#hub/mainPanel/UIMainPanel').UIMainPanel;
    UINewSkin: import('#partners/screens/UINewSkin').UINewSkin;
    UIOpenMonsterElixir: import('#features/cores/screens/UIOpenMonsterElixir').UIOpenMonsterElixir;
    UIOpenMultiplierSpeed: import('#features/battleSpeed/screens/UIOpenMultiplierSpeed').UIOpenMultiplierSpeed;
    UIOpenStatue: import('#features/tomb/screens/UIOpenStatue').UIOpenStatue;
    UIPetCultivate: import('#pets/screens/UIPetCultivate').UIPetCultivate;
    UIPetDrawCard: import('#pets/screens/UIPetDrawCard').UIPetDrawCard;
    UIPetSkill: import('#pets/screens/UIPetSkill').UIPetSkill;
    UIPhysicalPower: import('#features/stamina/screens/UIPhysicalPower').UIPhysicalPower;
    UIPropProperty: import('#spells/screens/UIPropProperty').UIPropProperty;
    UIRankingGenius: import('#features/ranking/screens/UIRankingGenius').UIRankingGenius;
    UIRoleEquip: import('#hero/screens/UIRoleEquip').UIRoleEquip;
    UIRoleLevelUp: import('#hero/screens/UIRoleLevelUp').UIRoleLevelUp;
    UISelectGem: import('#gems/screens/UISelectGem').UISelectGem;
    UIShoppingMall: import('#features/shop/screens/UIShoppingMall').UIShoppingMall;
    UIShovel: import('#features/tomb/screens/UIShovel').UIShovel;
    UISignPopup: import('#features/signIn/screens/UISignPopup').UISignPopup;
    UISkinSkill: import('#partners/screens/UISkinSkill').UISkinSkill;
    UISkip: import('#items/screens/UISkip').UISkip;
    UISweepBox: import('#features/onlineChests/screens/UISweepBox').UISweepBox;
    UISweeper: import('#modes/tower/screens/UISweeper').UISweeper;
    UISwitch: import('#frame/screens/UISwitch').UISwitch;
    UITaskPopup: import('#features/tasks/screens/UITaskPopup').UITaskPopup;
    UITownTickets: import('#modes/tower/screens/UITownTickets').UITownTickets;
    UITownTowerMain: import('#modes/tower/screens/UITownTowerMain').UITownTowerMain;
    UITreasureHunting: import('#modes/abyss/screens/UITreasureHunting').UITreasureHunting;
    UIVIPPrivilege: import('#features/vip/screens/UIVIPPrivilege').UIVIPPrivilege;
    UIVIPPrivilegepromote: import('#features/vip/screens/UIVIPPrivilegepromote').UIVIPPrivilegepromote;
    UIWeaponInfoPopup: import('#gear/screens/UIWeaponInfoPopup').UIWeaponInfoPopup;
    VIPPrivilegeItem: import('#features/vip/screens/VIPPrivilegeItem').VIPPrivilegeItem;
  }
}

export {};
