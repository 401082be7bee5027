// The wonders that alliances build, step by step.
#pragma once

#include "config/core/BaseConf.h"
#include "game/player/Resource.h"

namespace Conf {

struct WonderUpgradeConf {
  int level = 0;
  std::string sprite;
  Resource upgrade_type = RESOURCE_Wonder_Silver;
  int upgrade_cost = 0;  // 0 where it is complete
  DESCRIBED(WonderUpgradeConf)
};

struct WonderConf {
  std::string name;  // a text key
  std::string wonder_id;
  std::string icon;
  std::string pfbName;  // of its template
  int uiYOffset = 0;
  int buildingWidth = 0, buildingHeight = 0;  // in cells
  int colliderWidth = 0, colliderHeight = 0;
  Rows<WonderUpgradeConf> upgrade_cfgs;  // from level 0 on
  DESCRIBED(WonderConf)
};

class WonderConfManager : public BaseConf<WonderConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_wonders";

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<WonderConf> GetConf(const std::string& wonder_id);
  std::shared_ptr<WonderConf> GetConf(int wonder_id) { return GetConf(std::to_string(wonder_id)); }

 private:
  Rows<WonderConf> mWonders;
  DESCRIBED(WonderConfManager)
};

}  // namespace Conf
