// Chance that a replay repeats. Each object has a generator of its own, by its unique id; all begin
// with the seed of the battle, which the recorder stores and a replay sets.
#pragma once

#include "engine/object/Component.h"

class QELRandom;

class RandomManager : public Component {
 public:
  static Ref<RandomManager> instance();  // none without a log line

  void onWake() override;
  QELRandom& Get(int uid);
  int seed() const { return mOrginSeed; }
  void seed(int seed) { mOrginSeed = seed; }  // of generators that are yet to come
  void Reset();

 private:
  Dictionary<int, std::shared_ptr<QELRandom>> dict;
  int mOrginSeed = 0;  // 0: the server time of the first draw
  DESCRIBED(RandomManager)
};
