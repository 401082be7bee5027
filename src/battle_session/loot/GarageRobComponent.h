// What can be robbed from a storage building.
#pragma once

#include "engine/object/Component.h"

class ResourceGarage;
class ResourceRobComponent;

class GarageRobComponent : public Component {
 public:
  void Init(ResourceGarage* garage, int totalRobCount);
  int robCount() const;  // the total at the start
  void Robbed(int curHP, int damage);
  void Clear();
  void onWake() override;

 private:
  Ref<ResourceRobComponent> mRob;
  DESCRIBED(GarageRobComponent)
};
