// The top of a widget tree: it scales UI units so that `activeHeight` of them fill the screen's
// height. On a screen too narrow for `leastWidth` of them the height takes more, so that all
// windows fit. A derived class may scale otherwise in its frame step.
#pragma once

#include "engine/object/Component.h"

class UiRoot : public Component {
 public:
  float activeHeight = 640;
  float leastWidth = 0;         // 0 leaves the height as it is
  float unitsPerPixel() const;  // drag deltas are pixels: times this they are UI units
  Vec2 size() const;            // of the screen, in UI units
  static float unitsPerPixel(const Node& node);  // 1 when no root is above
  void onWake() override;
  void onFrame() override;

 private:
  void fitWidth();
  float usualHeight_ = 0;
  DESCRIBED(UiRoot)
};
