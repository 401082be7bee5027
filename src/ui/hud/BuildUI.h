// The HUD of the home base: level, name, gems, points, shield, workers, badges, and the buttons to
// all other screens. It keeps nothing of its own: it shows what has changed in the player's data
// and hands clicks on.
#pragma once

#include "core/patterns/ZVEventManager.h"
#include "engine/object/Component.h"
#include "ui/hud/OptionUI.h"

class BattleChooseUI;
class ClipPlayer;
class Image;
class Label;
class Node;
class PlayerAvatar;
class RecAchPopBubbleUI;
class Routine;
class ShopUI;
class TrainingBuilding;
class Slider;
class UIButtonEx;
class UILabelEx;
struct NewBaseEvent;
struct PlayerData;
namespace QuvUI {
class FeedbackPrompt;
}

class BuildUI : public Component, public ZVTools::IEventMessage {
 public:
  Ref<Label> LevelTxt;
  Ref<Slider> ExpBar;
  Ref<ClipPlayer> LevelIcon;  // pulses when experience arrives
  Ref<Label> NameTxt, WorkerNumTxt, GemNumTxt, ReputePointTxt, ExpolitTxt, PlayerPositionTxt;
  Ref<Image> IconExploit, BGExploit;
  Ref<BattleChooseUI> battleChooseUI;
  Ref<ShopUI> shopUI;
  Ref<UILabelEx> lblShieldTime;
  Ref<Node> Shield;
  Ref<Node> OptionUI;
  Ref<Node> achievementTip;
  Ref<Label> completeNumTxt;
  Ref<RecAchPopBubbleUI> recAchPopup;
  Ref<Node> NewsUI;
  Ref<Node> LogTips;
  Ref<Label> LogTipNum;
  Ref<QuvUI::FeedbackPrompt> fedTips;
  Ref<Node> Btn_Blessing;
  Ref<UIButtonEx> btnOpenBag, btnTraining;
  Ref<Node> share;
  float updateTime = 3;         // seconds between refreshes of times and badges
  float expUpdateTime = 0.03f;  // between steps of the experience bar
  Ref<Node> PlayerAvatarPanel;
  Ref<Node> goAsyncRoot;  // something is being done
  Ref<Node> goNewHint;    // of hero souls

  void OpenBlessingUI();
  void ShowRecAchPopup();
  static int RewardsToTake();  // for achievements and for the next goal
  void CheckAchievemnet();
  void UpdateWorkerNum(int pre, int post);  // idle ones of all
  void ShowAsyncAnim(bool bShow);
  Routine PlayLevelUpAnim(int level);
  void SetHeroWings();
  void OnOpenAvatarPanelHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void OnEventReceived(const std::string& evtName, const Value& args) override;

  void OnClickBuild();
  void OnClickBattle();
  void OnClickBattleMessageBoxHandle(bool ret);
  void OnClickRank();
  void OnClickGuildOpen();
  void OnActivitiesClick();
  void OnAchievementClick();
  void OnClickOption();
  void OnNewsClick();
  void OnStrategyClick();
  void OnShieldClick();
  void OnBtnDiamondClick();
  void OnBtnWorkerClick();
  void OnBagClick();
  void OnArmyClick();
  void OnTrainingClick();
  void OnClickLieMing();
  void OnCustomMapClick();
  void OnTutorialClick();
  void OnUpdateLanguage();

  void onStart() override;
  void onEnable() override;
  void onDisable() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  static constexpr int ExpStepNum = 10;  // of each count

  int ShowExp();  // gives the level
  void ShowAvatar();
  void OpenAllianceWars();
  void ShowChange();
  void ShowExploits();
  void CountExp();
  void ShowTimesAndBadges();
  void OpenShop(::ShopUI& shop);
  TrainingBuilding* BestBarracks();

  std::shared_ptr<PlayerData> ptrPlayerData;
  float expCur = 0, expStep = 0;  // shown, and added with each step
  float levelBk = 0;
  bool inAddExp = false;
  float deltaTime = 0, expDeltaTime = 0;
  Ref<PlayerAvatar> avatar;
  bool showCompleteTips = false, showTips = false;
  DESCRIBED(BuildUI)
};
