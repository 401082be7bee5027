#include "config/buildings/DecorationNaturalConfManager.h"

namespace Conf {

DESCRIBE(DecorationConf, BuildingConf) { FIELDS(buildCost); }

DESCRIBE_ENUM(NaturalSk) { MEMBERS(Natural, Respawn); }

DESCRIBE(NaturalBaseConf) { FIELDS(type); }

DESCRIBE(NaturalConf, NaturalBaseConf) {
  FIELDS(id, name, uiYOffset, buildingWidth, buildingHeight, colliderWidth, colliderHeight,
         clearResource, clearTimeHour, clearTimeMinute, clearTimeSecond, clearCost, lootResource1,
         lootCount1, lootResource2, lootCount2);
}

DESCRIBE(RespawnData) { FIELDS(objectID, probability); }

DESCRIBE(RespawnConf, NaturalBaseConf) { FIELDS(levelMax, respawnData); }

DESCRIBE(DecorationNaturalConfManager, Conf::AConf) {}

void DecorationNaturalConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void DecorationNaturalConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<DecorationConf> DecorationNaturalConfManager::GetDecorationData(
    QELObjectID /*id*/) {
  NOT_BUILT();
}

std::shared_ptr<NaturalConf> DecorationNaturalConfManager::GetNaturalData(QELObjectID /*id*/) {
  NOT_BUILT();
}

const Rows<RespawnConf>& DecorationNaturalConfManager::RespawnProbability() { NOT_BUILT(); }

}  // namespace Conf
