/*
 * Handles a decoration from its purchase to its sale. Its price is stored in the fields for
 * upgrades, and Sell pays back in that same resource. Letters are also counted in the scene:
 * ConfirmBuild adds one, and Leave, the common end of both ways to sell, takes it off again.
 */
#include "base/nature/QELDecoration.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/TutRoot.h"

DESCRIBE(QELDecoration, RemovableBuilding) {}

void QELDecoration::InitWithPredefinedData() {
  const auto row = Conf::DecorationNaturalConfManager::Instance()->GetDecorationData(objectID);
  if (!row) {
    home::logMissingRow(*this);
    return;
  }
  ReadPlace(*row);
  mUpgradeResource = row->buildResource;
  mUpgradeCost = row->buildCost;
}

void QELDecoration::ConfirmBuild() {
  // The base class confirms first; the letter is counted afterwards.
  QELBuilding::ConfirmBuild();
  CountLetter(1);
}

void QELDecoration::CountLetter(int change) {
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (scene && QELUtility::IsLetterDecoration(objectID)) {
    scene->CachedLetterCount(scene->CachedLetterCount() + change);
  }
}

void QELDecoration::CompleteUpgrade() {
  LoadMeshMats();
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
}

QELBuilding::OperateList QELDecoration::OperateCodes() {
  InitBaseCode();
  // Selling is offered only where there is a home scene, which Sell needs as well.
  if (BuildMgr()) AddOperateCode(OPERATE_Sell);
  return mOps;
}

void QELDecoration::Sell() {
  using Act = StatisticsLog::USE_RESOURCE_WHERE_LIST;
  const Ref<BuildSceneManager> scene = BuildMgr();
  // Checked before anything is paid out or removed.
  if (!scene) return;
  Purse::earn({mUpgradeResource, sellPrice()},
              {.action = Act::Sell, .building = objectID, .uid = uID, .buildingLevel = mLevel});
  home::removeForGood(*this);
  // Gems count when the server has agreed; when nothing can be uploaded now, it hears of it later.
  const SnsGlobal& global = *SnsGlobal::instance();
  const bool offline = *SnsGlobal::isInResetMode || global.isEditMode || TutRoot::sTutorialMode();
  // Other resources, and sales made offline, need no answer, so the decoration goes at once. After
  // an online sale for gems it stays in the scene until GemCheckComplete.
  if (mUpgradeResource != RESOURCE_Diamond || offline) {
    Leave();
    return;
  }
  // The callback has to be in place before the check starts, or its end could go unnoticed.
  SnsGameManager::instance()->onGemCheckComplete = {this, &QELDecoration::GemCheckComplete};
  SnsGameManager::instance()->UseGemCheck();
}

void QELDecoration::Leave() {
  CountLetter(-1);
  TakeAway();
}

void QELDecoration::GemCheckComplete() {
  // Unhooked first, so that a later gem check does not call this decoration again.
  SnsGameManager::instance()->onGemCheckComplete = nullptr;
  Leave();
}
