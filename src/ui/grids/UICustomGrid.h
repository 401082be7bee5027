// Nothing makes one here.
// Places its children, or a given list, in cells: in lines, or below each other, from its origin or
// around it.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace QuvUI {

class UICustomGrid : public Component {
 public:
  enum class Arrangement : int { Horizontal = 0, Vertical = 1 };
  enum class GridType : int { Normal = 0, Center = 1 };

  Arrangement arrangement = Arrangement::Horizontal;
  GridType gType = GridType::Normal;
  std::vector<Ref<Node>> predefinedList;  // what is placed; none takes the children
  int maxPerLine = 0;                     // 0 never breaks the line
  float cellWidth = 200, cellHeight = 200;
  bool repositionNow = false;  // with the next frame
  bool sorted = false;         // by name
  bool hideInactive = true;    // hidden ones take no cell
  bool autoGrid = false;       // without it only the list is placed
  Vec2 freezePositon;          // above 0.1 the children keep that coordinate

  void Reposition();
  void Reposition(const std::vector<Ref<Node>>& list);
  static int SortByName(const Node& a, const Node& b);

  void onStart() override;
  void onFrame() override;

 private:
  std::vector<Ref<Node>> mTransList;
  bool mStarted = false;
  DESCRIBED(UICustomGrid)
};

}  // namespace QuvUI
