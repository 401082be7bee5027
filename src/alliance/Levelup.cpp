#include "alliance/Levelup.h"

namespace EmpireEvents {

DESCRIBE(Levelup, CommonSnsEvent) {}

DESCRIBE(Levelup::LevelUpData) {}

}  // namespace EmpireEvents
