// The ways from one mode to the next. Each does nothing from any other mode than its own. The
// player's windows stand open on visits, too: a replay or wonder that he opens there begins there.
#include "alliance/war_map/EWarBattleMap.h"
#include "api/base/GetWonderDataEvent.h"
#include "base/buildings/WonderFactory.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle_session/BattleKinds.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/WonderData.h"
#include "game/scenes/WonderSceneManager.h"
#include "modes/championship_screens/UIChampionshipVsView.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/hud/WonderUI.h"

namespace {

bool inWarMap() { return ZVTools::SimulatorManager::Instance()->InEWarMap(); }

}  // namespace

// The mode changes before the ground. If the session is locked, SwitchMode does nothing and the
// ground is merely applied again.
void QuvGameManager::Change(GameMode from, GameMode to) {
  if (mCurrentMode != from) return;
  SwitchMode(to);
  ChangedMap();
}

void QuvGameManager::ReturnHome() { run(GoHomeNext()); }

// The change that has failed must have ended.
Routine QuvGameManager::GoHomeNext() {
  co_await nextFrame();
  // SwitchMode returns at once while the lock is set, so it has to be released before the way
  // home.
  SnsGameManager::instance()->isLock = false;
  if (mCurrentMode != MODE_Build) Change(mCurrentMode, MODE_Build);
  // Runs even when the mode is home already, or the clouds would stay over the screen.
  CloudFadeUI::instance()->FadeOut();
}

void QuvGameManager::BuildToBattle() {
  if (mCurrentMode != MODE_Build) return;
  // Here the ground is laid before the mode changes, the other way round than in Change. The map
  // index must have been set by then.
  ChangedMap();
  SwitchMode(MODE_Battle);
}

void QuvGameManager::FriendToBattle() {
  if (mCurrentMode != MODE_Friend) return;
  // A copy is fought on ground 1, anything else on ground 0; this overrides the index left from
  // the visit.
  mMapIndex = BattleKind::now().isCopy ? 1 : 0;
  ChangedMap();
  SwitchMode(MODE_Battle);
}

void QuvGameManager::BuildToPVPBattle() {
  if (mCurrentMode == MODE_Build) SwitchMode(MODE_PVP_Battle);
}

void QuvGameManager::BattleToBuild() {
  // These are the four modes that share battleUI. The two calls after the check run in whatever
  // mode this is called.
  if (mCurrentMode == MODE_Battle || mCurrentMode == Mode_Challenge ||
      mCurrentMode == Mode_PetDungeon || mCurrentMode == Mode_PetPvp)
    SwitchMode(MODE_Build);
  EWar::EWarBattleMap::Reopen();
  ChangedMap();
}

void QuvGameManager::BuildToFriend(const std::string& friendId) {
  if (!isInCity(mCurrentMode)) return;
  // Must be stored before SwitchMode, which reads it to recognise the same war and to fill in the
  // opponent's id.
  FriendID = friendId;
  // An empty id keeps the ground and the visitor's rights as the caller has set them.
  if (!friendId.empty()) {  // also after a visit in a war, as below
    SetHomeMap();
    ShowFriendBuildInfo();
    ShowFriendCampArmy();
    ShowFriendExp();
  }
  SwitchMode(MODE_Friend);
  // SwitchMode has just shown the chat for the visit, so hiding it has to come afterwards.
  if (inWarMap()) ChatUI->active(false);
  ChangedMap();
}

void QuvGameManager::FriendToBuild() {
  Change(MODE_Friend, MODE_Build);
  EWar::EWarBattleMap::Reopen();
  Championship::UIChampionshipVsView::Show();
}

void QuvGameManager::BuildToReplay() {
  // Passing the current mode lets the check in Change succeed, so isInCity alone decides.
  if (isInCity(mCurrentMode)) Change(mCurrentMode, MODE_Replay);
}

void QuvGameManager::ReplayToBuild() { Change(MODE_Replay, MODE_Build); }

void QuvGameManager::BuildToPetReplay() { Change(MODE_Build, Mode_PetReplay); }

void QuvGameManager::PetReplayToBuild() { Change(Mode_PetReplay, MODE_Build); }

void QuvGameManager::BuildToChallenge() {
  if (mCurrentMode == MODE_Build) SwitchMode(Mode_Challenge);
}

void QuvGameManager::BuildToCustomMap() { Change(MODE_Build, Mode_CustomMap); }

void QuvGameManager::CustomMapToBuild() { Change(Mode_CustomMap, MODE_Build); }

void QuvGameManager::BuildToPetBattle() {
  if (mCurrentMode != MODE_Build) return;
  ChangedMap();
  SwitchMode(Mode_PetDungeon);
}

void QuvGameManager::BuildToPetPvp() {
  if (mCurrentMode != MODE_Build) return;
  ChangedMap();
  SwitchMode(Mode_PetPvp);
}

void QuvGameManager::BuildToWonder(const std::string& uid) {
  if (!isInCity(mCurrentMode)) return;
  SetHomeMap();
  SwitchMode(Mode_Wonder);
  // The mode tells whether SwitchMode was refused. Without this return the clouds would close over
  // a scene that never changed.
  if (mCurrentMode != Mode_Wonder) return;  // another change is under way
  if (inWarMap()) ChatUI->active(false);
  ChangedMap();
  // The uid travels with the fade and comes back as the argument of OnWonderCloudEnd, so loading
  // starts behind the clouds.
  CloudFadeUI::instance()->FadeInWithArgs({this, &QuvGameManager::OnWonderCloudEnd}, uid);
}

void QuvGameManager::OnWonderCloudEnd(const Value& arg) {
  WonderSceneManager* scene = QELCamera::ActiveScene<WonderSceneManager>();
  if (!scene) {
    // Every way out of the loading has to lift the clouds, and so do the refusal and the finished
    // load below.
    CloudFadeUI::instance()->FadeOut();
    return;
  }
  const std::string uid = arg.isNone() ? "" : arg.text();
  scene->SetWonderUid(uid);
  const auto request = std::make_shared<SnsWonder::GetWonderDataEvent>();
  request->SetData(uid);
  // A refused request leads home through WonderToBuild, which also frees the asset bundle and
  // drops the wonder data.
  request->WhenRefused({this, [this] {
                          CloudFadeUI::instance()->FadeOut();
                          WonderToBuild();
                        }});
  askBackend(this, request, [this](const auto& agreed) {
    // Stored before the bundle is requested, so the data is in place when the wonders are set up.
    PlayerManager::instance()->WonderData = agreed->Data();
    QuvLua::WonderFactory::Instance()->LoadAssetbundle(
        {this, &QuvGameManager::OnWonderAssetbundleLoaded});
  });
}

void QuvGameManager::OnWonderAssetbundleLoaded() {
  CloudFadeUI::instance()->FadeOut();
  // The player may have left while the bundle was loading; then there is no wonder scene to set
  // up.
  if (WonderSceneManager* scene = QELCamera::ActiveScene<WonderSceneManager>())
    scene->SetupWonders();
  QuvUI::WonderUI::sInstance()->SetShopView();
}

void QuvGameManager::WonderToBuild() {
  QuvLua::WonderFactory::Instance()->FreeAssetbundle();
  if (mCurrentMode == Mode_Wonder) {
    WonderSceneManager* scene = QELCamera::ActiveScene<WonderSceneManager>();
    // Only the player's own wonder is saved. The changes are collected before Change, while the
    // wonder scene is still the active one.
    const bool own = scene && scene->InHomeWonder();
    if (const auto changed =
            own ? scene->GetWonderMapData() : std::vector<std::shared_ptr<WonderData>>();
        !changed.empty()) {
      const auto request = std::make_shared<SnsWonder::SaveWonderBuildingEvent>();
      request->SetData(scene->WonderUid(), changed);
      // Sent in the background, so the way home does not wait for the answer.
      askInBackground(request);
    }
    Change(Mode_Wonder, MODE_Build);
  }
  EWar::EWarBattleMap::Reopen();
  // ShowPanelsOf does not hide this HUD on the way home, so it is done here.
  if (QuvUI::WonderUI* hud = QuvUI::WonderUI::sInstance()) hud->node().active(false);
  PlayerManager::instance()->WonderData = nullptr;
}
