#include "battle/effects/SpawnPoolManager.h"

DESCRIBE(SpawnPoolManager, Component) { PARTS(SpawnPoolPrefab); }

Ref<SpawnPoolManager> SpawnPoolManager::Instance() { NOT_BUILT(); }

void SpawnPoolManager::CreateSpwanPool() { NOT_BUILT(); }

void SpawnPoolManager::DestorySpawnPool() { NOT_BUILT(); }

SpawnPool::Stock* SpawnPoolManager::CreatePrefabPool(Node* /*prefab*/, int /*preloadAmout*/,
                                                     int /*limitAmout*/) {
  NOT_BUILT();
}

Ref<BaseParticleControl> SpawnPoolManager::GetEffectInPool(Node* /*obj*/, Vec3 /*pos*/) {
  NOT_BUILT();
}

void SpawnPoolManager::AddInPool(Node* /*obj*/) { NOT_BUILT(); }

void SpawnPoolManager::onWake() { NOT_BUILT(); }
