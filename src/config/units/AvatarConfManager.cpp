#include "config/units/AvatarConfManager.h"

namespace Conf {

DESCRIBE(AvatarConfManager, Conf::AConf) {}

DESCRIBE(TrainingTimeConf) {}

}  // namespace Conf
