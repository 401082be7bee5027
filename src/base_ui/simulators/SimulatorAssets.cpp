#include "base_ui/simulators/SimulatorAssets.h"

#include "engine/store/Resources.h"

namespace ZVTools {

DESCRIBE(SimulatorAssets, DataAsset) { FIELDS(clsCnfs); }

Ref<SimulatorAssets> SimulatorAssets::Instance() {
  return Resources::load<SimulatorAssets>(RES_NAME);
}

const Conf::ClsConf* SimulatorAssets::GetClassConf(const std::string& /*clsName*/) const {
  NOT_BUILT();
}

}  // namespace ZVTools
