/*
 * Puts both armies in the idle state when the field is created and in the seek state when the
 * battle starts, by sending each unit a message through MessageRouter.
 */
#include "battle_session/scenes/PVPSceneManager.h"

#include "engine/object/Node.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObject.h"

DESCRIBE(PVPSceneManager, HighLimitSceneManger) {}

namespace {

void tell(const SceneManager::ObjectDict& dict, QELStateID state) {
  for (const auto& [uid, unit] : dict) {
    // The unit's own uID fills both id arguments; an empty entry is skipped.
    if (unit) MessageRouter::instance()->SendSetStateMessage(state, unit->uID, unit->uID, 0);
  }
}

}  // namespace

void PVPSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  HighLimitSceneManger::OnCreate(records);
  tell(mDictArmy, STATE_Idle);
  tell(mDictEnemyArmy, STATE_Idle);
}

void PVPSceneManager::StartBattle() {
  tell(mDictArmy, STATE_Seek);
  tell(mDictEnemyArmy, STATE_Seek);
}
