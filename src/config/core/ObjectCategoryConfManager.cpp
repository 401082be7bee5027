#include "config/core/ObjectCategoryConfManager.h"

namespace Conf {

DESCRIBE_ENUM(GenderSk) { MEMBERS(); }

DESCRIBE_ENUM(IdTypeSk) { MEMBERS(); }

DESCRIBE(ObjectCategoryConf) {}

DESCRIBE(ObjectCategoryConfManager, Conf::AConf) {}

}  // namespace Conf
