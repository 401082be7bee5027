/*
 * Robbed is the centre: Take turns damage into an amount, which is then credited to the attacker's
 * home, charged to the defender and added to the battle's counters. After that come the HUD, the
 * storage animation, the loot effect and the entry in the shared battleData. Gold and food have
 * their own steps, because the defender can get part of them back. Init must run first, since it
 * sets the amounts and finds the battle manager that the other methods use.
 */
#include "battle_session/loot/ResourceRobComponent.h"

#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/Vault.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/effects/EffectManager.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/buildings/RobResourceLimitConfManager.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "game/animation/StorageAnim.h"
#include "game/objects/QELObjectID.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGameManager.h"

DESCRIBE(ResourceRobComponent, Component) {}

namespace {

// Gives null both when there is no such building and when the first one is not a T.
template <class T>
Ref<T> firstBuilding(SceneManager& scene, int objectID) {
  const auto buildings = scene.GetBuilding(objectID);
  return buildings.empty() ? nullptr : dynamic_cast<T*>(buildings.front().get());
}

}  // namespace

void ResourceRobComponent::Init(Resource resource, int totalRobCount, int totalHP,
                                ObjectAnim* anim) {
  mRobResource = resource;
  mTotalRobCount = mCanRobCount = totalRobCount;
  mTotalHP = totalHP;
  // Null for an animation of another kind and for a null argument; ShowRest then does nothing.
  mAnim = dynamic_cast<StorageAnim*>(anim);
  mAccumDamage = 0;
  mManager = QELCamera::ActiveScene<BattleSceneManager>();
  if (!mManager) {
    Log::error("error: cur active manager is not a battle type, can't init rob component!");
  }
  mOpponentData = PlayerManager::instance()->Opponent;
  mIsEmpireChallenge = SnsGameManager::instance()->IsEmpireChallenge();
}

int ResourceRobComponent::Robbed(int curHP, int damage) {
  if (mCanRobCount <= 0 || !mManager || mManager->IsBattleEnd()) return 0;
  const int taken = Take(curHP, damage);
  mCanRobCount -= taken;
  // The rate applies to each resource, not just gold, and only to the attacker's side: with a rate
  // of 1.5, 100 taken brings 150. The defender, the counters and the record go by the unscaled
  // amount.
  const int gained = num::toInt(PlayerManager::instance()->RobGoldRate() * taken);
  if (!mIsEmpireChallenge) {
    const auto home = QELCamera::instance()->buildSceneManager();
    // A smaller change than asked for means that part of the loot did not fit, which the manager
    // is told.
    if (home->ChangeResource(mRobResource, gained) < gained) mManager->LoseLoot();
    KnownAmounts::totalsNeeded();  // not every result tells the game server
  }
  if (mRobResource == RESOURCE_Gold) {
    TakeGold(taken, gained);
  } else if (mRobResource == RESOURCE_Food) {
    TakeFood(taken, gained);
  } else if (mRobResource == RESOURCE_Diamond) {
    mManager->gemPlundered(mManager->gemPlundered() + taken);
    mManager->canRobGemCount(mManager->canRobGemCount() - taken);
    // A collector's contents are not charged to the defender's balance here; CollectorRobComponent
    // lowers them by moving the collection time. Gold and food make the same distinction.
    if (!get<ResourceCollector>()) mOpponentData->AddGem(-taken);
  }
  if (mIsEmpireChallenge) {
    QuvGameManager::instance()->battleUI->UpdateEmpireChallengeResource(mRobResource, taken);
  }
  ShowRest();
  if (taken > 0) ShowLoot();
  // Written after mCanRobCount was lowered, so the record holds what is left after this hit.
  if (const QELBuilding* building = get<QELBuilding>()) {
    PlayerManager::instance()->battleData->AddRobData(building->uID, building->objectID,
                                                      mRobResource, mTotalRobCount, mCanRobCount);
  }
  return taken;
}

// What one hit earns. Damage that earns nothing counts for the next one.
int ResourceRobComponent::Take(int curHP, int damage) {
  // With 400 hit points and 100 to rob, a hit of 1 is worth 0.25, so nothing is taken and the 1 is
  // kept. A following hit of 99 makes 100, a share of 0.25, and takes 25; then the sum starts
  // again at 0.
  mAccumDamage += damage;
  // The hit that brings the building to 0 takes all that is left, so rounding in earlier hits
  // leaves no remainder.
  int taken = mCanRobCount;
  if (curHP != 0) {
    const float share = mTotalHP > 0 ? float(mAccumDamage) / float(mTotalHP) : 0;
    taken = num::clamp(num::toInt(share * float(mTotalRobCount)), 0, mCanRobCount);
    if (taken != 0) mAccumDamage = 0;
  }
  // In battles without loot the amount stays whole, because Robbed subtracts this 0.
  return BattleKind::now().loot == BattleKind::Loot::None ? 0 : taken;
}

// The defender loses what the vault does not cover, and gets part of that back.
void ResourceRobComponent::TakeGold(int taken, int gained) {
  mManager->goldPlundered(mManager->goldPlundered() + taken);
  mManager->canRobGoldCount(mManager->canRobGoldCount() - taken);
  if (!get<ResourceCollector>()) {
    // With a lost rate of 0.75, 100 taken costs the defender 75 and counts 25 as protected.
    const int lost = num::toInt(mManager->goldLostRateByVault() * taken);
    mManager->protectedGoldByVault(mManager->protectedGoldByVault() + taken - lost);
    mOpponentData->AddGold(-lost);
    const int returned = returnResourceInWorldBattle(RESOURCE_Gold, taken);
    // The vault's rate works only on what the world battle has not returned: if 20 of 100 came
    // back, it sees 80.
    returnResourceByVault(RESOURCE_Gold, taken - returned);
  }
  // An empire challenge has its own display, which Robbed updates.
  if (!mIsEmpireChallenge) {
    QuvGameManager::instance()->battleUI->UpdateEnemyGold(mManager->canRobGoldCount());
  }
  home::addToAchievement(Achievement::GoldTaken, gained);
}

// Unlike gold, food has no vault cover here: the defender is charged the full amount, and only a
// world battle returns some.
void ResourceRobComponent::TakeFood(int taken, int gained) {
  mManager->foodPlundered(mManager->foodPlundered() + taken);
  mManager->canRobFoodCount(mManager->canRobFoodCount() - taken);
  if (!get<ResourceCollector>()) {
    mOpponentData->AddFood(-taken);
    returnResourceInWorldBattle(RESOURCE_Food, taken);
  }
  if (!mIsEmpireChallenge) {
    QuvGameManager::instance()->battleUI->UpdateEnemyFood(mManager->canRobFoodCount());
  }
  home::addToAchievement(Achievement::FoodTaken, gained);
}

// A storage looks emptier with each third that is gone, and never fuller.
void ResourceRobComponent::ShowRest() {
  if (!mAnim) return;
  const auto rest = float(mCanRobCount), total = float(mTotalRobCount);
  // With 300 in total, 201 left gives level 2, 200 down to 100 gives 1, and 99 gives 0.
  const int level = total * 0.666667f < rest ? 2 : total * 0.333333f < rest ? 1 : 0;
  if (mAnim->storageLevel() > level) mAnim->SetStorageLevel(level);
}

void ResourceRobComponent::ShowLoot() {
  // One effect serves the building for all hits and is restarted only once it has stopped, so
  // quick hits do not cut it short. Diamonds have none.
  if (mLootEffect) {
    if (mLootEffect->stopped()) mLootEffect->play();
  } else if (mRobResource == RESOURCE_Gold) {
    mLootEffect = EffectManager::instance()->EffectLootGold(node().position());
  } else if (mRobResource == RESOURCE_Food) {
    mLootEffect = EffectManager::instance()->EffectLootFood(node().position());
  }
}

// Dropping the reference after handing the effect back keeps a later hit from playing an effect
// that is no longer ours.
void ResourceRobComponent::Clear() {
  if (mLootEffect) EffectManager::instance()->UnSpawnLootObject(&mLootEffect->node());
  mLootEffect = nullptr;
}

// Gives the amount returned, so that the caller can leave it out of the vault's share; 0 outside
// world battles or without a town centre.
int ResourceRobComponent::returnResourceInWorldBattle(Resource resource, int plunderedNum) {
  if (!SnsGameManager::instance()->isWorldBattle) return 0;
  if (!townCenter) townCenter = firstBuilding<TownCenter>(*mManager, BID_TownCenter);
  if (!townCenter) return 0;
  const float share =
      Conf::RobResourceLimitConfManager::Instance()->GetReturnPercentByTLevel(townCenter->level());
  const int returned = num::toInt(share * float(plunderedNum));
  if (returned >= 1) GiveBack(resource, returned);
  return returned;
}

void ResourceRobComponent::returnResourceByVault(Resource resource, int plunderedNum) {
  if (!vault) vault = firstBuilding<Vault>(*mManager, BID_Vault);
  if (!vault || vault->storageResource() != resource) return;
  // A rate of 0.25 on 80 gives 20, but with only 5 free in the vault just 5 come back.
  const int amount =
      std::min(num::toInt(vault->returnRate() * float(plunderedNum)), vault->curFreeCapacity());
  // The vault's fill is raised only if the resource was really given back, which keeps the two in
  // step.
  if (amount >= 1 && GiveBack(resource, amount)) mOpponentData->AddVaultCapacity(amount);
}

bool ResourceRobComponent::GiveBack(Resource resource, int amount) {
  if (resource == RESOURCE_Gold) {
    mOpponentData->AddGold(amount);
    mManager->returnGold(mManager->returnGold() + amount);
  } else if (resource == RESOURCE_Food) {
    mOpponentData->AddFood(amount);
    mManager->returnFood(mManager->returnFood() + amount);
  } else {
    return false;
  }
  return true;
}
