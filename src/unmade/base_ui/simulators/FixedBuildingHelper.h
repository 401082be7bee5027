// A window for developers, in which levels of buildings are set by hand.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class FixedBuildingHelper : public Component {
 public:
  std::string mTxts;  // a line for each building: its level, its id
  Rect winRect{100, 100, 300, 600};
  Vec2 mScrollBar;

  void onFrame() override;

 private:
  void Fix();
  DESCRIBED(FixedBuildingHelper)
};

}  // namespace ZVTools
