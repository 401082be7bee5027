#include "base/walls_and_items/WallRuneData.h"

#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/WallRuneConf.h"

namespace QuvData {

DESCRIBE(WallRuneData) { FIELDS(wall_uid, rune_level); }

std::shared_ptr<Conf::WallRuneConf> WallRuneData::RuneConf() {
  if (!mRuneCfg) mRuneCfg = Conf::BuildingConfManager::Instance()->GetWallRuneConf(rune_level);
  return mRuneCfg;
}

}  // namespace QuvData
