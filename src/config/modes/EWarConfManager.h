// Wars between alliances: who may sign up, which troops may go, how the members' houses look.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct EWarConfManager_EWarUnionConf;

class EWarConfManager : public BaseConf<EWarConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_union_permission-cnf_union_war";

  using EWarUnionConf = EWarConfManager_EWarUnionConf;

  struct PermissionConf {
    std::string union_war_signup;  // jobs, as JSON

    const std::vector<int>& Permissions() const;

   private:
    Parsed<std::vector<int>> mPermissions;
    DESCRIBED(PermissionConf)
  };
  struct WarConf {
    int signup_min_member = 0, signup_min_act_member = 0;
    std::string grade_target;
    std::string calendar;
    std::string soldier_types;      // object ids, as JSON
    std::string house_level_names;  // pictures by town level, as JSON

    bool IsValidType(int aid) const;
    std::string GetHouseName(int lv) const;

   private:
    Parsed<std::vector<int>> mTypes;
    Parsed<std::vector<std::string>> mHouseNames;
    DESCRIBED(WarConf)
  };

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<EWarUnionConf> Data();
  std::shared_ptr<WarConf> DefaultConf();
  bool HasSignupPermission(int job);

 private:
  std::shared_ptr<EWarUnionConf> mCfg;
  DESCRIBED(EWarConfManager)
};

// Only the first row of each list counts.
struct EWarConfManager_EWarUnionConf {
  Rows<EWarConfManager::PermissionConf> cnf_union_permission;
  Rows<EWarConfManager::WarConf> cnf_union_war;
  DESCRIBED(EWarConfManager_EWarUnionConf)
};

}  // namespace Conf
