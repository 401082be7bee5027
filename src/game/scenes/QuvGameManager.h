// The root of the game scene: it knows the mode, holds the panels of all modes, and offers a way
// from each mode to the next. The session locks the mode and loads its data; the camera switches
// the scene managers.
//
// A change that is asked for while another one is under way does not happen. Its source is split:
// the start, the panels and the ground, and _Modes.
#pragma once

#include "engine/object/Component.h"
#include "game/scenes/GameMode.h"

class BattleChooseUI;
class BattleUI;
class BuildUI;
class BuildingInfoUI;
class CommomUI;
class EmpireAndRankUI;
class GemPromptBox;
class HeroDefensePostUI;
class HeroSetDefenceUI;
class HeroUI;
class MagicTrainingUI;
class Node;
class PvPBattleUI;
class ReplayUI;
class ResultUI;
class Routine;
class SoldierCard_Camp;
class TrainingUI;
namespace ZVTools {
class DynamicTextureHelper;
}

class QuvGameManager : public Component {
 public:
  static constexpr const char* cUIRoot = "UI/PopUI/Camera/AnchorCenter";

  Ref<CommomUI> commomUI;
  Ref<BuildUI> buildUI;
  Ref<Node> ShopUI;  // its parent holds all other screens
  Ref<BattleUI> battleUI;
  Ref<TrainingUI> realTrainUI;
  Ref<MagicTrainingUI> magicTrainUI;
  Ref<ResultUI> resultUI;
  Ref<BuildingInfoUI> buildingInfoUI;
  Ref<Node> ChatUI;
  Ref<EmpireAndRankUI> empireAndRankUI;
  Ref<Node> FriendUI;
  Ref<Node> FastLogUI;
  Ref<Node> AnnounceUI;
  Ref<::ReplayUI> ReplayUI;
  Ref<PvPBattleUI> pvpBattleUI;
  Ref<BattleChooseUI> battleChooseUI;
  Ref<GemPromptBox> gemPrompUI;
  Ref<HeroUI> heroUI;
  Ref<HeroSetDefenceUI> heroSetDefenceUI;
  Ref<HeroDefensePostUI> heroDefensePostUI;  // other screens may set it later

  static Ref<QuvGameManager> instance();

  GameMode currentMode() const { return mCurrentMode; }
  void SwitchMode(GameMode toMode);
  void ChangeModeCompleteDelegate(GameMode mode);  // the session has the mode's data

  void BuildToBattle();
  void FriendToBattle();
  void BuildToPVPBattle();
  void BattleToBuild();
  void BuildToFriend(const std::string& friendId);
  void FriendToBuild();
  void BuildToReplay();
  void ReplayToBuild();
  void BuildToPetReplay();
  void PetReplayToBuild();
  void BuildToChallenge();
  void BuildToCustomMap();
  void CustomMapToBuild();
  void BuildToPetBattle();
  void BuildToPetPvp();
  void BuildToWonder(const std::string& uid);
  void WonderToBuild();
  void ReturnHome();  // from a mode that could not begin

  // The ground: 0 for the home base, 1 for wars and championships.
  void ChangedMap();
  void SetHomeMap() { mMapIndex = 0; }
  void SetEWarMap() { mMapIndex = 1; }
  void SetChampionshipMap() { mMapIndex = 1; }
  void SetMapIndex(int index) { mMapIndex = index; }
  Ref<ZVTools::DynamicTextureHelper> DynamicMap() const { return mMapHelper; }
  void SetPetBossMap();
  void SetNormalMap();

  // What a visitor may see.
  bool HasBuildInfo() const { return !mHideBuildInfo; }
  bool HasCampArmy() const { return !mHideCampArmy; }
  bool HasFriendExp() const { return !mHideFriendExp; }
  void ShowFriendBuildInfo() { mHideBuildInfo = false; }
  void HideFriendBuildInfo() { mHideBuildInfo = true; }
  void ShowFriendCampArmy() { mHideCampArmy = false; }
  void HideFriendCampArmy() { mHideCampArmy = true; }
  void ShowFriendExp() { mHideFriendExp = false; }
  void HideFriendExp() { mHideFriendExp = true; }

  void CheckChatUIStatus();
  void showTutorialUI();
  void OnClickFeedback();
  void CreateAvatar(SoldierCard_Camp* card);  // the next press puts this troop down

  // The screen of that class below cUIRoot, or none.
  template <class T>
  Ref<T> GetCustomUI() {
    return static_cast<T*>(GetCustomUI(typeOf<T>()));
  }

  void onWake() override;
  void onStart() override;

 private:
  void ShowHome();
  void ShowHud(bool show);  // of the home base
  void HidePanels();
  void JoinChat();
  void OfferTutorial();
  void ReportStart();
  void CollectDisplays();
  void ShowPanelsOf(GameMode mode);
  void Change(GameMode from, GameMode to);
  Routine GoHomeNext();
  Component* GetCustomUI(const Type& type);
  void OnWonderCloudEnd(const Value& arg);
  void OnWonderAssetbundleLoaded();

  GameMode mCurrentMode = MODE_Build;
  std::string FriendID;  // whom to visit
  Ref<ZVTools::DynamicTextureHelper> mMapHelper;
  int mMapIndex = 0;
  Dictionary<std::string, Ref<Component>> mCachedUIs;  // by class name
  bool mHideBuildInfo = false, mHideCampArmy = false, mHideFriendExp = false;
  DESCRIBED(QuvGameManager)
};
