/*
 * Merges the rows of the wonder table into one record for each wonder_id, with an upgrade entry
 * per row, and finds a wonder by that id.
 */
#include "config/buildings/WonderConfManager.h"

#include "config/buildings/LotSize.h"

namespace Conf {

DESCRIBE(WonderUpgradeConf) { FIELDS(level, sprite, upgrade_type, upgrade_cost); }

DESCRIBE(WonderConf) {
  FIELDS(name, wonder_id, icon, pfbName, uiYOffset, buildingWidth, buildingHeight, colliderWidth,
         colliderHeight, upgrade_cfgs);
}

DESCRIBE(WonderConfManager, Conf::AConf) {}

void WonderConfManager::ParseServerConf(const std::string& bts) {
  CopyCombatDataToConfList<WonderUpgradeConf>(mWonders, DecodeRows(bts), {"wonder_id"},
                                              &WonderConfManager::CheckStringIntKey);
  for (const auto& row : mWonders) keepOnMap(*row);
}

std::shared_ptr<WonderConf> WonderConfManager::GetConf(const std::string& wonder_id) {
  // A lazy manager has no rows until this has parsed the kept bytes, so it must precede the
  // search.
  CheckLazyLoad();
  return Find<&WonderConf::wonder_id>(mWonders, wonder_id);
}

}  // namespace Conf
