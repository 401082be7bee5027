// Nothing makes one here.
// What the clips of solid models call at some of their frames.
#pragma once

#include "engine/object/Component.h"

class Node;
class Particles;

class AnimationEvents : public Component {
 public:
  Ref<Node> weapon, cfxArtifact;
  Ref<Particles> chargeEffect;

  void Hide();  // the weapon
  void Show();
  void ShowWeapon() { Show(); }
  void Charge();
  DESCRIBED(AnimationEvents)
};
