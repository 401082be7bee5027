/*
 * Lists the enum members and record fields of the VIP privilege table for the DESCRIBE macros and
 * holds no logic of its own, so a name added in the header has to be added here as well.
 */
#include "shop/vip/VipPrevilegePredefineData.h"

DESCRIBE_ENUM(Enum_Vip_Structure_Type) { MEMBERS(Wall, Trap, VipTrap, VipDeco, VipStructure); }

DESCRIBE_ENUM(Enum_Vip_Special_Type) {
  MEMBERS(VipShield, VipHero, VipEmpireIcon, VipFlag, VipRecourceTime, VipDoubleReturn);
}

DESCRIBE_ENUM(Enum_Vip_Gain_Type) {
  MEMBERS(ReduceReinforceCD, SpeedUpProduct, AddExp, FreeSearch, AddSingleRaidTime,
          AddEmpireWarTime, AddBeAttackedSheildTime, AddLotteryBonus);
}

DESCRIBE_ENUM(Enum_Vip_Display_Type) { MEMBERS(VipIDSignal, VipNicknameColor); }

DESCRIBE_ENUM(Enum_Vip_Pack) {
  MEMBERS(Pack_LegionBannerDebris, Pack_equipment, Pack_horn, Pack_specialTrap);
}

DESCRIBE_ENUM(Enum_Vip_Daily) { MEMBERS(VipDailyAward); }

DESCRIBE(VipPrevilegeStructureData) { FIELDS(type, count); }

DESCRIBE(VipPrevilegeSpecialData) { FIELDS(type, count); }

DESCRIBE(VipPrevilegeGainData) { FIELDS(type, count); }

DESCRIBE(VipPrevilegeDisplayData) { FIELDS(type, count); }

DESCRIBE(VipPrevilegePackage) { FIELDS(packType); }

DESCRIBE(VipPrevilegeDailyData) {
  // The panel prints the three Plus amounts, then one line for each entry of list_package.
  FIELDS(goldIntro, goldPlus, foodIntro, foodPlus, gemIntro, gemPlus, list_package);
}

DESCRIBE(VipLevelPrevilegePredefineData) {
  // VipLevel is what privilegesOf searches by; the four lists are shown in the order in which they
  // stand here, and daily comes last.
  FIELDS(VipLevel, StructureIntro, list_structure, SpecialIntro, list_special, GainIntro, list_gain,
         DisplayIntro, list_display, DailyIntro, daily);
}

DESCRIBE(VipPrevilegePredefineData, DataAsset) { FIELDS(Vip); }
