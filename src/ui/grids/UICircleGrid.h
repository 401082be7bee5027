// A ring of cells around a rectangle, and a grid that is cut into pages side by side.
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

// Nothing makes one here.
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
