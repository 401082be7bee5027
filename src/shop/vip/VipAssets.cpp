/*
 * Answers questions about VIP levels from the tables of one data asset. Costs are first turned
 * into a level by GetVipByCost, and the other lookups by cost build on it; lookups by level go
 * through ofLevel. A missing row gives null, or 0 where a number is returned.
 */
#include "shop/vip/VipAssets.h"

#include "boot/start/GameDataLoader.h"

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

// The asset is requested from the loader by name on each call; no pointer to it is kept here.
Ref<VipAssets> VipAssets::Instance() { return GameDataLoader::Load<VipAssets>(RES_NAME); }

// The first of a level; or none.
template <class Row>
static std::shared_ptr<Row> ofLevel(const std::vector<std::shared_ptr<Row>>& rows, int lv) {
  const auto row = std::ranges::find(rows, lv, [](const auto& one) { return one->level; });
  return row == rows.end() ? nullptr : *row;
}

std::shared_ptr<VipAssets::VipConfig> VipAssets::GetVip(int lv) const { return ofLevel(vips, lv); }

// Picks the highest level whose cost is covered, so the rows need no order. With level 1 at 0,
// level 2 at 100 and level 3 at 500, a cost of 120 gives level 2. Rows of level 0 or below are
// never chosen.
std::shared_ptr<VipAssets::VipConfig> VipAssets::GetVipByCost(int cost) const {
  std::shared_ptr<VipConfig> reached;
  for (const auto& vip : vips) {
    if (vip->cost <= cost && vip->level > (reached ? reached->level : 0)) reached = vip;
  }
  return reached;
}

// Null means either that no level is reached or that the level lacks this privilege.
std::shared_ptr<VipAssets::PrivilegeConfig> VipAssets::GetPrivilegeByCost(
    int cost, PrivilegeType type) const {
  const auto vip = GetVipByCost(cost);
  if (!vip) return nullptr;
  const auto found =
      std::ranges::find(vip->privileges, type, [](const auto& one) { return one->type; });
  return found == vip->privileges.end() ? nullptr : *found;
}

int VipAssets::GetVipLevel(int cost) const {
  const auto vip = GetVipByCost(cost);
  return vip ? vip->level : 0;
}

std::shared_ptr<VipAssets::VipConfig> VipAssets::GetNextVipByCost(int cost) const {
  return GetNextVipByLevel(GetVipLevel(cost));
}

std::shared_ptr<VipAssets::VipConfig> VipAssets::GetNextVipByLevel(int lv) const {
  const auto next = GetVip(lv + 1);
  // At the top level there is no next row, so the highest one comes back again; callers can't take
  // a result as proof that a higher level exists. It is null only if MaxVip finds no rows.
  return next ? next : MaxVip();
}

std::shared_ptr<VipAssets::VipConfig> VipAssets::MaxVip() const {
  std::shared_ptr<VipConfig> highest;
  for (const auto& vip : vips) {
    // The highest is judged by cost, not by level; of equal costs the later row wins.
    if (!highest || vip->cost >= highest->cost) highest = vip;
  }
  return highest;
}

int VipAssets::GetIronNum(int lv) const {
  const auto row = ofLevel(irons, lv);
  // Only the first description counts; a level without a row or with an empty list has 0 iron.
  return row && !row->descriptions.empty() ? row->descriptions[0]->number : 0;
}

std::shared_ptr<VipAssets::HeroConfig> VipAssets::GetHeroConfig(int lv) const {
  return ofLevel(heroes, lv);
}

std::shared_ptr<VipAssets::PeriodConfig> VipAssets::GetPeriodConfig(int lv) const {
  return ofLevel(periods, lv);
}
