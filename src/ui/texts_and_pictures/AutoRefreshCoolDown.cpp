/*
 * Keeps a label showing the time left until an end, or passed since a start, measured against the
 * server clock. SetEndTime starts the count itself, while SetStartTime leaves that to Begin. Count
 * runs as a routine that stops when the component is disabled and resumes in onEnable as long as
 * mIsRunning is set.
 */
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"

namespace QuvUI {

DESCRIBE(AutoRefreshCoolDown, Component) {}

AutoRefreshCoolDown* AutoRefreshCoolDown::AddCoolDown(Label* lbl) {
  auto* const coolDown = lbl->node().getOrAdd<AutoRefreshCoolDown>();
  coolDown->mTxtTime = lbl;
  return coolDown;
}

void AutoRefreshCoolDown::SetEndTime(int time) {
  mEndTime = time;
  mIsCd = true;
  mIsRunning = true;
  // The old callback is dropped, so a new one has to be set after this call.
  mCompleteDlg = nullptr;
  stopRoutines();
  if (serverNow() >= time) return Finish();
  mTxtTime->node().active(true);
  Begin();
}

void AutoRefreshCoolDown::SetStartTime(int time) {
  mStartTime = time;
  mIsCd = false;
  mIsRunning = true;
  mCompleteDlg = nullptr;
}

void AutoRefreshCoolDown::SetPreText(const std::string& preTxt, Label* time) {
  mPreTxt = preTxt;
  mFmtTxt.clear();
  if (time) mTxtTime = time;
}

void AutoRefreshCoolDown::SetFormatText(const std::string& fmt, Label* time) {
  mFmtTxt = fmt;
  if (time) mTxtTime = time;
}

void AutoRefreshCoolDown::Begin() {
  // Showing the label in SetEndTime may already have started a count through onEnable; two must
  // not run at once.
  stopRoutines();
  if (node().activeInScene()) run(Count());  // else as soon as it is seen
}

Routine AutoRefreshCoolDown::Count() {
  float wait = 0.1f;
  while (true) {
    co_await seconds(wait);
    const int now = serverNow();
    const int left = mIsCd ? mEndTime - now : now - mStartTime;
    if (left < 1) {
      Finish();
      co_return;
    }
    const std::string time = QELUtility::ConvertToString(left);
    mTxtTime->text(mFmtTxt.empty() ? mPreTxt + time : text::format(mFmtTxt, {time}));
    // Long times are refreshed less often: 90000 hourly, 5000 once a minute, 3600 or less once a
    // second.
    wait = left > 86400 ? 3600.0f : left > 3600 ? 60.0f : 1.0f;
    mRefreshDlg();
  }
}

void AutoRefreshCoolDown::Finish() {
  stopRoutines();
  mIsRunning = false;
  mTxtTime->text(mEndTxt);
  // Emptied before the call, so the callback can start a new count and its own callback is not
  // wiped afterwards.
  std::exchange(mCompleteDlg, nullptr)();
}

// Ends the count without calling mCompleteDlg.
void AutoRefreshCoolDown::ClearCd() {
  stopRoutines();
  mIsRunning = false;
  mTxtTime->text("");
  mTxtTime->node().active(false);
}

void AutoRefreshCoolDown::onEnable() {
  if (mIsRunning && mTxtTime) Begin();
}

void AutoRefreshCoolDown::onDisable() { stopRoutines(); }

}  // namespace QuvUI
