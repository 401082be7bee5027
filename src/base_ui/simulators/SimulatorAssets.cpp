#include "base_ui/simulators/SimulatorAssets.h"

namespace ZVTools {

DESCRIBE(SimulatorAssets, DataAsset) { FIELDS(clsCnfs); }

Ref<SimulatorAssets> SimulatorAssets::Instance() { NOT_BUILT(); }

const Conf::ClsConf* SimulatorAssets::GetClassConf(const std::string& /*clsName*/) const {
  NOT_BUILT();
}

}  // namespace ZVTools
