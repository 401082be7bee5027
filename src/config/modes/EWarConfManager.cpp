#include "config/modes/EWarConfManager.h"

namespace Conf {

DESCRIBE(EWarConfManager, Conf::AConf) {}

void EWarConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<EWarConfManager::EWarUnionConf> EWarConfManager::Data() { NOT_BUILT(); }

std::shared_ptr<EWarConfManager::WarConf> EWarConfManager::DefaultConf() { NOT_BUILT(); }

bool EWarConfManager::HasSignupPermission(int /*job*/) { NOT_BUILT(); }

DESCRIBE(EWarConfManager::PermissionConf) { FIELDS(union_war_signup); }

const std::vector<int>& EWarConfManager::PermissionConf::Permissions() const { NOT_BUILT(); }

DESCRIBE(EWarConfManager::WarConf) {
  FIELDS(signup_min_member, signup_min_act_member, grade_target, calendar, soldier_types,
         house_level_names);
}

bool EWarConfManager::WarConf::IsValidType(int /*aid*/) const { NOT_BUILT(); }

std::string EWarConfManager::WarConf::GetHouseName(int /*lv*/) const { NOT_BUILT(); }

DESCRIBE(EWarConfManager::EWarUnionConf) { FIELDS(cnf_union_permission, cnf_union_war); }

}  // namespace Conf
