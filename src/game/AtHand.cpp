#include "game/AtHand.h"

#include "base_ui/simulators/SimulatorManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

PlayerData& player() { return *PlayerManager::instance()->Player; }

bool inBattleScene() { return bool(sceneAs<HighLimitSceneManger>()); }

bool inVirtualScene() {
  return ZVTools::SimulatorManager::IsCreated() &&
         ZVTools::SimulatorManager::Instance()->IsInVirtualScene();
}

int serverNow() { return SnsGlobal::instance()->GetIntServerTime(); }

void showTip(const std::string& text) { SnsGlobal::instance()->popupTips->PushTip(text); }
