// The pool of the particle effects of hero skills. It exists from the start of a battle to its end;
// everything else that is shown briefly comes from EffectManager.
#pragma once

#include "engine/object/ObjectPool.h"

class BaseParticleControl;

class SpawnPoolManager : public Component {
 public:
  static Ref<SpawnPoolManager> Instance();  // none when the scene has none

  Ref<Node> SpawnPoolPrefab;

  void CreateSpwanPool();
  bool HasSpawnPool() const { return mSpawnPool != nullptr; }
  void DestorySpawnPool();
  SpawnPool::Stock* CreatePrefabPool(Node* prefab, int preloadAmout, int limitAmout);
  Ref<BaseParticleControl> GetEffectInPool(Node* obj, Vec3 pos);
  void AddInPool(Node* obj);  // gives an effect back

  void onWake() override;

 private:
  Ref<Node> mSpawnPool;
  Ref<SpawnPool> spawnPool;
  DESCRIBED(SpawnPoolManager)
};
