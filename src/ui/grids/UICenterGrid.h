// A grid whose lines are centred, and a helper that centres the children of a plain grid.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Node;

class UICenterGrid : public Component {
 public:
  enum class Arrangement : int { Horizontal = 0, Vertical = 1, Center = 2 };  // the last both ways

  Arrangement arrangement = Arrangement::Horizontal;
  std::vector<Ref<Node>> predefinedList;  // what is placed; none takes the children
  int maxPerLine = 0;                     // 0 never breaks the line
  float cellWidth = 200, cellHeight = 200;
  bool repositionNow = false;  // with the next frame
  bool sorted = false;         // by name
  bool hideInactive = true;    // hidden ones take no cell

  void Reposition();
  void Reposition(const std::vector<Ref<Node>>& list);
  static int SortByName(const Node& a, const Node& b);

  void onStart() override;
  void onFrame() override;

 private:
  std::vector<Ref<Node>> mTransList;
  bool mStarted = false;
  DESCRIBED(UICenterGrid)
};

namespace QuvUI {

// Nothing makes one here.
class UIGridHelper : public Component {
 public:
  Vec2 center;  // above 0.01 that axis is centred
  bool repositionNow = false;
  Ref<Grid> grid;  // by default that of its own node

  void Reposition();
  void onFrame() override;
  DESCRIBED(UIGridHelper)
};

}  // namespace QuvUI
