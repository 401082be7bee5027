#include "modes/StartMimicWarEvent.h"

namespace MimicWar {

DESCRIBE(GetMimicWarLogEvent, ZVSnsEvent) {}

DESCRIBE(MimicBuyChallengeEvent, ZVSnsEvent) {}

DESCRIBE(MimicChangeBufEvent, ZVSnsEvent) {}

DESCRIBE(MimicGetPlayerStatusEvent, ZVSnsEvent) {}

DESCRIBE(MimicLockOpponentEvent, ZVSnsEvent) {}

DESCRIBE(MimicSearchOpponentEvent, ZVSnsEvent) {}

DESCRIBE(StartMimicWarEvent, ZVSnsEvent) {}

}  // namespace MimicWar
