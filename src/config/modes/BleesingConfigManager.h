// Blessings, their gods, and how many of them VIPs get.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct BlessingCategoryData;
struct BlessingData;
struct BlessingExpData;
struct GodData;

struct BleesingConfigManager_BlessingVipData {
  int VIP_LV = 0;
  int time = 0;  // how many blessings
  int enable_vip_bless = 0;
  DESCRIBED(BleesingConfigManager_BlessingVipData)
};

class BleesingConfigManager : public BaseConf<BleesingConfigManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_blessing-cnf_blessing_category-cnf_blessing_price-cnf_blessing_vip-cnf_blessing_exp";

  using BlessingVipData = BleesingConfigManager_BlessingVipData;

  struct CnfBlessing {
    Rows<BlessingData> cnf_blessing;
    Rows<BlessingCategoryData> cnf_blessing_category;
    Rows<BlessingExpData> cnf_blessing_exp;
    Rows<GodData> cnf_blessing_price;
    Rows<BlessingVipData> cnf_blessing_vip;
    DESCRIBED(CnfBlessing)
  };

  void ParseServerConf(const std::string& bts) override;
  void Clear() { cnf = nullptr; }

  const std::shared_ptr<CnfBlessing>& GetConfig() const { return cnf; }
  std::shared_ptr<BlessingData> GetHoroscopeData(const std::string& id);
  std::shared_ptr<BlessingExpData> GetExpData(int quality);
  Rows<BlessingCategoryData> GetCategoryDatas(const std::string& category);
  std::shared_ptr<BlessingVipData> GetVipData(int vip);
  std::string GetVipTimes(int vip);  // as it is shown

 private:
  static constexpr int maxVipTimes = 13;  // the highest VIP level with a row of its own

  std::shared_ptr<CnfBlessing> cnf;
  DESCRIBED(BleesingConfigManager)
};

}  // namespace Conf
