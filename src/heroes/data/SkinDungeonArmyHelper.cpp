#include "heroes/data/SkinDungeonArmyHelper.h"

namespace QuvData {

DESCRIBE(SkinDungeonArmyHelper) {}

}  // namespace QuvData
