/*
 * Gives a storage its capacity from the table, keeps the amount shown in it, and picks the look
 * that fits the two. When an upgrade is complete, the limit of the player for that one resource is
 * measured again over the whole base. GoldStorage and Barn first let ResourceGarage do this and
 * then update their achievements with the new level.
 */
#include "base/resources/ResourceGarage.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/loot/GarageRobComponent.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/CollectorConf.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/animation/StorageAnim.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"

DESCRIBE(ResourceGarage, QELBuilding) {}

void ResourceGarage::onWake() {
  QELBuilding::onWake();
  mTotalStorageCapacity = mCurStorageCapacity = 0;
}

void ResourceGarage::onDestroy() {
  QELBuilding::onDestroy();
  DeleteDefensePetInVirtualScene();
}

void ResourceGarage::Clear() {
  QELBuilding::Clear();
  if (mRobComponent) mRobComponent->Clear();
}

void ResourceGarage::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto conf = std::dynamic_pointer_cast<Conf::StorageConf>(
      Conf::BuildingConfManager::Instance()->GetData(objectID));
  // The capacity then stays at the 0 from onWake, and BuildSceneManager takes that as a sign of
  // missing rows.
  if (!conf || conf->upgradeData.empty()) {
    home::logMissingRow(*this);
    return;
  }
  mStorageResource = conf->storageResource;
  mTotalStorageCapacity = conf->upgradeData.level(mLevel)->maxStored;
}

// mTotalStorageCapacity belongs to mLevel. When the level by now differs, its own row is read, and
// nothing is stored. Without a table the known capacity is the answer.
int ResourceGarage::capacityByNow() const {
  const auto conf = std::dynamic_pointer_cast<Conf::StorageConf>(
      Conf::BuildingConfManager::Instance()->GetData(objectID));
  if (levelByNow() == mLevel || !conf || conf->upgradeData.empty()) return mTotalStorageCapacity;
  return conf->upgradeData.level(levelByNow())->maxStored;
}

void ResourceGarage::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  UpdateStorageLevel();
  UpdatePatrolPositions();
  CreateDefensePetInVirtualScene();
}

Vec3 ResourceGarage::GetAttackPosition(QELObject* attacker, const MapPos& start) {
  return GetGuardedPosition(attacker, start);
}

void ResourceGarage::StateAttacked(AttackMsg* message) {
  QELBuilding::StateAttacked(message);
  if (mRobComponent) mRobComponent->Robbed(mCurHP, message->damage);
  Dirty(true);
}

void ResourceGarage::Reset() {
  QELBuilding::Reset();
  UpdatePatrolPositions();
}

void ResourceGarage::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  UpdatePatrolPositions();
}

void ResourceGarage::CompleteUpgrade() {
  // A second call after the upgrade is done stops here.
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  if (const Ref<BuildSceneManager> scene = BuildMgr()) {
    PlayerData& player = ::player();
    // Summed up after the base call, so that the finished upgrade is part of it.
    const int capacity = scene->GetResourceNumMax(mStorageResource);
    if (mStorageResource == RESOURCE_Gold) player.InitGoldMax(capacity);
    if (mStorageResource == RESOURCE_Food) player.InitFoodMax(capacity);
    if (mStorageResource == RESOURCE_Iron) player.InitIronMax(capacity);
  }
  // The same amount can look smaller now: 600 of 800 is level 2, but 600 of 2000 is level 0.
  UpdateStorageLevel();
}

void ResourceGarage::CompleteMove() {
  QELBuilding::CompleteMove();
  UpdateMovePosList();
}

QELBuilding::OperateList ResourceGarage::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  InitPetDefensePost();
  return mOps;
}

void ResourceGarage::ReplacedBuildPosition() {
  QELBuilding::ReplacedBuildPosition();
  UpdateMovePosList();
}

void ResourceGarage::curStorageCapacity(int amount) {
  // 1200 put into a storage for 1000 become 1000. isFull compares for equality and relies on this
  // bound.
  mCurStorageCapacity = num::clamp(amount, 0, mTotalStorageCapacity);
  UpdateStorageLevel();
}

void ResourceGarage::UpdateStorageLevel() {
  auto* anim = dynamic_cast<StorageAnim*>(mAnim.get());
  // A building without such an animation has no look to change.
  if (!anim) return;
  const auto total = float(mTotalStorageCapacity), stored = float(mCurStorageCapacity);
  anim->SetStorageLevel(total * 0.666667f < stored ? 2 : total * 0.333333f < stored ? 1 : 0);
}

DESCRIBE(GoldStorage, ResourceGarage) {}

void GoldStorage::CompleteUpgrade() {
  // Tested here as well, because ResourceGarage::CompleteUpgrade returns without saying that it
  // did nothing, and the achievements would be updated all the same.
  if (State() != STATE_Upgrade) return;
  ResourceGarage::CompleteUpgrade();
  home::raiseAchievement(Achievement::GoldStorageLevel, mLevel);
  PlayerManager& players = *PlayerManager::instance();
  players.UpdateRecAchievements({12, 23, 41, 53, 64, 69}, {2, 3, 5, 6, 7, 8}, objectID);
  // Level 1 means that the storage has just been built, which concerns a second set of
  // achievements.
  if (mLevel == 1) players.UpdateRecAchievements({2, 7}, false);
}

DESCRIBE(Barn, ResourceGarage) {}

void Barn::CompleteUpgrade() {
  // As in GoldStorage, the state must be tested before the base call, which leaves it.
  if (State() != STATE_Upgrade) return;
  ResourceGarage::CompleteUpgrade();
  home::raiseAchievement(Achievement::BarnLevel, mLevel);
  PlayerManager& players = *PlayerManager::instance();
  players.UpdateRecAchievements({14, 16, 25, 43, 55, 65, 72}, {2, 4, 3, 5, 6, 7, 8}, objectID);
  if (mLevel == 1) players.UpdateRecAchievements({4, 9}, false);
}

DESCRIBE(IronStorage, ResourceGarage) {}
