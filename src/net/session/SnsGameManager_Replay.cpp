// The replay of a battle that the server keeps.
#include "api/items/SendGetEquipsEvent.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "game/layouts/QELDataManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"

// Fetches a stored battle from the server and plays it. The answer's getData() comes first, and
// StartReplay then takes the blessings and the base from PlayerManager, so it must not run before
// that. If the log cannot be read, the player is told and brought home. An empty id sends nothing.
void SnsGameManager::GetBattleLog(const std::string& battleID) {
  if (battleID.empty()) return;
  const auto told = [this](const std::shared_ptr<GetBattleLogEvent>& log) {
    isLock = false;
    battleType = BattleType::NormalBattle;  // and not that of the last battle
    if (log->getData()) return StartReplay();
    tellRefusal(*log);
    QuvGameManager::instance()->ReplayToBuild();
  };
  AskToBegin(requestWith<GetBattleLogEvent>(battleID), answerOf<GetBattleLogEvent>(this, told));
}

static void showBlessings(const std::shared_ptr<SendGetEquipsEvent_EquipsData>& items,
                          bool isPlayer) {
  // Static, so the reference handed to UpdateItems stays valid after this function returns.
  static const SendGetEquipsEvent_EquipsData none;  // and not those of the replay before
  BlessingItemManager::Instance()->UpdateItems(items ? *items : none, isPlayer);
}

void SnsGameManager::StartReplay() {
  const PlayerManager* manager = PlayerManager::instance();
  ReplayManager::instance()->StartReplay();
  // The attacker's blessings are loaded as the player's, the defender's as the other side's.
  showBlessings(manager->battleData->BlessingAttData, true);
  showBlessings(manager->battleData->BlessingDefData, false);
  QELDataManager::instance()->LoadFromString(manager->Opponent->BuildData);
  if (ReplaySceneManager* replay = QELCamera::ActiveScene<ReplaySceneManager>())
    replay->HideHeros();
  // Comes after the blessings and the base are loaded, so the replay mode begins with its data in
  // place.
  changeModeCompleteDelegate(MODE_Replay);
  isLock = false;
}
