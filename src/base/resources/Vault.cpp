/*
 * Reads the vault's capacity and return rate from the table and pays its content to the player.
 * The amount is no member: curStorageCapacity asks the record of a player for it each time, so
 * isFull and isEmpty follow changes there without being told.
 */
#include "base/resources/Vault.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/CollectorConf.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/CollectResource.h"
#include "ui/above_objects/ResourceCount.h"

DESCRIBE(Vault, QELBuilding) {}

void Vault::onWake() {
  QELBuilding::onWake();
  mTotalStorageCapacity = 0;
}

void Vault::Clear() {
  QELBuilding::Clear();
  if (mCollectUI) mCollectUI->Clear();
  if (ResourceCount* count = get<ResourceCount>()) count->Clear();
}

void Vault::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto conf = std::dynamic_pointer_cast<Conf::VaultConf>(
      Conf::BuildingConfManager::Instance()->GetData(objectID));
  if (!conf || conf->upgradeData.empty()) {
    home::logMissingRow(*this);
    return;
  }
  mStorageResource = conf->storageResource;
  mReturnRate = conf->returnRate;
  mTotalStorageCapacity = conf->upgradeData.level(mLevel)->maxStored;
}

QELBuilding::OperateList Vault::OperateCodes() {
  InitBaseCode();
  if (BuildMgr()) InitUpgradeCode();
  return mOps;
}

void Vault::Collect() {
  if (State() == STATE_Upgrade) return;
  // Read before the record is set to 0, since the shown number needs it afterwards. An empty vault
  // pays nothing and is not marked, but its icon still goes.
  if (const int amount = curStorageCapacity(); amount > 0) {
    player().AddGold(amount);
    KnownAmounts::totalsNeeded();
    player().SetVaultCapacity(0);
    Dirty(true);
    home::showCount(*this, mStorageResource, amount);
  }
  if (mCollectUI) mCollectUI->Clear();
}

int Vault::curStorageCapacity() const {
  const PlayerManager& players = *PlayerManager::instance();
  // In a battle scene the vault on the map is the opponent's. Without a record it counts as empty.
  const auto& owner =
      QELCamera::ActiveScene<BattleSceneManager>() ? players.Opponent : players.Player;
  return owner ? owner->GetVaultCapacity() : 0;
}
