#include "config/buildings/RobResourceLimitConfManager.h"

namespace Conf {

DESCRIBE_ENUM(RobSk) { MEMBERS(Percent, WorldBattle, Normal); }

DESCRIBE(RobBaseConf) { FIELDS(type); }

DESCRIBE(PercentConf, RobBaseConf) { FIELDS(limitPercent); }

DESCRIBE(WorldBattleLimitConf, RobBaseConf) { FIELDS(townLevel, returnPercent); }

DESCRIBE(RobResourceConf, RobBaseConf) {
  FIELDS(garageRobMaxCount, collectorRobMaxCount, limitPercentsTownMap);
}

DESCRIBE(RobResourceLimitConfManager, Conf::AConf) {}

void RobResourceLimitConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void RobResourceLimitConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

float RobResourceLimitConfManager::GetLimitPercent(int /*levelDifference*/) { NOT_BUILT(); }

float RobResourceLimitConfManager::GetReturnPercentByTLevel(int /*townLevel*/) { NOT_BUILT(); }

int RobResourceLimitConfManager::GetGarageMaxCount(int /*townLevel*/) { NOT_BUILT(); }

int RobResourceLimitConfManager::GetCollectorMaxCount(int /*townLevel*/) { NOT_BUILT(); }

int RobResourceLimitConfManager::GetLimitPercentsTownMap(int /*townLevel*/) { NOT_BUILT(); }

}  // namespace Conf
