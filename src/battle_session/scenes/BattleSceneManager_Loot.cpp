// How much of the defender's resources each building can give up. The buildings' rob components
// take it from there, hit by hit.
#include "battle_session/scenes/BattleSceneManager.h"

#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/ResourceGarage.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/loot/CollectorRobComponent.h"
#include "battle_session/loot/GarageRobComponent.h"
#include "battle_session/loot/TownCenterRobComponent.h"
#include "config/buildings/RobResourceLimitConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/animation/StorageAnim.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "game/rules/Loot.h"
#include "net/session/SnsGameManager.h"

namespace {

// Works out how much gold, food and gems can be taken from the defender and splits it among the
// town centre, garages and collectors. InitRobResource first spreads the owner's stock over the
// storages, then InitRobResourceNum sorts the buildings by resource and gives them rob components
// with their totals, and finally GetRobResourceNum adds those totals up. The order matters,
// because each step reads what the one before has left in the buildings. Depending on the kind of
// battle, buildings either give up all they hold or a share cut down by the server's rates, a cap
// by town centre level and the gap between the two players.
constexpr float share = rules::lootShare;
constexpr int firstComputerGroup = 101;

// Rounding up means that even a small share yields at least one, while zero stays zero. It is done
// per building, so sums can exceed the exact share: three garages at 10.2 give 33, not 31.
int upTo(float amount) { return num::toInt(std::ceil(amount)); }

// By level, the lower ones first.
template <class T>
void sortByLevel(std::vector<Ref<T>>& buildings) {
  stableSort(buildings, [](const Ref<T>& a, const Ref<T>& b) { return a->level() < b->level(); });
}

// A building without a rob component counts as nothing, so the sum also works where a kind of
// building was never prepared, such as the collectors in an empire challenge.
template <class T>
int robbable(const std::vector<Ref<T>>& buildings) {
  int sum = 0;
  for (const Ref<T>& one : buildings) {
    if (one && one->robComponent()) sum += one->robComponent()->robCount();
  }
  return sum;
}

// The component is reused if the node already has one, so preparing a garage again initialises the
// same component instead of adding a second.
void prepare(ResourceGarage& garage, int total) {
  garage.robComponent(garage.node().getOrAdd<GarageRobComponent>());
  garage.robComponent()->Init(&garage, total);
}

void prepare(ResourceCollector& collector, int total) {
  collector.robComponent(collector.node().getOrAdd<CollectorRobComponent>());
  collector.robComponent()->Init(&collector, total, collector.curCapacity());
}

void prepare(TownCenter& town, int gold, int food) {
  town.robComponent(town.node().getOrAdd<TownCenterRobComponent>());
  town.robComponent()->Init(gold, food, town.totalHP());
}

// How full it looks.
int fillLevel(int amount, int capacity) {
  // Both limits are exclusive: of a capacity of 1000, 201 shows level 2, 200 shows level 1 and 100
  // shows level 0.
  const auto full = static_cast<float>(capacity), held = static_cast<float>(amount);
  return held > 0.2f * full ? 2 : held > 0.1f * full ? 1 : 0;
}

}  // namespace

void BattleSceneManager::ClearLoot() {
  mGoldGarages.clear();
  mFoodGarages.clear();
  mGemGarages.clear();
  mGoldCollectors.clear();
  mFoodCollectors.clear();
  mCanRobGoldCount = mCanRobFoodCount = mCanRobGemCount = 0;
  mGoldPlundered = mFoodPlundered = mGemPlundered = 0;
  mReturnGold = mReturnFood = mProtectedGoldByVault = 0;
}

void BattleSceneManager::InitRobResource() {
  const PlayerData& owner = *mOpponentData;
  // Only gold beyond the vault is spread over the storages: 5000 with a vault of 2000 leaves 3000,
  // and 1500 leaves none rather than a negative amount.
  const int gold = std::max(0, owner.GetGold() - owner.GetVaultCapacity());
  AssignResourceToStorages(RESOURCE_Gold, gold, false);
  AssignResourceToStorages(RESOURCE_Food, owner.GetFood(), false);
  AssignResourceToStorages(RESOURCE_Diamond, owner.GetGem(), false);
  InitRobResourceNum();
  // Where there is no loot the buildings still get their components; only the scene's own counts
  // are zero.
  const bool nothing = BattleKind::now().loot == BattleKind::Loot::None;
  mCanRobGoldCount = nothing ? 0 : GetRobResourceNum(RESOURCE_Gold);
  mCanRobFoodCount = nothing ? 0 : GetRobResourceNum(RESOURCE_Food);
  mCanRobGemCount = nothing ? 0 : GetRobResourceNum(RESOURCE_Diamond);
}

void BattleSceneManager::SortResourceBuildings() {
  for (auto* garages : {&mGoldGarages, &mFoodGarages, &mGemGarages}) garages->clear();
  for (auto* collectors : {&mGoldCollectors, &mFoodCollectors}) collectors->clear();
  // The type to cast to comes from the list itself. The call of front() stands inside decltype and
  // is never run, so an empty list does no harm. An object of another class is left out.
  const auto add = [](auto& list, QELObject* object) {
    using T = std::remove_reference_t<decltype(*list.front())>;
    if (auto* building = dynamic_cast<T*>(object)) list.emplace_back(building);
  };
  for (const auto& [uid, object] : mDictResource) {
    switch (object->objectID) {
      case BID_GoldMine:
        add(mGoldCollectors, object);
        break;
      case BID_Farm:
        add(mFoodCollectors, object);
        break;
      case BID_GoldStorage:
        add(mGoldGarages, object);
        break;
      case BID_Barn:
        add(mFoodGarages, object);
        break;
      case BID_GemBox:
        add(mGemGarages, object);
        break;
      default:
        break;
    }
  }
  // The sort is stable, so garages of the same level stay in the order in which mDictResource gave
  // them.
  sortByLevel(mGoldGarages);
  sortByLevel(mFoodGarages);
}

// Fills the rob components in one of two ways. If all can be looted, each building offers its full
// content without rates or limits; otherwise the town centre and garages share one calculation and
// the collectors of each resource have their own.
void BattleSceneManager::InitRobResourceNum() {
  SortResourceBuildings();
  if (BattleKind::now().loot == BattleKind::Loot::All) {
    InitTowncenter_Local(1);
    for (const auto* garages : {&mGoldGarages, &mFoodGarages, &mGemGarages}) {
      for (const auto& garage : *garages) prepare(*garage, garage->curStorageCapacity());
    }
    if (SnsGameManager::instance()->IsEmpireChallenge()) return;  // the reward is all there is
    for (const auto* collectors : {&mGoldCollectors, &mFoodCollectors}) {
      for (const auto& collector : *collectors) prepare(*collector, collector->curCapacity());
    }
    return;
  }
  InitTownAndGarages();
  const auto& rates = mOpponentData->robRatio;
  // The check for an empty list is needed because CulRobCollectorExtraRate reads the first
  // collector to learn the kind. Without rates from the server 100 is used, which reduces nothing.
  if (!mGoldCollectors.empty()) InitCollectors(mGoldCollectors, rates ? rates->gold : 100);
  if (!mFoodCollectors.empty()) InitCollectors(mFoodCollectors, rates ? rates->oil : 100);
}

void BattleSceneManager::InitTowncenter_Local(float ratio) {
  const auto town = townCenter();
  if (!town) return;
  prepare(*town, upTo(static_cast<float>(town->curStoredGold()) * ratio),
          upTo(static_cast<float>(town->curStoredFood()) * ratio));
}

// Without rates nothing can be taken here.
void BattleSceneManager::InitTownAndGarages() {
  // The zero rates stay in place when the server sent none, and as factors they bring the totals
  // of the town centre and garages to zero.
  float goldRate = 0, foodRate = 0, goldShare = share, foodShare = share;
  if (const auto& rates = mOpponentData->robRatio) {
    goldRate = CulRobGarageExtraRate(RESOURCE_Gold, share, rates->gold);
    foodRate = CulRobGarageExtraRate(RESOURCE_Food, share, rates->oil);
    goldShare = static_cast<float>(rates->gold) * share / 100;
    foodShare = static_cast<float>(rates->oil) * share / 100;
  }
  const float limit = GetTownLimitPercent();
  if (const auto town = townCenter()) {
    prepare(*town,
            upTo(limit * (goldRate * (goldShare * static_cast<float>(town->curStoredGold())))),
            upTo(limit * (foodRate * (foodShare * static_cast<float>(town->curStoredFood())))));
  }
  // The same product of share, rate and limit is used here as for the town centre, so a resource
  // is cut evenly wherever it is stored.
  InitGarages(mGoldGarages, goldShare * goldRate * limit);
  InitGarages(mFoodGarages, foodShare * foodRate * limit);
}

void BattleSceneManager::InitGarages(const std::vector<Ref<ResourceGarage>>& garages, float ratio) {
  for (const Ref<ResourceGarage>& garage : garages) {
    prepare(*garage, upTo(static_cast<float>(garage->curStorageCapacity()) * ratio));
  }
}

// There is a highest amount for each level of the town centre.
float BattleSceneManager::CulRobGarageExtraRate(Resource resource, float robRatio,
                                                int reduceRatio) {
  const PlayerData& owner = *mOpponentData;
  if (resource != RESOURCE_Food && resource != RESOURCE_Gold) return 1;
  const int amount = resource == RESOURCE_Food ? owner.GetFood() : owner.GetGold();
  // Zero gold would divide by zero, so the vault rate then keeps its earlier value. With 5000 gold
  // and a vault of 2000 it becomes 0.6, the part that lies outside the vault.
  if (resource == RESOURCE_Gold && amount != 0) {
    mGoldLostRateByVault = static_cast<float>(std::max(0, amount - owner.GetVaultCapacity())) /
                           static_cast<float>(amount);
  }
  const int most = QELUtility::GetTotalRobMaxCount(owner.GetTownCenterLevel());
  const int taken = upTo(static_cast<float>(amount) * robRatio);
  // Scales everything down so that the whole loot meets the cap: if the share comes to 40000 and
  // the cap is 30000, the factor is 0.75. Below the cap it is 1.
  const float limited = taken > most ? static_cast<float>(most) / static_cast<float>(taken) : 1;
  return limited * static_cast<float>(reduceRatio) / 100;
}

// Strong attackers get less from weak defenders.
float BattleSceneManager::GetTownLimitPercent() const {
  constexpr int highest = 10;
  auto* limits = Conf::RobResourceLimitConfManager::Instance();
  const auto classOf = [&](const PlayerData& player) {
    // Classes are capped before they are compared, so above the cap players count as equal: 12
    // against 11 gives a difference of 0, and 12 against 9 gives 1. The difference is negative
    // when the defender is the stronger one.
    return std::min(limits->GetLimitPercentsTownMap(player.GetTownCenterLevel()), highest);
  };
  return limits->GetLimitPercent(classOf(*mPlayerData) - classOf(*mOpponentData));
}

void BattleSceneManager::InitCollectors(const std::vector<Ref<ResourceCollector>>& collectors,
                                        int reduceRatio) {
  const float part = static_cast<float>(reduceRatio) * share / 100;
  // The rate is worked out once from all collectors of the resource together and then applied to
  // each, so the cap holds for the group and not for a single building.
  const float rate = CulRobCollectorExtraRate(collectors, part, reduceRatio);
  const float limit = GetTownLimitPercent();
  for (const Ref<ResourceCollector>& collector : collectors) {
    const int total = upTo(limit * (rate * (part * static_cast<float>(collector->curCapacity()))));
    // The picture shows how much can be taken, not how much the collector holds, so a full one may
    // look nearly empty to the attacker.
    if (auto* picture = dynamic_cast<StorageAnim*>(collector->anim().get())) {
      picture->SetStorageLevel(fillLevel(total, collector->totalCapacity()));
    }
    prepare(*collector, total);
  }
}

// The computer's collectors hold what the server says, whatever lies in them.
float BattleSceneManager::CulRobCollectorExtraRate(
    const std::vector<Ref<ResourceCollector>>& collectors, float robRatio, int reduceRatio) {
  int held = 0, capacity = 0;
  for (const Ref<ResourceCollector>& collector : collectors) {
    held += collector->curCapacity();
    capacity += collector->totalCapacity();
  }
  // At least 1, because the amount is a divisor below.
  float amount = static_cast<float>(std::max(held, 1)), rate = 1;
  const QELObjectID kind = collectors.front()->objectID;
  const PlayerData& owner = *mOpponentData;
  if (owner.groupId >= firstComputerGroup && (kind == BID_Farm || kind == BID_GoldMine)) {
    const int product = kind == BID_Farm ? owner.productOil : owner.productGold;
    // The product cannot exceed what the collectors have room for. The rate then stretches their
    // content to that amount: with 200 held, a product of 1000 and room for 600, the rate is 3,
    // and a collector holding 50 counts as 150.
    const auto made = static_cast<float>(std::min(product, capacity));
    rate = made / amount;
    amount = made;
  }
  // Without a town centre the cap of level 1 applies.
  const int most = QELUtility::GetCollectorRobMaxCount(townCenter() ? townCenter()->level() : 1);
  const int taken = upTo(amount * robRatio);
  if (taken <= most) return rate;
  // The rate from above is kept and scaled down further: with 500 to take, a cap of 400 and a
  // reduceRatio of 100, it is multiplied by 0.8.
  return rate * (static_cast<float>(most) / static_cast<float>(taken) *
                 static_cast<float>(reduceRatio) / 100);
}

// Reads only the rob components, so it is of use only after InitRobResourceNum. Gems come from the
// gem boxes alone, and a missing town centre adds nothing.
int BattleSceneManager::GetRobResourceNum(Resource resource) {
  const auto town = townCenter();
  const auto rob = town ? town->robComponent() : nullptr;
  if (resource == RESOURCE_Gold) {
    return (rob ? rob->goldRobCount() : 0) + robbable(mGoldGarages) + robbable(mGoldCollectors);
  }
  if (resource == RESOURCE_Food) {
    return (rob ? rob->foodRobCount() : 0) + robbable(mFoodGarages) + robbable(mFoodCollectors);
  }
  return robbable(mGemGarages);
}
