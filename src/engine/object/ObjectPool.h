// Nodes that are needed again and again (shots, hits, effects) and are kept instead of being made
// anew. An instance wakes once in its life; each further use only enables it, and its fields stay
// as the last use left them.
#pragma once

#include "engine/object/Node.h"

// One pool for each template that was prepared.
class ObjectPool {
 public:
  static void prepare(const Node* original, int count);  // makes inactive instances ahead
  // At a place in the world: a free instance, else a new one. Without a pool always a new one.
  static Node* take(const Node* original, Vec3 position, Quat rotation = {});
  // Switches it off and takes it out from under its parent. Twice does nothing.
  static void giveBack(Node* instance);
  static void clear();  // forgets all pools and destroys what is free
};

// A pool with a name that goes as a whole, with all its instances: they stand below its node. Each
// template has a stock of its own.
class SpawnPool : public Component {
 public:
  struct Stock {
    Ref<const Node> original;
    int limit = 0;  // of instances: a spawn beyond it gives none; 0 has none
    // While more than `keep` are free, some are destroyed after every `keepTime`; 0 keeps all.
    int keep = 0, destroyedAtOnce = 5;
    float keepTime = 5;  // seconds

    std::vector<Ref<Node>> instances, free;
    double nextCheck = 0;  // 0 while no more than `keep` are free
  };

  std::string name;
  static SpawnPool* named(const std::string& name);

  Stock& stock(const Node* original);  // made when new, without limits
  void prepare(const Node* original, int count);
  Node* spawn(const Node* original, Vec3 position, Quat rotation = {});
  void despawn(Node* instance);
  bool isSpawned(const Node* instance) const;
  void destroyInstances();  // at once
  void onFrame() override;
  void onDestroy() override;

 private:
  Node* add(Stock& stock);

  Dictionary<const Object::Life*, Stock> stocks_;
  DESCRIBED(SpawnPool)
};
