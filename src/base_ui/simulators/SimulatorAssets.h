// Which simulators the login starts. Comes with the program.
#pragma once

#include "config/core/ConfManagerFactory.h"
#include "engine/store/DataAsset.h"

namespace ZVTools {

struct SimulatorAssets : DataAsset {
  static constexpr const char* RES_NAME = "SimulatorAssets";

  std::vector<Conf::ClsConf> clsCnfs;  // by name and isReleased; nothing else counts

  static Ref<SimulatorAssets> Instance();
  const Conf::ClsConf* GetClassConf(const std::string& clsName) const;
  DESCRIBED(SimulatorAssets)
};

}  // namespace ZVTools
