#include "heroes/data/HeroFollowCmd.h"

namespace QuvData {

DESCRIBE(HeroFollowCmd) {}

void HeroFollowCmd::Exe() { NOT_BUILT(); }

}  // namespace QuvData
