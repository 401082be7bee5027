#include "heroes/data/SkinDungeonArmyHelper.h"

namespace QuvData {

DESCRIBE(SkinDungeonArmyHelper) {}

void SkinDungeonArmyHelper::LoadSkinMilitary() { NOT_BUILT(); }

void SkinDungeonArmyHelper::ClearSkinMilitary() { NOT_BUILT(); }

std::shared_ptr<ArmyData> SkinDungeonArmyHelper::FindSkinArmy(int /*unitId*/) const { NOT_BUILT(); }

}  // namespace QuvData
