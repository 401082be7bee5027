#include "battle_session/hud/BattleUIMachine.h"

DESCRIBE_ENUM(BattleUI_ResultSk) {
  MEMBERS(None, Ready, Start, Battle, EndBattle, Synchronization, Result);
}

namespace QuvData {

DESCRIBE(BattleUIState, Gof::FSMState) {}

DESCRIBE(BattleUIBattle, BattleUIState) {}

DESCRIBE(BattleUIEndBattle, BattleUIState) {}

DESCRIBE(BattleUIMachine, Gof::FSMMachine) {}

DESCRIBE(BattleUINone, BattleUIState) {}

DESCRIBE(BattleUIReady, BattleUIState) {}

DESCRIBE(BattleUIResult, BattleUIState) {}

DESCRIBE(BattleUIRuntimeData) {}

DESCRIBE_ENUM(BattleUIRuntimeData::RtDataSk) { MEMBERS(); }

DESCRIBE(BattleUIStart, BattleUIState) {}

DESCRIBE(BattleUISynchronization, BattleUIState) {}

}  // namespace QuvData
