// How a player's gold, food, iron and gems are shown lying in the buildings that hold them.
#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceGarage.h"
#include "base/resources/Vault.h"
#include "game/effects_and_sound/SEData.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/SceneManager.h"

namespace {

// The kind of building that stores it; none for what no building stores.
QELObjectID storageOf(Resource resource) {
  switch (resource) {
    case RESOURCE_Gold:
      return BID_GoldStorage;
    case RESOURCE_Food:
      return BID_Barn;
    case RESOURCE_Diamond:
      return BID_GemBox;
    case RESOURCE_Iron:
      return BID_IronStorage;
    default:
      return ID_None;
  }
}

// Whatever is not gold lands in the food store, so callers must sort out other resources first.
void storeInTown(TownCenter& town, Resource resource, int amount) {
  resource == RESOURCE_Gold ? town.curStoredGold(amount) : town.curStoredFood(amount);
}

}  // namespace

// Empties each storage of the resource, then deals count out from the smallest capacity up. With
// 100 to lay into capacities 10, 30 and 1000, the equal share is 33, so the first takes 10; of the
// 90 left the share is 45, so the second takes 30; the last gets 60. What exceeds the sum of the
// capacities is not shown anywhere.
void SceneManager::AssignResourceToStorages(Resource resource, int count, bool isAssignVault) {
  const QELObjectID kind = storageOf(resource);
  if (kind == ID_None) {
    Log::error("Err: no defination for resource {} in AssignResourceToStorages",
               enumText(resource));
    return;
  }
  std::vector<ResourceGaragePacker> shares;
  for (const Ref<QELObject>& object : GetBuilding(kind)) {
    auto* storage = dynamic_cast<ResourceGarage*>(object.get());
    if (!storage) continue;
    shares.push_back({object, storage->totalStorageCapacity(), storage->storageResource()});
    // AssignResourceHelper adds to what is there, so the old amount has to go first. It also
    // leaves the storages empty when count is 0 and the loop below does not run.
    storage->curStorageCapacity(0);
  }
  if (resource == RESOURCE_Gold && isAssignVault) {
    const Objects vaults = GetBuilding(BID_Vault);
    const auto* vault = vaults.empty() ? nullptr : dynamic_cast<Vault*>(vaults.front().get());
    // Gold in the first vault is shown there and must not appear twice. The clamp covers a vault
    // that holds more than count.
    if (vault) count = std::max(count - vault->curStorageCapacity(), 0);
  }
  const Ref<TownCenter> town = townCenter();
  // The town center holds gold and food besides the storages, so it joins the sharing as one more
  // entry with its own capacity.
  if (town && (resource == RESOURCE_Gold || resource == RESOURCE_Food)) {
    const int capacity = resource == RESOURCE_Gold ? town->maxStoredGold() : town->maxStoredFood();
    shares.push_back({town, capacity, resource});
    storeInTown(*town, resource, 0);
  }
  // Equal capacities give 1 both ways round, which is not below 0, so the stable sort leaves them
  // in the order they were collected.
  stableSort(shares, [](const auto& a, const auto& b) { return SortWithCapacityMax(a, b) < 0; });

  // What is too small for an equal share is filled, the smallest first; the others share the rest.
  for (std::size_t i = 0; i < shares.size() && count > 0; ++i) {
    const int left = static_cast<int>(shares.size() - i);
    // The share is worked out anew in each round, since each filled storage leaves more for the
    // others. As the capacities rise, the first one that is not too small means that those after
    // it are not either.
    if (shares[i].capacityMax < count / left) {
      AssignResourceHelper(shares[i], shares[i].capacityMax);
      count -= shares[i].capacityMax;
      continue;
    }
    // The remainder goes out one by one to the first of them: 11 over two large storages gives 6
    // and 5.
    const int share = count / left, rest = count % left;
    for (int n = 0; n < left; ++n) AssignResourceHelper(shares[i + n], share + (n < rest ? 1 : 0));
    return;
  }
}

void SceneManager::InitResourceStorages(Resource resource) {
  const bool known = resource == RESOURCE_Gold || resource == RESOURCE_Iron;
  // Everything but gold and iron is handled as food here.
  const Resource emptied = known ? resource : RESOURCE_Food;
  // Iron has no store in the town center and would end up in its food.
  if (emptied != RESOURCE_Iron && townCenter()) storeInTown(*townCenter(), emptied, 0);
  for (const Ref<QELObject>& object : GetBuilding(storageOf(emptied))) {
    if (auto* storage = dynamic_cast<ResourceGarage*>(object.get())) storage->curStorageCapacity(0);
  }
}

// Adds the amount to what the building shows already, so the caller must have emptied it before.
void SceneManager::AssignResourceHelper(const ResourceGaragePacker& share, int amount) {
  if (auto* town = dynamic_cast<TownCenter*>(share.building.get())) {
    const bool gold = share.resource == RESOURCE_Gold;
    storeInTown(*town, share.resource,
                amount + (gold ? town->curStoredGold() : town->curStoredFood()));
  } else if (auto* storage = dynamic_cast<ResourceGarage*>(share.building.get())) {
    storage->curStorageCapacity(storage->curStorageCapacity() + amount);
  }
}

int SceneManager::SortWithCapacityMax(const ResourceGaragePacker& a,
                                      const ResourceGaragePacker& b) {
  return a.capacityMax < b.capacityMax ? -1 : 1;
}
