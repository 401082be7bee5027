#include "shop/vip/VipAssets.h"

DESCRIBE_ENUM(VipAssets_PrivilegeType) {
  MEMBERS(None, Dungeons, EmpireOfRaids, Alchemy, ChallengeCount, GetIron, HeroAnthony, ArenaCount,
          PetRaid);
}

DESCRIBE(VipAssets, DataAsset) {}

DESCRIBE(VipAssets::HeroConfig) {}

DESCRIBE(VipAssets::ItemConfig) {}

DESCRIBE(VipAssets::PeriodConfig) {}

DESCRIBE(VipAssets::PeriodPackConfig) {}

DESCRIBE(VipAssets::PrivilegeConfig) {}

DESCRIBE(VipAssets::VipBaseDescription) {}

DESCRIBE(VipAssets::VipConfig) {}

DESCRIBE(VipAssets::VipGetIronDescription) {}
