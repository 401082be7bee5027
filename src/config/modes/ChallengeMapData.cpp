#include "config/modes/ChallengeMapData.h"

namespace Conf {

DESCRIBE(ChallengeMapData) {}

}  // namespace Conf
