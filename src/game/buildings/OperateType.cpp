/*
 * Lists the operations that a building can offer, so that the enum's members are described by name
 * and not just by number.
 */
#include "game/buildings/OperateType.h"

DESCRIBE_ENUM(BuildingOperate_OperateType) {
  // The entries must be spelled as the enumerators are. An operation that is added to the enum has
  // to be entered here as well, or its description will not know it.
  MEMBERS(OPERATE_None, OPERATE_Info, OPERATE_Repair, OPERATE_RepairAll, OPERATE_Cancel,
          OPERATE_Upgrade, OPERATE_FinishNow, OPERATE_Train, OPERATE_Collect, OPERATE_RequestArmy,
          OPERATE_Research, OPERATE_ViewEmpire, OPERATE_Remove, OPERATE_Sell, OPERATE_Call,
          OPERATE_SelectVol, OPERATE_MulUpgrade, OPERATE_MulRotate, OPERATE_CancelDefence,
          OPERATE_SetDefence, OPERATE_ViewSmithy, OPERATE_GetDailyAward, OPERATE_Accelerate,
          OPERATE_MagicTrain, OPERATE_GetDailyIron, OPERATE_Reload, OPERATE_Shifter,
          OPERATE_BuyHero, OPERATE_VipShop, OPERATE_SelectLvVol, OPERATE_BLESSING,
          OPERATE_MoreUpgrades, OPERATE_ClearArmy, OPERATE_SetHero, OPERATE_UnionHelp,
          OPERATE_SetOrder, OPERATE_SetBoss, OPERATE_SetStandby, OPERATE_BuyWallRune,
          OPERATE_UpWallRune, OPERATE_PetDefense, OPERATE_FillProductive, OPERATE_OpenSmithTemple,
          OPERATE_SetDefenseItems, OPERATE_ViewSkin);
}
