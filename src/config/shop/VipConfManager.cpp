/*
 * Splits the VIP table into four lists and answers questions by level or by the sum paid.
 * GetVipByCost finds the level that a sum has reached, and the other lookups by cost build on it.
 * Every lookup calls CheckLazyLoad, itself or through the one it builds on, before it reads a
 * list.
 */
#include "config/shop/VipConfManager.h"

#include "config/core/TableFile.h"
#include "config/shop/VipConf.h"

namespace Conf {

DESCRIBE(VipConfManager, Conf::AConf) { FIELDS(cnf_vips, cnf_irons, cnf_periods, cnf_heroes); }

void VipConfManager::ParseServerConf(const std::string& bts) {
  Dictionary<CategorySk, TableRows> rows = SplitRows<CategorySk>(DecodeRows(bts), "category");
  const auto key = &VipConfManager::CheckStringIntKey;
  // All four lists use the level as key; only the periods have VipItemConf as their inner rows.
  CopyCombatDataToConfList<PrivilegeConf>(cnf_vips, rows[CategorySk::Vip], {"level"}, key);
  CopyCombatDataToConfList<PrivilegeConf>(cnf_irons, rows[CategorySk::Iron], {"level"}, key);
  CopyCombatDataToConfList<VipItemConf>(cnf_periods, rows[CategorySk::Period], {"level"}, key);
  CopyCombatDataToConfList<PrivilegeConf>(cnf_heroes, rows[CategorySk::VipHero], {"level"}, key);
}

std::shared_ptr<VipConf> VipConfManager::GetVipByCost(int cost) {
  CheckLazyLoad();
  std::shared_ptr<VipConf> reached;
  for (const std::shared_ptr<VipConf>& row : cnf_vips) {
    // Takes the highest level that is paid for, in whatever order the rows stand. If levels 1, 2
    // and 3 cost 0, 100 and 500, a sum of 300 gives level 2. A row of level 0 is not taken, so
    // null means that no level is reached.
    if (row->cost <= cost && row->level > (reached ? reached->level : 0)) reached = row;
  }
  return reached;
}

int VipConfManager::GetVipLevel(int cost) {
  const std::shared_ptr<VipConf> row = GetVipByCost(cost);
  return row ? row->level : 0;
}

std::shared_ptr<PrivilegeConf> VipConfManager::GetPrivilegeByCost(int cost, PrivilegeType type) {
  const std::shared_ptr<VipConf> row = GetVipByCost(cost);
  // Searches only the row of the level reached. A privilege of a lower level counts only if the
  // table repeats it in this row.
  return row ? FirstRow(row->privileges, &PrivilegeConf::type, type) : nullptr;
}

std::shared_ptr<VipConf> VipConfManager::GetVip(int lv) {
  CheckLazyLoad();
  return Find<&VipConf::level>(cnf_vips, lv);
}

std::shared_ptr<VipConf> VipConfManager::GetNextVipByLevel(int lv) {
  // Above the top level there is no row, so the highest one stands in: with 10 levels, level 10
  // leads to level 10 again. A gap in the levels leads there too.
  const std::shared_ptr<VipConf> next = GetVip(lv + 1);
  return next ? next : MaxVip();
}

std::shared_ptr<VipConf> VipConfManager::GetNextVipByCost(int cost) {
  // A sum below the first level counts as level 0, so the next one is level 1.
  return GetNextVipByLevel(GetVipLevel(cost));
}

std::shared_ptr<VipConf> VipConfManager::MaxVip() {
  CheckLazyLoad();
  std::shared_ptr<VipConf> highest;
  for (const std::shared_ptr<VipConf>& row : cnf_vips) {
    // Goes by cost and not by level. Of two rows with equal cost the later one wins, and a row
    // that costs 0 can be taken as well; an empty list gives null.
    if (row->cost >= (highest ? highest->cost : 0)) highest = row;
  }
  return highest;
}

int VipConfManager::GetIronNum(int lv) {
  CheckLazyLoad();
  const auto row = Find<&VipGetIronDescriptionConf::level>(cnf_irons, lv);
  // A level without a row brings 0. A row that is found must hold at least one privilege, as the
  // first is read without a test.
  return row ? row->privileges.front()->number : 0;
}

std::shared_ptr<VipHeroConf> VipConfManager::GetHeroConfig(int lv) {
  CheckLazyLoad();
  return Find<&VipHeroConf::level>(cnf_heroes, lv);
}

std::shared_ptr<PeriodConf> VipConfManager::GetPeriodConfig(int lv) {
  CheckLazyLoad();
  return Find<&PeriodConf::level>(cnf_periods, lv);
}

}  // namespace Conf
