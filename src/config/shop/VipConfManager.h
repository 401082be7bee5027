// VIP levels. A player's level follows from what has been paid in all, which every caller passes
// in.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct PeriodConf;
struct PrivilegeConf;
struct VipConf;
struct VipGetIronDescriptionConf;
struct VipHeroConf;
enum class PrivilegeType : int;

class VipConfManager : public BaseConf<VipConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_vips";

  Rows<VipConf> cnf_vips;
  Rows<VipGetIronDescriptionConf> cnf_irons;
  Rows<PeriodConf> cnf_periods;
  Rows<VipHeroConf> cnf_heroes;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<VipConf> GetVipByCost(int cost);  // none below the first level
  int GetVipLevel(int cost);
  std::shared_ptr<PrivilegeConf> GetPrivilegeByCost(int cost, PrivilegeType type);
  std::shared_ptr<VipConf> GetVip(int lv);
  std::shared_ptr<VipConf> GetNextVipByLevel(int lv);  // or else the highest
  std::shared_ptr<VipConf> GetNextVipByCost(int cost);
  std::shared_ptr<VipConf> MaxVip();
  int GetIronNum(int lv);
  std::shared_ptr<VipHeroConf> GetHeroConfig(int lv);
  std::shared_ptr<PeriodConf> GetPeriodConfig(int lv);

 private:
  DESCRIBED(VipConfManager)
};

}  // namespace Conf
