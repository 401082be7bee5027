// The privileges of each VIP level, as the VIP panel lists them. The texts named Intro are captions
// for those who write the data.
#pragma once

#include "engine/store/DataAsset.h"

class Wall;

// The values choose the texts: the panel adds 1, so Wall reads VIP_LIST_1 and VipStructure
// VIP_LIST_5. Changing the order would put wrong words to existing data.
enum class Enum_Vip_Structure_Type : int {
  Wall = 0,
  Trap = 1,
  VipTrap = 2,
  VipDeco = 3,
  VipStructure = 4
};
// Counted from 6 in the texts, which makes VipDoubleReturn number 11.
enum class Enum_Vip_Special_Type : int {
  VipShield = 0,
  VipHero = 1,
  VipEmpireIcon = 2,
  VipFlag = 3,
  VipRecourceTime = 4,
  VipDoubleReturn = 5
};
// Counted from 12, so AddLotteryBonus is 19.
enum class Enum_Vip_Gain_Type : int {
  ReduceReinforceCD = 0,
  SpeedUpProduct = 1,
  AddExp = 2,
  FreeSearch = 3,
  AddSingleRaidTime = 4,
  AddEmpireWarTime = 5,
  AddBeAttackedSheildTime = 6,
  AddLotteryBonus = 7
};
// Counted from 20; these two are the last before the daily text.
enum class Enum_Vip_Display_Type : int { VipIDSignal = 0, VipNicknameColor = 1 };
// Has texts of its own, VIP_LIST_PAK_1 to VIP_LIST_PAK_4, one above the value.
enum class Enum_Vip_Pack : int {
  Pack_LegionBannerDebris = 0,
  Pack_equipment = 1,
  Pack_horn = 2,
  Pack_specialTrap = 3
};
enum class Enum_Vip_Daily : int { VipDailyAward = 0 };

struct VipPrevilegeStructureData {
  Enum_Vip_Structure_Type type = Enum_Vip_Structure_Type::Wall;
  // Printed for Wall and Trap; the panel leaves it out for the other kinds.
  int count = 0;
  DESCRIBED(VipPrevilegeStructureData)
};

struct VipPrevilegeSpecialData {
  Enum_Vip_Special_Type type = Enum_Vip_Special_Type::VipShield;
  // Of the special kinds VipRecourceTime alone has its count printed.
  int count = 0;
  DESCRIBED(VipPrevilegeSpecialData)
};

struct VipPrevilegeGainData {
  Enum_Vip_Gain_Type type = Enum_Vip_Gain_Type::ReduceReinforceCD;
  int count = 0;
  DESCRIBED(VipPrevilegeGainData)
};

struct VipPrevilegeDisplayData {
  Enum_Vip_Display_Type type = Enum_Vip_Display_Type::VipIDSignal;
  int count = 0;
  DESCRIBED(VipPrevilegeDisplayData)
};

struct VipPrevilegePackage {
  Enum_Vip_Pack packType = Enum_Vip_Pack::Pack_LegionBannerDebris;
  DESCRIBED(VipPrevilegePackage)
};

// An amount of 0 still gets its line in the panel. A package has a kind and no amount.
struct VipPrevilegeDailyData {
  std::string goldIntro = "金币";
  int goldPlus = 0;
  std::string foodIntro = "粮食";
  int foodPlus = 0;
  std::string gemIntro = "钻石";
  int gemPlus = 0;
  std::vector<VipPrevilegePackage> list_package;
  DESCRIBED(VipPrevilegeDailyData)
};

struct VipLevelPrevilegePredefineData {
  int VipLevel = 0;
  std::string StructureIntro = "建筑相关特权";
  std::vector<VipPrevilegeStructureData> list_structure;
  std::string SpecialIntro = "特殊商品";
  std::vector<VipPrevilegeSpecialData> list_special;
  std::string GainIntro = "数值增益";
  std::vector<VipPrevilegeGainData> list_gain;
  std::string DisplayIntro = "特殊显示";
  std::vector<VipPrevilegeDisplayData> list_display;
  std::string DailyIntro = "每日升级奖励";
  VipPrevilegeDailyData daily;
  DESCRIBED(VipLevelPrevilegePredefineData)
};

struct VipPrevilegePredefineData : DataAsset {
  // Looked up by VipLevel and not by place, so the order is free. If two entries have the same
  // level, the first is used.
  std::vector<std::shared_ptr<VipLevelPrevilegePredefineData>> Vip;
  DESCRIBED(VipPrevilegePredefineData)
};
