#include "game/AccelerateData.h"

namespace Conf {

DESCRIBE(AccelerateData) {}

}  // namespace Conf
