/*
 * Finds the stage by the node's name on each enabling, then picks its flag and whether it can be
 * clicked. Closed or unknown stages hide the node.
 */
#include "modes/campaign/SinglePlayFlagUI.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "game/layouts/LevelSaveData.h"
#include "game/scenes/QuvGameManager.h"

DESCRIBE(SinglePlayFlagUI, Component) {
  PARTS(mFlag);
  HANDLERS(OnClick);
}

void SinglePlayFlagUI::onEnable() {
  if (!mFlag) mFlag = get<Image>();
  mIsEnable = false;
  mCurrentStage = LevelSaveData::Instance()->FindStage(node().name);
  if (!mCurrentStage || mCurrentStage->m_IsClose) return node().active(false);
  UpdateStar();
}

// Needs mCurrentStage. The stage opens when all its conditions are finished; the first unfinished
// one ends the search and leaves the flag visible but dead to clicks.
void SinglePlayFlagUI::UpdateStar() {
  mIsEnable = true;
  for (const std::string& id : mCurrentStage->m_Condition) {
    const auto before = LevelSaveData::Instance()->FindStage(id);
    if (!before) return node().active(false);
    mIsEnable = before->mFinished;
    if (!mIsEnable) break;
  }
  if (!mFlag) return;
  mFlag->picture(!mIsEnable                 ? "flagNormal"
                 : mCurrentStage->mFinished ? "flagNormal3"
                                            : "flagNormal2");
}

void SinglePlayFlagUI::OnClick() {
  if (mIsEnable) QuvGameManager::instance()->battleChooseUI->OnStageClick(&node());
}
