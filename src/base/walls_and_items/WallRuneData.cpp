#include "base/walls_and_items/WallRuneData.h"

#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/WallRuneConf.h"

namespace QuvData {

DESCRIBE(WallRuneData) { FIELDS(wall_uid, rune_level); }

// A level that no table knows adds nothing to its wall.
std::shared_ptr<Conf::WallRuneConf> WallRuneData::RuneConf() {
  if (!mRuneCfg) mRuneCfg = Conf::BuildingConfManager::Instance()->GetWallRuneConf(rune_level);
  return mRuneCfg ? mRuneCfg : std::make_shared<Conf::WallRuneConf>();
}

}  // namespace QuvData
