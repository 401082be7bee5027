#include "config/buildings/TownLimitedConfManager.h"

namespace Conf {

DESCRIBE(BuildingLimitedConf) {
  FIELDS(level, allowCount, allowLevel, upgrade_required_player_level);
}

DESCRIBE(BuildingCountConf) { FIELDS(objectID, id, allowCounts); }

int BuildingCountConf::Count() const { NOT_BUILT(); }

bool BuildingCountConf::IsMax() const { NOT_BUILT(); }

int BuildingCountConf::Requirement() const { NOT_BUILT(); }

int BuildingCountConf::RequiredPlayerLevel(int /*townLevel*/) const { NOT_BUILT(); }

DESCRIBE(TownLimitedConfManager, Conf::AConf) { FIELDS(townLimitedCfgs); }

void TownLimitedConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void TownLimitedConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<BuildingCountConf> TownLimitedConfManager::GetData(QELObjectID /*id*/) {
  NOT_BUILT();
}

int TownLimitedConfManager::GetMaxLevel(QELObjectID /*id*/) { NOT_BUILT(); }

int TownLimitedConfManager::GetBuildingMaxUpgradeLevel(QELObjectID /*id*/) { NOT_BUILT(); }

int TownLimitedConfManager::GetBuildingTownLevel(QELObjectID /*id*/, int /*level*/) { NOT_BUILT(); }

int TownLimitedConfManager::GetRequiredPlayerLevel(QELObjectID /*id*/, int /*townLevel*/) {
  NOT_BUILT();
}

}  // namespace Conf
