#include "modes/MimicSummaryData.h"

namespace MimicWar {

DESCRIBE(MimicAvatar) {}

DESCRIBE(MimicBattleStatus) {}

DESCRIBE(MimicBuffer) {}

DESCRIBE(MimicPlayerData) {}

DESCRIBE(MimicPlayerStatus) {}

DESCRIBE(MimicReadyData) {}

DESCRIBE(MimicSummaryData) {}

DESCRIBE(MimicWarBuffers) {}

}  // namespace MimicWar
