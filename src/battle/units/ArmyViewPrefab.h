// The portrait of a troop in a window.
#pragma once

#include "engine/object/Component.h"

class Image;

class ArmyViewPrefab : public Component {
 public:
  Ref<Image> ArmyAvatar;

  void init(int id);  // a QELObjectID
  void Clear();
  DESCRIBED(ArmyViewPrefab)
};
