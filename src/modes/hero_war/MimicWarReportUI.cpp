/*
 * Requests a battle and its log and sets up the board to play it. For a new battle
 * StartMimicBattle fetches the ready data, whose battle_id then serves to ask for the log.
 * StartReplay skips both requests and gives a log it already has to the same
 * OnMimicWarLogDataReceived, which fills the board and passes the log on to the caller's delegate.
 * mInReplay and mIsFinished tell MimicWarManagerUI whether closing would leave a battle under way.
 */
#include "modes/hero_war/MimicWarReportUI.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "modes/hero_war/MimicAvatarCard.h"
#include "modes/hero_war/MimicCmdCard.h"
#include "modes/hero_war/MimicTownCard.h"
#include "modes/hero_war/MimicWarData.h"
#include "modes/hero_war/MimicWarManager.h"
#include "modes/hero_war/MimicWarManagerUI.h"
#include "net/session/SnsGlobal.h"
#include "ui/lists/InfiniteScrollView.h"

namespace MimicWar {

DESCRIBE(MimicWarReportUI, Component) {
  PARTS(timePerFrame, replayUnitFrame, nextBattleLogTime, btnChangeSpeed, btnSkip, btnReport,
        goReportRoot, mNetLagView, pfbCmd, pfbAvatarCard, paths, txtMsgs, leftTown, rightTown,
        goResultUI, txtResult);
  HANDLERS(OnCloseClick, OnReadyDataReceived, OnMimicWarLogDataReceived, OnChangedSpeedClick,
           OnVipSkipClick, OnReplayClick, OnResultCloseClick, OnReturnClick, OnMoveToEndClick,
           OnReportCloseClick);
  FUNCTIONS(Instance, Open, InitSettings, IsReplay, IsFinished, SetReplayUnitFrame, SetNetLagView,
            AddItem);
  FUNCTION(StartReplay, void(const std::shared_ptr<MimicWarData>&, const WarDlg&));
  FUNCTION(StartReplay, void(const std::string&, const WarDlg&));
}

Ref<MimicWarReportUI> MimicWarReportUI::Instance() { return *live<MimicWarReportUI>; }

Ref<MimicWarReportUI> MimicWarReportUI::Open() {
  if (!*live<MimicWarReportUI>) {
    const Ref<Node> made = MimicWarManagerUI::NewUIInst(MimicWarManagerUI::cAbName, cResName);
    if (!made) return {};
    *live<MimicWarReportUI> = made->get<MimicWarReportUI>();
  }
  (*live<MimicWarReportUI>)->InitSettings();
  (*live<MimicWarReportUI>)->node().active(true);
  return *live<MimicWarReportUI>;
}

// live is set in Open alone, so this does not touch a board that is part of MimicWarManagerUI.
void MimicWarReportUI::OnCloseClick() {
  if (*live<MimicWarReportUI>) (*live<MimicWarReportUI>)->node().active(false);
}

void MimicWarReportUI::StartMimicBattle(const AvatarList& attack_hero_list, const WarDlg& dlg) {
  mDataDlg = dlg;
  // Set before the request, so the battle counts as running while its log is still awaited, and
  // closing asks first.
  mInReplay = mIsFinished = false;
  MimicWarManager::Instance()->GetMimicWarReadyData(attack_hero_list,
                                                    {this, &MimicWarReportUI::OnReadyDataReceived});
}

void MimicWarReportUI::StartReplay(const std::shared_ptr<MimicWarData>& dt, const WarDlg& dlg) {
  // A replay counts as finished from the start, since nothing is lost by leaving it.
  mInReplay = mIsFinished = true;
  // Stops a RetryLog that still waits for an earlier battle; its log would otherwise replace the
  // replay. A replay with an error code is not asked for again either.
  mReadyData = nullptr;
  mDataDlg = dlg;
  OnMimicWarLogDataReceived(dt);
}

void MimicWarReportUI::StartReplay(const std::string& jstr, const WarDlg& dlg) {
  StartReplay(VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<MimicWarData>(
                  VqJson::RuntimeJSON::jsonDecode(jstr)),
              dlg);
}

// Also called by RetryLog with the same data, to ask for the log once more. mReadyData is set
// first because RetryLog recognises the current battle by it.
void MimicWarReportUI::OnReadyDataReceived(const std::shared_ptr<MimicReadyData>& dt) {
  mReadyData = dt;
  if (dt->code != 0) {
    mIsFinished = true;  // it has never begun
    return SnsGlobal::instance()->PopupUnkowError(dt->code);
  }
  MimicWarManager::Instance()->GetMimicWarLog(dt->battle_id,
                                              {this, &MimicWarReportUI::OnMimicWarLogDataReceived});
}

void MimicWarReportUI::OnMimicWarLogDataReceived(const std::shared_ptr<MimicWarData>& dt) {
  // The board stays untouched. Each failure starts one more wait, so the question is repeated
  // until the code is 0 or the battle is given up.
  if (dt->code != 0) {
    SetNetLagView(true);
    run(RetryLog());
    return;
  }
  ShowPlaybackButtons(true);
  btnReport->active(true);
  SetNetLagView(false);
  mData = dt;
  InitTowns(*dt);
  InitAvatars(*dt);
  InitCommands(dt->cmds);
  // Set after towns, heroes and commands are in place, so that playback does not start on a
  // half-filled board.
  mStartBattle = true;
  mDataDlg(dt);
}

// The server may still be writing it. A closed screen and a newer battle need it no more.
Routine MimicWarReportUI::RetryLog() {
  // Compares the object, not the battle_id: new ready data, or none, end the retries after the
  // wait. By default the wait is 1 second.
  const auto asked = mReadyData;
  co_await seconds(nextBattleLogTime);
  if (asked && asked == mReadyData) OnReadyDataReceived(asked);
}

void MimicWarReportUI::SetNetLagView(bool bShow) {
  if (mNetLagView) mNetLagView->active(bShow);
}

void MimicWarReportUI::AddItem(const Value& o) {
  if (mScrollView) mScrollView->AddItem(o);
}

// Plays the log in mData again without a request. Frame and command go back to 0, the lines are
// emptied and the speed returns to 1, while towns and heroes are set up anew. The commands are
// those of the same log and are not initialised again.
void MimicWarReportUI::OnReplayClick() {
  if (!mData) return;
  mCurrentFrame = mCmdIdx = 0;
  mReports.clear();
  goResultUI->active(false);
  ShowPlaybackButtons(true);
  SetReplayUnitFrame(1);
  InitTowns(*mData);
  InitAvatars(*mData);
  mStartBattle = true;
  const auto screen = MimicWarManagerUI::Instance();
  // Leads back from the result to the battle page. A board opened on its own may have no such
  // screen around it.
  if (screen) screen->SetUiStatus(MimicWarManagerUI::UIStatus::Report);
}

void MimicWarReportUI::OnResultCloseClick(Node* /*go*/) { goResultUI->active(false); }

void MimicWarReportUI::OnReturnClick(Node* /*go*/) {
  if (const auto screen = MimicWarManagerUI::Instance()) screen->ReturnToSettingUI();
}

// Opens the list of all lines, or closes it if it is open.
void MimicWarReportUI::OnMoveToEndClick() { goReportRoot->active(!goReportRoot->active()); }

void MimicWarReportUI::OnReportCloseClick() { goReportRoot->active(false); }

DESCRIBE_ENUM(MimicWarReportUI::SideSk) { MEMBERS(player, oppo); }

}  // namespace MimicWar
