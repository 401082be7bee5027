// Robs the town centre of its gold and its food.
#pragma once

#include "engine/object/Component.h"

class ResourceRobComponent;

class TownCenterRobComponent : public Component {
 public:
  void onWake() override;
  void Init(int totalGoldRobCount, int totalFoodRobCount, int totalHP);
  void Robbed(int curHP, int damage);
  void Clear();
  int goldRobCount() const;
  int foodRobCount() const;

 private:
  Ref<ResourceRobComponent> mGoldRob, mFoodRob;
  DESCRIBED(TownCenterRobComponent)
};
