#include "shop/vip/VipAssets.h"

DESCRIBE_ENUM(VipAssets_PrivilegeType) {
  MEMBERS(None, Dungeons, EmpireOfRaids, Alchemy, ChallengeCount, GetIron, HeroAnthony, ArenaCount,
          PetRaid);
}

DESCRIBE(VipAssets::PrivilegeConfig) { FIELDS(type, number); }

DESCRIBE(VipAssets::VipConfig) { FIELDS(cost, level, privileges); }

DESCRIBE(VipAssets::VipGetIronDescription) { FIELDS(level, descriptions); }

DESCRIBE(VipAssets::ItemConfig) { FIELDS(item_code, level, stack); }

DESCRIBE(VipAssets::PeriodConfig) { FIELDS(level, items); }

DESCRIBE(VipAssets::PeriodPackConfig) { FIELDS(levels); }

DESCRIBE(VipAssets::HeroConfig) { FIELDS(level, privileges); }

DESCRIBE(VipAssets, DataAsset) { FIELDS(vips, irons, periods, heroes); }

Ref<VipAssets> VipAssets::Instance() { NOT_BUILT(); }

std::shared_ptr<VipAssets::VipConfig> VipAssets::GetVip(int /*lv*/) const { NOT_BUILT(); }

std::shared_ptr<VipAssets::VipConfig> VipAssets::GetVipByCost(int /*cost*/) const { NOT_BUILT(); }

std::shared_ptr<VipAssets::PrivilegeConfig> VipAssets::GetPrivilegeByCost(
    int /*cost*/, PrivilegeType /*type*/) const {
  NOT_BUILT();
}

int VipAssets::GetVipLevel(int /*cost*/) const { NOT_BUILT(); }

std::shared_ptr<VipAssets::VipConfig> VipAssets::GetNextVipByCost(int /*cost*/) const {
  NOT_BUILT();
}

std::shared_ptr<VipAssets::VipConfig> VipAssets::GetNextVipByLevel(int /*lv*/) const {
  NOT_BUILT();
}

std::shared_ptr<VipAssets::VipConfig> VipAssets::MaxVip() const { NOT_BUILT(); }

int VipAssets::GetIronNum(int /*lv*/) const { NOT_BUILT(); }

std::shared_ptr<VipAssets::HeroConfig> VipAssets::GetHeroConfig(int /*lv*/) const { NOT_BUILT(); }

std::shared_ptr<VipAssets::PeriodConfig> VipAssets::GetPeriodConfig(int /*lv*/) const {
  NOT_BUILT();
}
