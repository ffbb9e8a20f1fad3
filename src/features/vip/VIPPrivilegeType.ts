/** What a VIP level can give. */
export enum VIPPrivilegeType {
  Node = 0,
  GainExp = 1,
  DailyDiamond = 2,
  DailyLuoyangShovel = 3,
  DailyAbyssTicket = 4,
  EquipSlotSuccessRate = 5,
  EquipEnchantResetCost = 6,
  DailyShopDiscount = 7,
  EquipDecomposeMaterial = 8,
}

/** A privilege that the player's VIP level gives him, and how much of it. */
export class VIPPrivilegeEffect {
  vipPrivilegeId = 0;
  vipPrivilegeType = VIPPrivilegeType.Node;
  value = 0;
}
