#include "heroes/data/HeroFollowCmd.h"

namespace QuvData {

DESCRIBE(HeroFollowCmd) {}

}  // namespace QuvData
