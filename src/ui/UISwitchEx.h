// A button with several states, each with a picture of its own; a click goes to the next.
#pragma once

#include "engine/object/Component.h"

class Image;
class Node;

class UISwitchEx : public Component {
 public:
  Delegate<void(UISwitchEx* toggle)> onStateChanged;  // by a click
  std::vector<Ref<Image>> selectedSprites;            // one for each state; by default all below it
  float duration = 0.2f;  // of the change when it is pointed at, in seconds
  bool useScale = true;
  Vec3 scaleFrom = Vec3::one(), scaleTo{1.05f, 1.05f, 1};
  Ref<Node> tweenScaleTarget;  // by default its own node
  bool useColor = false;
  Color colorFrom, colorTo{0, 1, 0, 1};
  Ref<Node> tweenColorTarget;  // by default its own node

  int SelectedIndex() const { return mSelIndex; }
  void setSelected(int index);

  void OnClick();
  void OnHover(bool over);
  void onWake() override;

 private:
  int mSelIndex = 0;
  Vec3 mScale = Vec3::one();  // at rest
  DESCRIBED(UISwitchEx)
};
