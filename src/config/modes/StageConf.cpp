#include "config/modes/StageConf.h"

namespace Conf {

DESCRIBE_ENUM(DungeonSK) { MEMBERS(None, Single, Empire, Skin); }

DESCRIBE(ChallengeConf) {}

DESCRIBE(StageConf) {}

}  // namespace Conf
