#include "config/units/ArmoyTalentConfManager.h"

namespace Conf {

DESCRIBE(GeninusFactorUpgradeConf) { FIELDS(value); }

DESCRIBE(GeninusFactorConf) { FIELDS(id, values, rate); }

DESCRIBE(ArmoyTalentConfManager, Conf::AConf) {}

void ArmoyTalentConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void ArmoyTalentConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<GeninusFactorConf> ArmoyTalentConfManager::GetFactor(QELObjectID /*id*/) {
  NOT_BUILT();
}

float ArmoyTalentConfManager::GetRate(QELObjectID /*id*/) { NOT_BUILT(); }

float ArmoyTalentConfManager::GetValue(QELObjectID /*id*/, int /*level*/) { NOT_BUILT(); }

int ArmoyTalentConfManager::GetTalent(QELObjectID /*oid*/, int /*level*/) { NOT_BUILT(); }

int ArmoyTalentConfManager::CulculateDefenceBuildingPoint(SceneManager* /*scene*/) { NOT_BUILT(); }

void ArmoyTalentConfManager::FillDataToRespawnDict(const JsonList& /*rows*/) { NOT_BUILT(); }

}  // namespace Conf
