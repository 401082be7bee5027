// The bases of other players, and the wonder's.
#include "api/player/GetRoleVatEvent.h"
#include "game/layouts/QELDataManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"

void SnsGameManager::GoToFriendMode() {
  QELCamera::instance()->SetGameMode(MODE_Friend);
  if (!PlayerManager::instance()->Opponent->GUID.empty()) VisitFriend();
}

void SnsGameManager::VisitFriend() { GetOpppnentRoleData(); }

void SnsGameManager::GetOpppnentRoleData() { askForListeners(requestWith<GetRoleVatEvent>(false)); }

void SnsGameManager::GoToWonderMode(const std::string& muid) {
  fromMode = std::exchange(toMode, Mode_Wonder);
  QELCamera::instance()->SetGameMode(Mode_Wonder);
  if (!muid.empty()) VisitWonder();
}

void SnsGameManager::VisitWonder() { ReadyForWonder({}, Mode_Wonder); }

void SnsGameManager::ReadyForWonder(const JsonMap& buildData, GameMode gmode) {
  const auto& opponent = PlayerManager::instance()->Opponent;
  opponent->BuildData =
      std::make_shared<JsonMap>(SnsGlobal::instance()->ToLocalBuildFormat(buildData));
  QELDataManager::instance()->LoadFromString(opponent->BuildData);
  ShowBase(gmode);
}
