#include "game/QelArmyMaterialsUtil.h"

DESCRIBE(QelArmyMaterialsUtil) {}

DESCRIBE(QelArmyMaterialsUtil::AvatarMatRef) {}
