/*
 * Loads the list of simulators by its resource name and finds rows by class name.
 */
#include "base_ui/simulators/SimulatorAssets.h"

#include "engine/store/Resources.h"

namespace ZVTools {

DESCRIBE(SimulatorAssets, DataAsset) { FIELDS(clsCnfs); }

Ref<SimulatorAssets> SimulatorAssets::Instance() {
  return Resources::load<SimulatorAssets>(RES_NAME);
}

const Conf::ClsConf* SimulatorAssets::GetClassConf(const std::string& clsName) const {
  const auto row = std::ranges::find(clsCnfs, clsName, &Conf::ClsConf::clsName);
  // Points into clsCnfs, so changing that list can invalidate it. Null when no row matches.
  return row == clsCnfs.end() ? nullptr : &*row;
}

}  // namespace ZVTools
