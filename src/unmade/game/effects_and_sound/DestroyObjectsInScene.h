// Clears everything that is loaded and begins anew with the first scene.
#pragma once

#include "engine/object/Component.h"

class DestroyObjectsInScene : public Component {
 public:
  void onStart() override;
  DESCRIBED(DestroyObjectsInScene)
};
