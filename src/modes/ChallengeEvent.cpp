#include "modes/ChallengeEvent.h"

namespace Pvp {

DESCRIBE(ChallengeEvent, ZVSnsEvent) {}

DESCRIBE_ENUM(ChallengeEvent::ChallengeErr) { MEMBERS(); }

DESCRIBE(ChallengeEvent::BattleData) {}

DESCRIBE(ChallengeEvent::PvpData) {}

DESCRIBE(PvpBattleLogEvent, ZVSnsEvent) {}

DESCRIBE(PvpEndBattleEvent, ZVSnsEvent) {}

DESCRIBE(PvpInfoEvent, ZVSnsEvent) {}

DESCRIBE(PvpSaveBattleMapEvent, ZVSnsEvent) {}

}  // namespace Pvp
