#include "config/buildings/WonderConfManager.h"

namespace Conf {

DESCRIBE(WonderUpgradeConf) { FIELDS(level, sprite, upgrade_type, upgrade_cost); }

DESCRIBE(WonderConf) {
  FIELDS(name, wonder_id, icon, pfbName, uiYOffset, buildingWidth, buildingHeight, colliderWidth,
         colliderHeight, upgrade_cfgs);
}

DESCRIBE(WonderConfManager, Conf::AConf) {}

void WonderConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void WonderConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<WonderConf> WonderConfManager::GetConf(const std::string& /*wonder_id*/) {
  NOT_BUILT();
}

}  // namespace Conf
