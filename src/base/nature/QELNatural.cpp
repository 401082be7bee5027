/*
 * Handles a natural object that the player pays to clear. The price and time of clearing go into
 * the fields for upgrades, so the base class's upgrade runs it. CompleteUpgrade then pays the
 * loot, counts the achievement, frees the builder and ends in ForceDestroy, which can also remove
 * the object without any loot.
 */
#include "base/nature/QELNatural.h"

#include "base/nature/NaturalManager.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/objects/MessageRouter.h"
#include "game/player/Purse.h"
#include "game/player/QELAchievementData.h"
#include "game/player/StatisticsLog.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(QELNatural, RemovableBuilding) {}

void QELNatural::InitWithPredefinedData() {
  const auto row = Conf::DecorationNaturalConfManager::Instance()->GetNaturalData(objectID);
  if (!row) {
    home::logMissingRow(*this);
    return;
  }
  ReadPlace(*row);
  mUpgradeResource = row->clearResource;
  mUpgradeCost = row->clearCost;
  mUpgradeTime =
      QELUtility::ConvertToSec(0, row->clearTimeHour, row->clearTimeMinute, row->clearTimeSecond);
  mCanMove = SnsGlobal::instance()->isEditMode;
}

void QELNatural::CompleteUpgrade() {
  // Loot is paid only for a clearing that is under way.
  if (State() != STATE_Upgrade) return;
  using Act = StatisticsLog::USE_RESOURCE_WHERE_LIST;
  const auto row = Conf::DecorationNaturalConfManager::Instance()->GetNaturalData(objectID);
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (!row || !scene) return;
  const auto settings =
      Conf::GameplayConfManager::Instance()->GetConfig<NaturalManager::NaturalLimitedConf>();
  // The setting is in percent: with 30, draws up to 0.3 give the first loot and the others the
  // second. Without settings it is the second.
  const bool first = settings && Random::share() <= float(settings->naturalLootRes1Prob) / 100;
  const Resource resource = first ? row->lootResource1 : row->lootResource2;
  // Pays double the count in the table, so 5 there brings 10. The label shows the doubled number
  // too.
  const int loot = 2 * (first ? row->lootCount1 : row->lootCount2);
  Purse::earn(
      {resource, loot},
      {.action = Act::LootNatural, .building = objectID, .uid = uID, .buildingLevel = mLevel});
  home::addToAchievement(Achievement::ObstaclesRemoved, 1);
  scene->MakeWorkerBackHut(uID);
  // Needs the node's position, so it comes before the object is destroyed.
  NaturalManager::instance()->ShowLootResource(mUIYOffset, resource, loot, node().position());
  ForceDestroy();
}

QELBuilding::OperateList QELNatural::OperateCodes() {
  InitBaseCode();
  if (BuildMgr()) AddRemoveCodes();
  return mOps;
}

void QELNatural::ForceDestroy() {
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
  home::removeForGood(*this);
  // Comes last, because it destroys this object.
  TakeAway();
}
