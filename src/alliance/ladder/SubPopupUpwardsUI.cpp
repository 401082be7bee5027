/*
 * Drives the ladder's page as a state machine over a set of views, which HideAll closes before one
 * of them opens. An ordinary opening can set mState, and onFrame acts on it in the next frame: it
 * sends the request or opens the view that the state names. The answer comes to Take, which stores
 * the data with its two level rows and sets the state for a following frame. The click handlers
 * show a view at once from mLdrData, and do nothing until a first good answer has filled it.
 */
#include "alliance/ladder/SubPopupUpwardsUI.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/ladder/LadderData.h"
#include "alliance/ladder/UpwardsCongratulationViewUI.h"
#include "alliance/ladder/UpwardsLadderListViewUI.h"
#include "alliance/ladder/UpwardsNormalViewUI.h"
#include "alliance/ladder/UpwardsNotStartViewUI.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/alliance/GetUpwardConfigEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"

DESCRIBE(SubPopupUpwardsUI, Component) {
  PARTS(m_GetDataInterval, topRefs);
  HANDLERS(OnNormalClick, OnWaitClick, OnDetailClick, OnNotStartClick, OnNoLadderClick);
}

SubPopupUpwardsUI* SubPopupUpwardsUI::sInstance() { return live<SubPopupUpwardsUI>->get(); }

void SubPopupUpwardsUI::onWake() { *live<SubPopupUpwardsUI> = this; }

void SubPopupUpwardsUI::Open() {
  if (!Conf::GameSettingsConfManager::Instance()->Ladder()) return;
  mLdrCfg = PlayerManager::instance()->mLadderCfg;
  const auto change = PlayerManager::instance()->mLadderUpdate;
  if (!change || change->upward_level == change->last_upward_level) return OpenNormal();
  change->last_upward_level < change->upward_level ? OpenCongratulation(change)
                                                   : OpenDemotion(change);
  // Makes both sides equal, so that the change is told once. From 4 to 5 opens the congratulation
  // and leaves 5 and 5; the Open behind its confirm button then goes on to OpenNormal.
  change->last_upward_level = change->upward_level;
}

void SubPopupUpwardsUI::OpenCongratulation(const std::shared_ptr<UpwardsStateData>& upData) {
  node().active(true);
  HideAll();
  topRefs.rootCongratulation->Open(upData);
}

void SubPopupUpwardsUI::OpenDemotion(const std::shared_ptr<UpwardsStateData>& upData) {
  node().active(true);
  HideAll();
  topRefs.rootDemotion->Open(upData);
}

void SubPopupUpwardsUI::OpenNormal() {
  node().active(true);
  const auto now = static_cast<float>(Clock::realNow());
  // Without data it asks whatever the time is. With data it asks from an age of 30 seconds on, by
  // the default interval, counted from the asking and not from the answer.
  if (!mLdrData || now - mLastTimeGetUpwardData >= m_GetDataInterval) {
    mState = UIState::Init;
    mLastTimeGetUpwardData = now;
    return;
  }
  const auto state = static_cast<DataState>(mLdrData->state);
  if (state == DataState::NotInLeaderBoard) {
    mState = UIState::NoLadder;
    return;
  }
  OnNormalClick();
  // The normal view is open by now; onFrame replaces it with the one for a ladder not yet started.
  if (state == DataState::NotStart) mState = UIState::NotStart;
}

void SubPopupUpwardsUI::OpenWithRefresh() {
  node().active(true);
  mState = UIState::Init;
  mLastTimeGetUpwardData = static_cast<float>(Clock::realNow());
  HideAll();
}

void SubPopupUpwardsUI::Close() { node().active(false); }

void SubPopupUpwardsUI::onFrame() {
  switch (mState) {
    case UIState::Init:
      // Leaves before the last line, which would put Done over the WaitData that RequestData sets.
      return RequestData();
    case UIState::NotStart:
      OnNotStartClick();
      break;
    case UIState::NoLadder:
      OnNoLadderClick();
      break;
    case UIState::Reload:
      OnNormalClick();
      topRefs.rootNormal->SetToNewUIs();
      break;
    default:
      return;
  }
  mState = UIState::Done;
}

void SubPopupUpwardsUI::RequestData() {
  // Leaving Init here keeps onFrame from asking again in the next frame.
  mState = UIState::WaitData;
  const auto request = std::make_shared<GetUpwardDataEvent>();
  if (!mLdrData) request->SetUpdateFlag(1);
  askInBackground(this, request, [this](const auto& answered) { Take(*answered); });
}

void SubPopupUpwardsUI::Take(GetUpwardDataEvent& answered) {
  const bool first = !mLdrData;
  const auto reply = answered.CodeErr() == 0 ? answered.GetData() : nullptr;
  if (!reply) {  // the next opening asks again
    // One interval below zero makes the data old enough at once: at 5 seconds, 5 - (-30) gives 35,
    // which is at least 30.
    mLastTimeGetUpwardData = -m_GetDataInterval;
    tellRefusal(answered);
    // Without data there is no state to read below. A later request that fails goes on with the
    // data held.
    if (first) return;
  } else if (first || reply->state != static_cast<int>(DataState::NoChanged)) {
    mLdrData = reply;
    mCurCfg = mLdrCfg ? mLdrCfg->GetConfig(reply->upward_level) : nullptr;
    mNextCfg = mLdrCfg ? mLdrCfg->GetConfig(reply->upward_level + 1) : nullptr;
  }
  // Read from the data held, not from the reply: after NoChanged it is the older state that picks
  // the view.
  const auto state = static_cast<DataState>(mLdrData->state);
  if (state == DataState::NotStart) {
    mState = UIState::NotStart;
  } else if (state == DataState::NotInLeaderBoard) {
    mState = UIState::NoLadder;
  } else if (first || state != DataState::NoChanged) {
    mState = UIState::Reload;
  }
}

void SubPopupUpwardsUI::HideAll() {
  topRefs.rootWait->active(false);
  topRefs.rootNotStart->Close();
  topRefs.rootNoUpwards->Close();
  topRefs.rootNormal->Close();
  topRefs.rootDetail->Close();
  topRefs.rootCongratulation->Close();
  topRefs.rootDemotion->Close();
}

void SubPopupUpwardsUI::OnNormalClick() {
  if (!mLdrData) return;
  // Who is on no ladder has no place to show, also when he comes back from the list of all.
  if (mLdrData->state == static_cast<int>(DataState::NotInLeaderBoard)) return OnNoLadderClick();
  HideAll();
  topRefs.rootNormal->Open(mLdrData, mLdrCfg, mCurCfg, mNextCfg);
}

void SubPopupUpwardsUI::OnWaitClick() {
  if (!mLdrData) return;
  HideAll();
  topRefs.rootWait->active(true);
}

void SubPopupUpwardsUI::OnDetailClick() {
  if (!mLdrData) return;
  if (const auto window = QuvGameManager::instance()->empireAndRankUI) window->HidePopup();
  HideAll();
  topRefs.rootDetail->Open(mLdrData, mLdrCfg, mCurCfg);
}

void SubPopupUpwardsUI::OnNotStartClick() {
  if (!mLdrData) return;
  HideAll();
  topRefs.rootNotStart->Open(mLdrData);
}

void SubPopupUpwardsUI::OnNoLadderClick() {
  if (!mLdrData) return;
  HideAll();
  topRefs.rootNoUpwards->Open(mLdrData);
}

DESCRIBE_ENUM(SubPopupUpwardsUI::DataState) {
  MEMBERS(None, NotStart, NotInLeaderBoard, NoChanged, NeedRefresh);
}

DESCRIBE_ENUM(SubPopupUpwardsUI::UIState) {
  MEMBERS(None, NotStart, WaitData, NoLadder, Init, Reload, CreateRankUIs, Done);
}

DESCRIBE(SubPopupUpwardsUI::TopUIRef) {
  FIELDS(rootWait, rootNotStart, rootNoUpwards, rootNormal, rootDetail, rootCongratulation,
         rootDemotion);
}
