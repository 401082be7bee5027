#include "config/units/RatioAttribute.h"

namespace Conf {

DESCRIBE(RatioAttribute) {}

}  // namespace Conf
