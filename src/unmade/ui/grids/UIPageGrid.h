// A grid that is cut into pages side by side.
#pragma once

#include "engine/object/Component.h"

class UIPageGrid : public Component {
 public:
  int perRowInPage = 4, perColInPage = 4;
  std::string preName = "grid_";
  float cellWidth = 200, cellHeight = 200;
  bool sorted = false;
  bool renamed = false;
  bool hideInactive = true;
  bool repositionNow = false;

  void Reposition();
  void onFrame() override;
  DESCRIBED(UIPageGrid)
};
