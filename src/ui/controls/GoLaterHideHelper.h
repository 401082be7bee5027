// Shows an effect and hides it some time later.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace ZVTools {

class GoLaterHideHelper : public Component {
 public:
  float delay = 1;  // seconds

  static Ref<GoLaterHideHelper> StartEffect(Node* object);
  static Ref<GoLaterHideHelper> StartEffectEx(Node* object, float dt);  // above 0 sets the delay
  void PlayEffect();                                                    // from the start
  void StopEffect();                                                    // it stays as it is

 private:
  Routine HideLater();
  DESCRIBED(GoLaterHideHelper)
};

}  // namespace ZVTools
