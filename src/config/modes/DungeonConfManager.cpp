#include "config/modes/DungeonConfManager.h"

namespace Conf {

DESCRIBE(DungeonConfManager, Conf::AConf) {
  FIELDS(cnf_client_dungeons, cnf_client_dungeons_armies, cnf_client_skin_armies);
}

void DungeonConfManager::Init() { NOT_BUILT(); }

void DungeonConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

Rows<StageConf> DungeonConfManager::GetStages(int /*ctg*/) { NOT_BUILT(); }

std::shared_ptr<StageConf> DungeonConfManager::GetConf(const std::string& /*stage_id*/) {
  NOT_BUILT();
}

std::shared_ptr<StageConf> DungeonConfManager::GetConf(int /*hid*/, int /*category*/) {
  NOT_BUILT();
}

std::shared_ptr<ChallengeConf> DungeonConfManager::GetChallengeConf(
    const std::string& /*challenge_id*/) {
  NOT_BUILT();
}

std::shared_ptr<StageConf> DungeonConfManager::GetConfByChallengeId(
    const std::string& /*challenge_id*/) {
  NOT_BUILT();
}

bool DungeonConfManager::IsStageComplete(const std::string& /*sId*/) { NOT_BUILT(); }

Rows<ZVTools::DungeonWaveData> DungeonConfManager::Waves(const std::string& /*map_id*/,
                                                         int /*order*/) {
  NOT_BUILT();
}

std::shared_ptr<SkinArmyConf> DungeonConfManager::GetSkinArmyConf(
    const std::string& /*challenge_id*/) {
  NOT_BUILT();
}

}  // namespace Conf
