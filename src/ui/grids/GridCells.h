// What the game's grids have in common: who takes a cell, and where the cells lie.
#pragma once

class Node;

struct GridCells {
  Vec2 size;        // of a cell
  Vec2 first;       // in cells: to the right and down
  int perLine = 0;  // 0 never breaks the line
  bool skipHidden = true;
  Vec2 keep{};  // above 0.1 the nodes keep that coordinate

  // Each node keeps its z. The nearest scroll panel above the grid then measures its content.
  void place(const Node& grid, const std::vector<Ref<Node>>& nodes) const;

  // The list, or without one all children; but not those that grids leave where they are.
  static std::vector<Ref<Node>> entries(const Node& grid, const std::vector<Ref<Node>>& list);
  static int count(const std::vector<Ref<Node>>& nodes, bool skipHidden);
  static int compareNames(const Node& a, const Node& b);  // below 0 when a comes first
  static void sort(std::vector<Ref<Node>>& nodes);        // by name
  static void measureScroll(const Node& grid);
};
