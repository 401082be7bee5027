/*
 * Reads the permission and war tables of alliance wars and answers from the first row of each. The
 * queries go through Data, which calls CheckLazyLoad but can still return null, so they check for
 * that. The rows parse their JSON lists through Parsed members.
 */
#include "config/modes/EWarConfManager.h"

#include "config/core/TableFile.h"

namespace Conf {

DESCRIBE(EWarConfManager, Conf::AConf) {}

void EWarConfManager::ParseServerConf(const std::string& bts) {
  mCfg = ReadLists<EWarUnionConf>(DecodeTables(bts));
}

std::shared_ptr<EWarConfManager::EWarUnionConf> EWarConfManager::Data() {
  CheckLazyLoad();
  return mCfg;
}

std::shared_ptr<EWarConfManager::WarConf> EWarConfManager::DefaultConf() {
  const std::shared_ptr<EWarUnionConf> conf = Data();
  return conf && !conf->cnf_union_war.empty() ? conf->cnf_union_war.front() : nullptr;
}

bool EWarConfManager::HasSignupPermission(int job) {
  const std::shared_ptr<EWarUnionConf> conf = Data();
  // Without a permission row, no job may sign up.
  if (!conf || conf->cnf_union_permission.empty()) return false;
  return std::ranges::count(conf->cnf_union_permission.front()->Permissions(), job) > 0;
}

DESCRIBE(EWarConfManager::PermissionConf) { FIELDS(union_war_signup); }

const std::vector<int>& EWarConfManager::PermissionConf::Permissions() const {
  return mPermissions.get([this] { return elementsOf<int>(union_war_signup); });
}

DESCRIBE(EWarConfManager::WarConf) {
  FIELDS(signup_min_member, signup_min_act_member, grade_target, calendar, soldier_types,
         house_level_names);
}

bool EWarConfManager::WarConf::IsValidType(int aid) const {
  const auto& types = mTypes.get([this] { return elementsOf<int>(soldier_types); });
  // A list without entries admits no troops at all.
  return std::ranges::count(types, aid) > 0;
}

std::string EWarConfManager::WarConf::GetHouseName(int lv) const {
  const auto& names =
      mHouseNames.get([this] { return elementsOf<std::string>(house_level_names); });
  // The level is the index itself, counted from 0: with three names, level 1 gives the second and
  // level 9 the third. The check for an empty list has to come first, since the upper bound would
  // otherwise be -1.
  return names.empty() ? "" : names[num::clamp(lv, 0, static_cast<int>(names.size()) - 1)];
}

DESCRIBE(EWarConfManager::EWarUnionConf) { FIELDS(cnf_union_permission, cnf_union_war); }

}  // namespace Conf
