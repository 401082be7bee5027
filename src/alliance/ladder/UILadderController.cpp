/*
 * Keeps the badge of the player's ladder level up to date and opens the ladder when the level has
 * changed. SetNewDataFlag starts a countdown in onFrame, whose end sends the request. Take stores
 * the answer and raises mNeedRefreshUI, on which onFrame draws the badge. Whether the change still
 * has to be told is read from mLadderUpdate in the PlayerManager, which the ladder's page marks as
 * seen.
 */
#include "alliance/ladder/UILadderController.h"

#include "alliance/ladder/LadderConfgData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/alliance/GetUpwardConfigEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "game/OpenInTurn.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"

DESCRIBE(UILadderController, Component) {
  PARTS(sprLadderBg, sprLadderLv);
  HANDLERS(OnUpwardsClick);
}

UILadderController* UILadderController::sInstance() { return live<UILadderController>->get(); }

void UILadderController::onWake() { *live<UILadderController> = this; }

void UILadderController::onStart() { SetNewDataFlag(); }

// A call during the count starts it again, so calls close together lead to one request.
void UILadderController::SetNewDataFlag() { mNeedGetNewData = GetNewDataCount; }

void UILadderController::onFrame() {
  // From 10, the tenth frame reaches 0 and asks; -1 then keeps the count at rest until the next
  // flag.
  if (mNeedGetNewData > 0 && --mNeedGetNewData == 0) {
    mNeedGetNewData = -1;
    if (Conf::GameSettingsConfManager::Instance()->Ladder()) {
      askInBackground(this, std::make_shared<GetUpwardStateEvent>(),
                      [this](const auto& answered) { Take(*answered); });
    }
  }
  // Take raises the flag only with a record in mData, so mData is read below without a check.
  if (!std::exchange(mNeedRefreshUI, false)) return;
  if (mData->upward_level != mData->last_upward_level) {
    // The player may have opened that window himself, for something else.
    openInTurn({this, &UILadderController::TellOfChange}, Turn::Usual,
               [] { return !QuvGameManager::instance()->empireAndRankUI->node().active(); });
  }
  RefreshUI();
}

void UILadderController::Take(GetUpwardStateEvent& state) {
  if (state.CodeErr() != 0) return;
  // Two records: the ladder marks its own as seen.
  PlayerManager::instance()->mLadderUpdate = state.Data();
  mData = state.Data();
  mNeedRefreshUI = mData != nullptr;
}

Node* UILadderController::TellOfChange() {
  const UpwardsStateData& state = *PlayerManager::instance()->mLadderUpdate;
  if (state.upward_level == state.last_upward_level) return nullptr;  // he has seen it meanwhile
  OnUpwardsClick();
  return &QuvGameManager::instance()->empireAndRankUI->node();
}

void UILadderController::OnUpwardsClick() {
  constexpr int ladderPage = 3;
  EmpireAndRankUI& window = *QuvGameManager::instance()->empireAndRankUI;
  window.SetGroupTabIndex(EmpireAndRankUI::TabGroup::Rank, ladderPage);
  window.Init(EmpireAndRankUI::TabGroup::Rank);
}

void UILadderController::RefreshUI() {
  if (!mData) return;
  const auto& ladder = PlayerManager::instance()->mLadderCfg;
  const auto level = ladder ? ladder->GetConfig(mData->upward_level) : nullptr;
  // A level without icon_lv shows the background alone. Without a row the level's picture hides
  // and the background stays as it was.
  sprLadderLv->node().active(level && !level->icon_lv.empty());
  if (!level) return;
  sprLadderBg->picture(level->icon_bg);
  sprLadderBg->naturalSize();
  if (level->icon_lv.empty()) return;
  sprLadderLv->picture(level->icon_lv);
  sprLadderLv->naturalSize();
}
