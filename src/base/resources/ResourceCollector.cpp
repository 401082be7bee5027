/*
 * Works out what waits in a collector and pays it to the player. UpdateResourceCount derives the
 * amount from lastClearTime, so emptying means moving that time forward, which TakeOut does.
 * Selecting the building leads through AutoCollect to Collect, which looks for room before it
 * calls TakeOut. The count needs the limits and the rate that InitWithPredefinedData reads from
 * the table, and the record mRCData that Init or ConfirmBuild sets.
 */
#include "base/resources/ResourceCollector.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/loot/CollectorRobComponent.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/CollectorConf.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/animation/MineAnim.h"
#include "game/buildings/OperateType.h"
#include "game/buildings/ResourceCollectorData.h"
#include "game/objects/AccelerateData.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/QELAchievementData.h"
#include "game/player/StatisticsLog.h"
#include "heroes/data/SkinDungeonArmyHelper.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/InstructionManager.h"
#include "ui/above_objects/CollectResource.h"
#include "ui/above_objects/ResourceCount.h"

DESCRIBE(ResourceCollector, QELBuilding) {}

static std::shared_ptr<Conf::CollectorConf> table(QELObjectID kind) {
  return std::dynamic_pointer_cast<Conf::CollectorConf>(
      Conf::BuildingConfManager::Instance()->GetData(kind));
}

// False for what no collector makes.
static bool hasRoom(const PlayerData& player, Resource resource) {
  return (resource == RESOURCE_Gold && player.GetGold() < player.GetGoldMax()) ||
         (resource == RESOURCE_Food && player.GetFood() < player.GetFoodMax());
}

void ResourceCollector::onWake() {
  QELBuilding::onWake();
  mTotalCapacity = mIconLimit = mProductionRate = mProductionRateMax = 0;
}

void ResourceCollector::onDestroy() {
  QELBuilding::onDestroy();
  DeleteDefensePetInVirtualScene();
}

void ResourceCollector::Clear() {
  QELBuilding::Clear();
  if (mCollectUI) mCollectUI->Clear();
  if (ResourceCount* count = get<ResourceCount>()) count->Clear();
  if (mRobComponent) mRobComponent->Clear();
}

void ResourceCollector::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto conf = table(objectID);
  if (!conf || conf->upgradeData.empty()) {
    home::logMissingRow(*this);
    return;
  }
  const Conf::CollectorUpgradeConf& row = *conf->upgradeData.level(mLevel);
  mCollectResource = conf->collectResource;
  mTotalCapacity = row.resourceMax;
  mIconLimit = row.resourceIconLimit;
  mProductionRate = row.resourcePerHour;
  mProductionRateMax = conf->upgradeData.back()->resourcePerHour;
  RefreshProduction();
}

void ResourceCollector::RefreshProduction() {
  // The scale is a product that is kept until the next call, so this has to run again when the
  // ratio changes. Without a table row the old scale stays.
  if (const auto conf = table(objectID)) mProductionScale = conf->scale * float(CurAccRatio());
}

void ResourceCollector::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  mRCData = std::dynamic_pointer_cast<ResourceCollectorData>(data);
  UpdateResourceCount();
  UpdateMovePosList();
  CreateDefensePetInVirtualScene();
}

Vec3 ResourceCollector::GetAttackPosition(QELObject* attacker, const MapPos& start) {
  return GetGuardedPosition(attacker, start);
}

void ResourceCollector::StateAttacked(AttackMsg* message) {
  QELBuilding::StateAttacked(message);
  if (!mRobComponent) return;
  // Robbed gets the hit points as the base call has left them. Without the component there is
  // nothing to rob and the record is not marked.
  mRobComponent->Robbed(mCurHP, message->damage);
  Dirty(true);
}

void ResourceCollector::Reset() {
  QELBuilding::Reset();
  UpdateResourceCount();
  UpdatePatrolPositions();
}

void ResourceCollector::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  mRCData = std::dynamic_pointer_cast<ResourceCollectorData>(mBuildingData);
  ShowFill(0);
  UpdatePatrolPositions();
}

void ResourceCollector::Select() {
  AutoCollect();
  QELBuilding::Select();
}

void ResourceCollector::UnSelect() {
  QELBuilding::UnSelect();
  UpdateResourceCount();
}

void ResourceCollector::CompleteMove() {
  QELBuilding::CompleteMove();
  UpdateMovePosList();
}

void ResourceCollector::ReplacedBuildPosition() {
  QELBuilding::ReplacedBuildPosition();
  UpdateMovePosList();
}

// At home a boost of the whole player goes before the building's own, as long as it runs; at its
// end time it no longer counts.
std::shared_ptr<Conf::AccelerateData> ResourceCollector::AccData() const {
  if (BuildMgr()) {
    const auto& ofAll = player().accData;
    if (ofAll && serverNow() < ofAll->endTime) return ofAll;
  }
  return QELBuilding::AccData();
}

QELBuilding::OperateList ResourceCollector::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  // An upgrading collector can neither be emptied nor boosted, as Collect refuses it too.
  if (State() != STATE_Upgrade) {
    AddOperateCode(OPERATE_Collect);
    if (CanAccelerate()) AddOperateCode(OPERATE_Accelerate);
  }
  InitPetDefensePost();
  return mOps;
}

void ResourceCollector::onFrame() {
  QELBuilding::onFrame();
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Update, uID, uID, 0);
}

void ResourceCollector::StateProduce() {
  State(STATE_Produce);
  // The record is changed and marked only when it says something else, so entering the state again
  // causes no new mark. Outside the home base it is left alone.
  if (BuildMgr() && mRCData && mRCData->buildingState != STATE_Produce) {
    mRCData->buildingState = STATE_Produce;
    Dirty(true);
  }
  if (auto* anim = dynamic_cast<MineAnim*>(mAnim.get())) anim->SetWork();
}

void ResourceCollector::StateProducing() {
  UpdateResourceCount();
  // The equality is reached because the count is clamped to mTotalCapacity. TakeOut sends the
  // message that gets an idle collector out of this state.
  if (mCurCapacity == mTotalCapacity) State(STATE_Idle);
}

// With scale 1, a rate of 1200 an hour and 1800 seconds since the last clearing, 600 are made. A
// hero factor of 1.5 makes that 900, and if 1000 fit in, 900 wait. A server time before
// lastClearTime gives a negative product, which the clamp turns into 0.
void ResourceCollector::UpdateResourceCount() {
  // While it is upgraded the count stays at the 0 that TakeOut left in Upgrade.
  if (State() == STATE_Upgrade || !mRCData) return;
  mCurTime = serverNow();
  const auto elapsed = float(mCurTime - mRCData->lastClearTime);
  const float made = mProductionScale * float(mProductionRate) * elapsed / 3600.0f;
  constexpr float most = 1e9f;  // after years away it would not fit a whole number
  const auto whole = float(num::round(num::clamp(made, 0.0f, most)));
  const int amount = num::toInt(std::min(player().HeroProduction() * whole, most));
  // With a skin army nothing waits, whatever the time says.
  const bool skinArmy = QuvData::SkinDungeonArmyHelper::Instance()->IsSkinArmy();
  mCurCapacity = skinArmy ? 0 : num::clamp(amount, 0, mTotalCapacity);
  const auto total = float(mTotalCapacity), waiting = float(mCurCapacity);
  // With room for 1000, the look changes above about 333 and above about 667, so 900 shows level
  // 2.
  ShowFill(total * 0.666667f < waiting ? 2 : total * 0.333333f < waiting ? 1 : 0);
  // Falling below the limit does not remove the icon here; TakeOut and Clear do that.
  if (mCurCapacity < mIconLimit) return;
  if (!mCollectUI) mCollectUI = add<CollectResource>();
  // The count runs often, so an icon that is already in the hint list is not set up again.
  if (!mCollectUI->inHintList()) mCollectUI->Init(mUIYOffset, mCollectResource);
}

void ResourceCollector::ShowFill(int level) {
  if (auto* anim = dynamic_cast<StorageAnim*>(mAnim.get())) anim->SetStorageLevel(level);
}

// Needs mRCData, since TakeOut writes to it; AutoCollect tests for it first.
void ResourceCollector::Collect() {
  if (State() == STATE_Upgrade) return;
  if (!hasRoom(player(), mCollectResource)) {
    static const std::map<Resource, const char*> tips{{RESOURCE_Gold, "SCM_BUILDMOREGOLD"},
                                                      {RESOURCE_Food, "SCM_BUILDMOREBARN"},
                                                      {RESOURCE_Iron, "SCM_BUILDMOREIRON"}};
    if (const auto tip = tips.find(mCollectResource); tip != tips.end()) {
      showRedTip(Conf::LangMappingKeys::GetString(tip->second));
    }
    return;
  }
  const bool food = mCollectResource == RESOURCE_Food;
  // Copied because TakeOut sets mCurCapacity to 0, while the achievement and the shown number need
  // it afterwards.
  const int collected = mCurCapacity;
  TakeOut();
  home::addToAchievement(food ? Achievement::FoodCollected : Achievement::GoldCollected, collected);
  ShowFill(0);
  home::showCount(*this, mCollectResource, collected);
  if (mAnim) food ? mAnim->EffectSelectFood(uID) : mAnim->EffectSelectGold(uID);
}

// Moves what waits into the storages and begins anew; what finds no room is lost.
void ResourceCollector::TakeOut() {
  Purse::earn({mCollectResource, mCurCapacity},
              {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::CollectResource,
               .building = objectID,
               .uid = uID,
               .buildingLevel = mLevel});
  mCurCapacity = 0;
  mRCData->lastClearTime = serverNow();
  mRCData->plunderedResourceNum = 0;
  Dirty(true);
  // One that was full has gone idle in StateProducing, so it must be told to change its state
  // before it works again.
  if (State() != STATE_Produce) {
    MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
  }
  if (mCollectUI) mCollectUI->Clear();
}

// With the setting below 1 only the selected collector is emptied, and only from its icon limit
// on. Otherwise the selected one is collected at once, and then those of the same kind that have
// reached their limit.
void ResourceCollector::AutoCollect() {
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (!scene || !mRCData) return;
  const int all = Conf::GameplayConfManager::Instance()->GetConfField(
      Conf::GameplayConfManager::cKeyAutoCollectResources);
  if (all < 1) {
    if (mCurCapacity >= mIconLimit) Collect();
    return;
  }
  Collect();
  for (const Ref<QELObject>& object : scene->GetBuilding(objectID)) {
    auto* other = dynamic_cast<ResourceCollector*>(object.get());
    // Room is looked for anew each time, as the collectors before may have filled the storages.
    // Skipping here instead of in Collect also keeps the tip from showing once for each of them.
    if (other && other != this && other->mRCData && other->mCurCapacity >= other->mIconLimit &&
        hasRoom(player(), other->mCollectResource)) {
      other->Collect();
    }
  }
}

// Collect would refuse an upgrading building or full storages, so TakeOut is called directly.
void ResourceCollector::Upgrade() {
  QELBuilding::Upgrade();
  TakeOut();
}

void ResourceCollector::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  // It works from the moment of its end, also when the player hears of that later.
  mRCData->lastClearTime = std::min(mRCData->updateEndTime, serverNow());
  QELBuilding::CompleteUpgrade();
}
