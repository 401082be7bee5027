// Levels and privileges of VIPs as they come with the program.
#pragma once

#include "engine/store/DataAsset.h"

namespace Inv {
struct Alchemy;
}  // namespace Inv

// The values matter: PrivilegeData carries the type as a plain int, and VipData compares it with
// these numbers. Renumbering a member would make the player's entries miss their type.
enum class VipAssets_PrivilegeType : int {
  None = 0,
  Dungeons = 1,       // sweeps of dungeon stages
  EmpireOfRaids = 2,  // sweeps of the alliance's stages
  Alchemy = 3,        // heroes healed
  ChallengeCount = 4,
  GetIron = 5,  // iron of the day
  HeroAnthony = 603,
  ArenaCount = 604,
  PetRaid = 605
};

// One privilege of a level. What number counts depends on type, so the two have to be read
// together.
struct VipAssets_PrivilegeConfig {
  VipAssets_PrivilegeType type = VipAssets_PrivilegeType::None;
  int number = 0;
  DESCRIBED(VipAssets_PrivilegeConfig)
};

struct VipAssets_VipConfig {
  // The total spending from which this level holds; exactly this amount is enough.
  int cost = 0;
  // Has to be above 0 for GetVipByCost to find the row.
  int level = 0;
  std::vector<std::shared_ptr<VipAssets_PrivilegeConfig>> privileges;
  DESCRIBED(VipAssets_VipConfig)
};

struct VipAssets_VipGetIronDescription {
  int level = 0;
  // GetIronNum reads the number of the first entry and ignores both its type and any further
  // entries.
  std::vector<std::shared_ptr<VipAssets_PrivilegeConfig>> descriptions;
  DESCRIBED(VipAssets_VipGetIronDescription)
};

struct VipAssets_ItemConfig {
  std::string item_code;
  int level = 0;
  int stack = 0;
  DESCRIBED(VipAssets_ItemConfig)
};

// The gifts of a level; unlike the privileges of the other rows, the items are held by value.
struct VipAssets_PeriodConfig {
  int level = 0;
  std::vector<VipAssets_ItemConfig> items;
  DESCRIBED(VipAssets_PeriodConfig)
};

struct VipAssets_PeriodPackConfig {
  std::vector<VipAssets_PeriodConfig> levels;
  DESCRIBED(VipAssets_PeriodPackConfig)
};

struct VipAssets_HeroConfig {
  int level = 0;
  std::vector<std::shared_ptr<VipAssets_PrivilegeConfig>> privileges;
  DESCRIBED(VipAssets_HeroConfig)
};

// The tables are looked up by level, and the first match wins, so a second row of the same level
// in one table stays hidden. Rows are handed out as shared pointers to the asset's own objects: a
// change made through one is seen by everyone who reads that table.
struct VipAssets : DataAsset {
  using PrivilegeType = VipAssets_PrivilegeType;
  using PrivilegeConfig = VipAssets_PrivilegeConfig;
  using VipConfig = VipAssets_VipConfig;
  using VipGetIronDescription = VipAssets_VipGetIronDescription;
  using ItemConfig = VipAssets_ItemConfig;
  using PeriodConfig = VipAssets_PeriodConfig;
  using PeriodPackConfig = VipAssets_PeriodPackConfig;
  using HeroConfig = VipAssets_HeroConfig;

  static constexpr const char* RES_NAME = "VipAssets";

  std::vector<std::shared_ptr<VipConfig>> vips;
  std::vector<std::shared_ptr<VipGetIronDescription>> irons;
  std::vector<std::shared_ptr<PeriodConfig>> periods;
  std::vector<std::shared_ptr<HeroConfig>> heroes;

  static Ref<VipAssets> Instance();
  std::shared_ptr<VipConfig> GetVip(int lv) const;
  std::shared_ptr<VipConfig> GetVipByCost(int cost) const;
  // Uses the row of the reached level only; privileges of lower levels are not added in.
  std::shared_ptr<PrivilegeConfig> GetPrivilegeByCost(int cost, PrivilegeType type) const;
  int GetVipLevel(int cost) const;
  // For a cost that reaches no level, this looks for level 1.
  std::shared_ptr<VipConfig> GetNextVipByCost(int cost) const;
  std::shared_ptr<VipConfig> GetNextVipByLevel(int lv) const;
  std::shared_ptr<VipConfig> MaxVip() const;
  int GetIronNum(int lv) const;
  std::shared_ptr<HeroConfig> GetHeroConfig(int lv) const;
  std::shared_ptr<PeriodConfig> GetPeriodConfig(int lv) const;
  DESCRIBED(VipAssets)
};
