// Grows, or takes another colour, while it is pointed at: the base of the game's check boxes and
// switches.
#pragma once

#include "engine/object/Component.h"

class Node;

class UIHoverEx : public Component {
 public:
  float duration = 0.2f;  // of the change, in seconds
  bool useScale = true;
  Vec3 scaleFrom = Vec3::one(), scaleTo{1.05f, 1.05f, 1};
  Ref<Node> tweenScaleTarget;  // by default its own node
  bool useColor = false;
  Color colorFrom, colorTo{0, 1, 0, 1};
  Ref<Node> tweenColorTarget;  // by default its own node

  void onWake() override;

 protected:
  void ShowHover(bool over);
  Vec3 ScaleOf(bool large) const { return large ? Vec3::scaled(mScale, scaleTo) : mScale; }

 private:
  Vec3 mScale = Vec3::one();  // at rest
  DESCRIBED(UIHoverEx)
};
