/*
 * Describes the game manager as a Component with its UI parts and one handler, and gives access to
 * it through the scene. Apart from instance(), the methods consist of NOT_BUILT() alone and read
 * no argument, so no state passes between them here.
 */
#include "game/QuvGameManager.h"

#include "engine/object/Scene.h"

DESCRIBE(QuvGameManager, Component) {
  // The names are used as they are spelled, commomUI and gemPrompUI included, so a renamed part
  // has to change here as well.
  PARTS(commomUI, buildUI, ShopUI, battleUI, realTrainUI, magicTrainUI, resultUI, buildingInfoUI,
        ChatUI, empireAndRankUI, FriendUI, FastLogUI, AnnounceUI, ReplayUI, pvpBattleUI,
        battleChooseUI, gemPrompUI, heroUI, heroSetDefenceUI, heroDefensePostUI);
  // The pair ties the name OnClickFeedback to the method of the same name; renaming one side means
  // looking at the other.
  HANDLERS(OnClickFeedback, OnClickFeedback);
}

// Asks the scene again at each call and keeps no pointer of its own, so the answer follows
// whatever the scene holds at that moment. Code that keeps the result for longer does not notice a
// change of scene.
Ref<QuvGameManager> QuvGameManager::instance() {
  return Scene::first<QuvGameManager>();
}

// This method and ChangeModeCompleteDelegate take a GameMode; the moves between modes below have a
// method for each direction they offer, and two of them take an id as text.
void QuvGameManager::SwitchMode(GameMode /*toMode*/) { NOT_BUILT(); }

void QuvGameManager::ChangeModeCompleteDelegate(GameMode /*mode*/) { NOT_BUILT(); }

void QuvGameManager::BuildToBattle() { NOT_BUILT(); }

void QuvGameManager::FriendToBattle() { NOT_BUILT(); }

void QuvGameManager::BuildToPVPBattle() { NOT_BUILT(); }

void QuvGameManager::BattleToBuild() { NOT_BUILT(); }

void QuvGameManager::BuildToFriend(const std::string& /*friendId*/) { NOT_BUILT(); }

void QuvGameManager::FriendToBuild() { NOT_BUILT(); }

void QuvGameManager::BuildToReplay() { NOT_BUILT(); }

void QuvGameManager::ReplayToBuild() { NOT_BUILT(); }

void QuvGameManager::BuildToPetReplay() { NOT_BUILT(); }

void QuvGameManager::PetReplayToBuild() { NOT_BUILT(); }

void QuvGameManager::BuildToChallenge() { NOT_BUILT(); }

void QuvGameManager::BuildToCustomMap() { NOT_BUILT(); }

void QuvGameManager::CustomMapToBuild() { NOT_BUILT(); }

void QuvGameManager::BuildToPetBattle() { NOT_BUILT(); }

void QuvGameManager::BuildToPetPvp() { NOT_BUILT(); }

void QuvGameManager::BuildToWonder(const std::string& /*uid*/) { NOT_BUILT(); }

void QuvGameManager::WonderToBuild() { NOT_BUILT(); }

void QuvGameManager::ChangedMap() { NOT_BUILT(); }

void QuvGameManager::SetPetBossMap() { NOT_BUILT(); }

void QuvGameManager::SetNormalMap() { NOT_BUILT(); }

void QuvGameManager::CheckChatUIStatus() { NOT_BUILT(); }

void QuvGameManager::showTutorialUI() { NOT_BUILT(); }

void QuvGameManager::OnClickFeedback() { NOT_BUILT(); }

void QuvGameManager::CreateAvatar(SoldierCard_Camp* /*card*/) { NOT_BUILT(); }

void QuvGameManager::onWake() { NOT_BUILT(); }

void QuvGameManager::onStart() { NOT_BUILT(); }

Component* QuvGameManager::GetCustomUI(const Type& /*type*/) { NOT_BUILT(); }

void QuvGameManager::OnWonderCloudEnd(const Value& /*arg*/) { NOT_BUILT(); }

void QuvGameManager::OnWonderDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void QuvGameManager::OnWonderAssetbundleLoaded() { NOT_BUILT(); }
