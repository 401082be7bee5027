// A ring of cells around a rectangle.
#pragma once

#include "engine/object/Component.h"

class Node;

class UICircleGrid : public Component {
 public:
  int perRowInPage = 4, perColInPage = 4;  // height and width, in cells
  std::string preName = "grid_";
  float cellWidth = 100, cellHeight = 100;
  bool sorted = false;         // by name
  bool renamed = false;        // the children get the name and a number
  bool hideInactive = true;    // hidden ones take no cell
  bool repositionNow = false;  // with the next frame
  Ref<Node> prefabGo;          // of missing cells; children that are too many are destroyed

  void Reposition();
  void onFrame() override;

 private:
  std::pair<int, int> Place(int i) const;
  DESCRIBED(UICircleGrid)
};
