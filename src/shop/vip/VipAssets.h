#pragma once

#include "engine/store/DataAsset.h"

enum class VipAssets_PrivilegeType : int;

enum class VipAssets_PrivilegeType : int {
  None = 0,
  Dungeons = 1,
  EmpireOfRaids = 2,
  Alchemy = 3,
  ChallengeCount = 4,
  GetIron = 5,
  HeroAnthony = 603,
  ArenaCount = 604,
  PetRaid = 605
};

struct VipAssets : DataAsset {
  using PrivilegeType = VipAssets_PrivilegeType;
  struct HeroConfig {
    DESCRIBED(HeroConfig)
  };
  struct ItemConfig {
    DESCRIBED(ItemConfig)
  };
  struct PeriodConfig {
    DESCRIBED(PeriodConfig)
  };
  struct PeriodPackConfig {
    DESCRIBED(PeriodPackConfig)
  };
  struct PrivilegeConfig {
    DESCRIBED(PrivilegeConfig)
  };
  struct VipBaseDescription {
    DESCRIBED(VipBaseDescription)
  };
  struct VipConfig {
    DESCRIBED(VipConfig)
  };
  struct VipGetIronDescription {
    DESCRIBED(VipGetIronDescription)
  };
  DESCRIBED(VipAssets)
};
