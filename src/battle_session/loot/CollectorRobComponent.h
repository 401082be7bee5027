// Robs a collector, and sets back the time of its last collection to match what is left in it.
#pragma once

#include "engine/object/Component.h"

class ResourceCollector;
class ResourceRobComponent;
struct ResourceCollectorData;

class CollectorRobComponent : public Component {
 public:
  void onWake() override;
  void Init(ResourceCollector* collector, int totalRobCount, int curCapacity);
  void Robbed(int curHP, int damage);
  void Clear();
  int robCount() const;

 private:
  std::shared_ptr<ResourceCollectorData> mData;
  Ref<ResourceRobComponent> mRob;
  int mCurCapacity = 0;
  DESCRIBED(CollectorRobComponent)
};
