#pragma once

#include "core/FSMMachine.h"

enum class BattleUI_ResultSk : int {
  None = 0,
  Ready = 1,
  Start = 2,
  Battle = 3,
  EndBattle = 4,
  Synchronization = 5,
  Result = 6
};

namespace QuvData {

struct BattleUIState : Gof::FSMState {
  DESCRIBED(BattleUIState)
};

struct BattleUIBattle : BattleUIState {
  DESCRIBED(BattleUIBattle)
};

struct BattleUIEndBattle : BattleUIState {
  DESCRIBED(BattleUIEndBattle)
};

struct BattleUIMachine : Gof::FSMMachine {
  DESCRIBED(BattleUIMachine)
};

struct BattleUINone : BattleUIState {
  DESCRIBED(BattleUINone)
};

struct BattleUIReady : BattleUIState {
  DESCRIBED(BattleUIReady)
};

struct BattleUIResult : BattleUIState {
  DESCRIBED(BattleUIResult)
};

struct BattleUIRuntimeData {
  enum class RtDataSk : int {};
  DESCRIBED(BattleUIRuntimeData)
};

struct BattleUIStart : BattleUIState {
  DESCRIBED(BattleUIStart)
};

struct BattleUISynchronization : BattleUIState {
  DESCRIBED(BattleUISynchronization)
};

}  // namespace QuvData
