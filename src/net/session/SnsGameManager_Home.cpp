// What single panels of the home base ask for.
#include "alliance/window/EmpireAndRankUI.h"
#include "api/alliance/UnionOpEvent.h"
#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/player/GetRoleVatEvent.h"
#include "api/player/GetVipDataEvent.h"
#include "battle_session/requests/GetBattleResultEvent.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"

// Sends the small requests behind single home panels. GetPlayerMapData and GetPlayerRoleData pass
// no handler of their own; the other methods treat the answer right here. For most of those,
// readIt is the whole treatment, a call of getData() on the reply, and a delegate passed by the
// caller goes into the request itself.
static constexpr auto readIt = [](const auto& reply) { reply->getData(); };

void SnsGameManager::GetPlayerMapData() {
  askForListeners(requestWith<GetAllBuildDataEvent>(true));
}

void SnsGameManager::GetPlayerRoleData() { askForListeners(requestWith<GetRoleVatEvent>(true)); }

void SnsGameManager::GetGemData() { askInBackground(this, requestWith<GetGemEvent>(), readIt); }

void SnsGameManager::GetArchDailyAward() {
  askBackend(this, std::make_shared<GetArchDailyAwardEvent>(), readIt);
}

// A refusal reaches this handler too: tellRefusal comes first, and getData() runs afterwards
// whatever the answer was.
void SnsGameManager::GetDailyIronAward(const Delegate<void(int iron)>& delegateFuc) {
  const auto request = std::make_shared<GetDailyIronEvent>(delegateFuc);
  askBackendForAnyAnswer(this, request, [](const auto& answered) {
    tellRefusal(*answered);
    answered->getData();
  });
}

void SnsGameManager::CheckWorldBattleReward(const Delegate<void(bool taken)>& delegateFuc) {
  askInBackground(this, std::make_shared<CheckWorldBattleRewardEvent>(delegateFuc), readIt);
}

void SnsGameManager::GetCurrentUnionStatus() {
  askInBackground(this, requestWith<GetUnionStatusEvent>(), [](const auto& status) {
    const auto& window = QuvGameManager::instance()->empireAndRankUI;
    // The answer may come when the alliance window does not exist, so the pointer is tested on
    // arrival.
    if (window) window->EnableCreateButton(status);
  });
}
