// The bases of other players, and the wonder's.
#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/player/GetRoleVatEvent.h"
#include "game/layouts/QELDataManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"

// Leads into the base of another player or of the wonder. A visit first asks for the owner's role
// and, if that can be read, for the buildings; LoadBase then converts and loads them, and only
// after that is the mode complete and the lock released. The request for the buildings also serves
// a battle, which branches off to ReadyForBattle. The wonder needs no request and goes to LoadBase
// and ShowBase directly.
void SnsGameManager::GoToFriendMode() {
  PlayerManager& players = *PlayerManager::instance();
  // A copy, because the id is needed again after SetGameMode, which may change the opponent's
  // data.
  const std::string friendId = players.Opponent->GUID;  // whom the player has chosen
  QELCamera::instance()->SetGameMode(MODE_Friend);
  players.Opponent->GUID = friendId;
  if (!friendId.empty()) VisitFriend();
}

void SnsGameManager::VisitFriend() { GetOpppnentRoleData(); }

void SnsGameManager::GetOpppnentRoleData() {
  const auto told = [this](const std::shared_ptr<GetRoleVatEvent>& owner) {
    owner->getData() ? GetOpponentMapData() : TellNoOpponent();
  };
  AskToBegin(requestWith<GetRoleVatEvent>(false), answerOf<GetRoleVatEvent>(this, told));
}

// The older alliance war asks for its opponents in this way, too.
void SnsGameManager::GetOpponentMapData() {
  const auto told = [this](const std::shared_ptr<GetAllBuildDataEvent>& base) {
    if (base->CodeErr() != 0) return TellNoOpponent();
    base->getData();
    const JsonMap buildings = base->build_data ? *base->build_data : JsonMap();
    // The mode is looked at when the reply arrives. In a battle ReadyForBattle takes over, and the
    // steps below belong to a visit alone.
    if (toMode == MODE_Battle) return ReadyForBattle(buildings, MODE_Battle);
    LoadBase(buildings);
    changeModeCompleteDelegate(MODE_Friend);
    isLock = false;
  };
  AskToBegin(requestWith<GetAllBuildDataEvent>(false), answerOf<GetAllBuildDataEvent>(this, told));
}

void SnsGameManager::LoadBase(const JsonMap& buildData) {
  const auto& owner = PlayerManager::instance()->Opponent;
  // Stored in the local format, since LoadFromString is given this same map.
  owner->BuildData =
      std::make_shared<JsonMap>(SnsGlobal::instance()->ToLocalBuildFormat(buildData));
  QELDataManager::instance()->LoadFromString(owner->BuildData);
}

void SnsGameManager::GoToWonderMode(const std::string& muid) {
  // One step sets the new mode and keeps the old one in fromMode, before the camera switches.
  fromMode = std::exchange(toMode, Mode_Wonder);
  QELCamera::instance()->SetGameMode(Mode_Wonder);
  // With an empty muid the mode changes, but no base is loaded.
  if (!muid.empty()) VisitWonder();
}

// The empty map stands for a base without buildings from the server, so there is no reply to wait
// for.
void SnsGameManager::VisitWonder() { ReadyForWonder({}, Mode_Wonder); }

void SnsGameManager::ReadyForWonder(const JsonMap& buildData, GameMode gmode) {
  LoadBase(buildData);
  ShowBase(gmode);
}
