/*
 * Declares five Pvp events, each derived straight from ZVSnsEvent. ChallengeEvent also nests an
 * enum of errors and two data types, so their names need its scope.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace Pvp {

struct ChallengeEvent : ZVSnsEvent {
  enum class ChallengeErr : int {};
  struct BattleData {
    DESCRIBED(BattleData)
  };
  struct PvpData {
    DESCRIBED(PvpData)
  };
  DESCRIBED(ChallengeEvent)
};

struct PvpBattleLogEvent : ZVSnsEvent {
  DESCRIBED(PvpBattleLogEvent)
};

struct PvpEndBattleEvent : ZVSnsEvent {
  DESCRIBED(PvpEndBattleEvent)
};

struct PvpInfoEvent : ZVSnsEvent {
  DESCRIBED(PvpInfoEvent)
};

struct PvpSaveBattleMapEvent : ZVSnsEvent {
  DESCRIBED(PvpSaveBattleMapEvent)
};

}  // namespace Pvp
