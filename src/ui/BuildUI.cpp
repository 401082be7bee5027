/*
 * Describes BuildUI, which is both a Component and an IEventMessage and so has two ways in. Clicks
 * and similar calls have their own methods in the handler list, while OnEventReceived takes an
 * event by name with its arguments in a Value.
 */
#include "ui/BuildUI.h"

#include "engine/time/Routine.h"

DESCRIBE(BuildUI, Component, ZVTools::IEventMessage) {
  PARTS(LevelTxt, ExpBar, LevelIcon, NameTxt, WorkerNumTxt, GemNumTxt, ReputePointTxt, ExpolitTxt,
        PlayerPositionTxt, IconExploit, BGExploit, battleChooseUI, shopUI, lblShieldTime, Shield,
        OptionUI, achievementTip, completeNumTxt, recAchPopup, NewsUI, LogTips, LogTipNum, fedTips,
        Btn_Blessing, btnOpenBag, btnTraining, share, updateTime, expUpdateTime, PlayerAvatarPanel,
        goAsyncRoot, goNewHint);
  // The listed methods are all defined below but don't share one signature:
  // OnOpenAvatarPanelHandler takes an event and OnClickBattleMessageBoxHandle a bool, while the
  // others take nothing. Check the arguments before putting one in place of another.
  HANDLERS(OnOpenAvatarPanelHandler, OnClickBuild, OnClickBattle, OnClickBattleMessageBoxHandle,
           OnClickRank, OnClickGuildOpen, OnAchievementClick, OnClickOption, OnNewsClick,
           OnStrategyClick, OnShieldClick, OnBtnDiamondClick, OnBtnWorkerClick, OnBagClick,
           OnTrainingClick, OnClickLieMing, OnCustomMapClick, OnTutorialClick);
}

void BuildUI::OpenBlessingUI() { NOT_BUILT(); }

void BuildUI::ShowRecAchPopup() { NOT_BUILT(); }

void BuildUI::CheckAchievemnet() { NOT_BUILT(); }

// Both numbers are ints, so passing them the wrong way round still compiles.
void BuildUI::UpdateWorkerNum(int /*pre*/, int /*post*/) { NOT_BUILT(); }

void BuildUI::ShowAsyncAnim(bool /*bShow*/) { NOT_BUILT(); }

// The one method here that returns a Routine, which is why Routine.h is included; the others
// return nothing.
Routine BuildUI::PlayLevelUpAnim(int /*level*/) { NOT_BUILT(); }

void BuildUI::SetHeroWings() { NOT_BUILT(); }

// The pointer comes by const reference, so keeping the event beyond the call takes a copy of the
// shared_ptr.
void BuildUI::OnOpenAvatarPanelHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

// Not in the handler list, unlike the click methods. Events are told apart by a string here, so a
// misspelt name is not caught by the compiler.
void BuildUI::OnEventReceived(const std::string& /*evtName*/, const Value& /*args*/) {
  NOT_BUILT();
}

void BuildUI::OnClickBuild() { NOT_BUILT(); }

void BuildUI::OnClickBattle() { NOT_BUILT(); }

void BuildUI::OnClickBattleMessageBoxHandle(bool /*ret*/) { NOT_BUILT(); }

void BuildUI::OnClickRank() { NOT_BUILT(); }

void BuildUI::OnClickGuildOpen() { NOT_BUILT(); }

void BuildUI::OnAchievementClick() { NOT_BUILT(); }

void BuildUI::OnClickOption() { NOT_BUILT(); }

void BuildUI::OnNewsClick() { NOT_BUILT(); }

void BuildUI::OnStrategyClick() { NOT_BUILT(); }

void BuildUI::OnShieldClick() { NOT_BUILT(); }

void BuildUI::OnBtnDiamondClick() { NOT_BUILT(); }

void BuildUI::OnBtnWorkerClick() { NOT_BUILT(); }

void BuildUI::OnBagClick() { NOT_BUILT(); }

void BuildUI::OnTrainingClick() { NOT_BUILT(); }

void BuildUI::OnClickLieMing() { NOT_BUILT(); }

void BuildUI::OnCustomMapClick() { NOT_BUILT(); }

void BuildUI::OnTutorialClick() { NOT_BUILT(); }

void BuildUI::onStart() { NOT_BUILT(); }

void BuildUI::onEnable() { NOT_BUILT(); }

void BuildUI::onDisable() { NOT_BUILT(); }

void BuildUI::onFrame() { NOT_BUILT(); }

void BuildUI::onDestroy() { NOT_BUILT(); }
