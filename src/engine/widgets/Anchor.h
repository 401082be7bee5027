// Holds its node at a corner, a side or the middle of the screen, whatever the screen's shape.
#pragma once

#include "engine/object/Component.h"
#include "engine/widgets/Widget.h"

class Anchor : public Component {
 public:
  Pivot side = Pivot::Center;
  Vec2 inset;  // from there

  void onEnable() override { onFrame(); }
  void onFrame() override;
  DESCRIBED(Anchor)
};
