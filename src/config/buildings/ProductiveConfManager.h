// Speeding up what a building makes: how long it lasts and what it costs, for each kind of speed.
#pragma once

#include "config/buildings/ProType.h"
#include "config/core/BaseConf.h"
#include "game/player/Resource.h"

namespace Conf {

// Marks the manager's field of a kind.
struct ProductiveIdAttribute {
  ProType AccId = ProType::None;
};

struct CostConf {
  int buildingLv = 0;  // 0 is every level
  int factor = 0;
  Resource res = RESOURCE_Diamond;
  int num = 0;
  DESCRIBED(CostConf)
};

struct AccelerateConf {
  ProType type = ProType::Normal;
  int time = 0;  // in seconds
  Rows<CostConf> costs;
  DESCRIBED(AccelerateConf)
};

class ProductiveConfManager : public BaseConf<ProductiveConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_productive";

  std::shared_ptr<AccelerateConf> mDuplationCnfs, mQuataryCnfs;

  void Init() override;
  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<AccelerateConf> GetAccCfg(ProType type);
  std::shared_ptr<CostConf> GetAccCostConfig(ProType type, int buildingLevel);

 private:
  void InitDict();

  Dictionary<ProType, std::shared_ptr<AccelerateConf>> mDict;
  DESCRIBED(ProductiveConfManager)
};

}  // namespace Conf
