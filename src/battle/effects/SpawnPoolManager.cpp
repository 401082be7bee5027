/*
 * Keeps one named spawn pool for particle effects. CreateSpwanPool sets it up, CreatePrefabPool
 * stocks a prefab, GetEffectInPool and AddInPool lend nodes and take them back, and
 * DestorySpawnPool ends it.
 */
#include "battle/effects/SpawnPoolManager.h"

#include "engine/object/Node.h"
#include "game/effects_and_sound/BaseParticleControl.h"

DESCRIBE(SpawnPoolManager, Component) { PARTS(SpawnPoolPrefab); }

Ref<SpawnPoolManager> SpawnPoolManager::Instance() { return *live<SpawnPoolManager>; }

void SpawnPoolManager::onWake() {
  // The first one to wake stays the instance; a later one only logs.
  if (*live<SpawnPoolManager>) {
    Log::error("error: multi instance");
  } else {
    *live<SpawnPoolManager> = this;
  }
}

void SpawnPoolManager::CreateSpwanPool() {
  if (mSpawnPool) {
    Log::error("error: multi spawn pool created");
    return;
  }
  mSpawnPool = Node::instantiate(SpawnPoolPrefab, &node());
  spawnPool = SpawnPool::named("EffectManager");
}

void SpawnPoolManager::DestorySpawnPool() {
  if (!mSpawnPool) {
    Log::error("error: spawn pool is null");
    return;
  }
  if (spawnPool) spawnPool->destroyInstances();
  // The field is emptied along with the node, so a new pool can be created afterwards.
  std::exchange(mSpawnPool, nullptr)->destroy();
}

SpawnPool::Stock* SpawnPoolManager::CreatePrefabPool(Node* prefab, int preloadAmout,
                                                     int limitAmout) {
  if (!spawnPool) spawnPool = SpawnPool::named("EffectManager");
  SpawnPool::Stock& stock = spawnPool->stock(prefab);
  // A positive limit marks the stock as set up, so the first caller's amounts stay and nothing is
  // preloaded twice.
  if (stock.limit > 0) return &stock;  // made before
  stock.limit = limitAmout;
  stock.keep = 10;
  spawnPool->prepare(prefab, preloadAmout);
  return &stock;
}

Ref<BaseParticleControl> SpawnPoolManager::GetEffectInPool(Node* obj, Vec3 pos) {
  const Node* made = spawnPool ? spawnPool->spawn(obj, pos) : nullptr;
  return made ? made->get<BaseParticleControl>() : nullptr;
}

void SpawnPoolManager::AddInPool(Node* obj) {
  // Nodes that this pool has not handed out, or already has back, are left alone.
  if (spawnPool && spawnPool->isSpawned(obj)) spawnPool->despawn(obj);
}
