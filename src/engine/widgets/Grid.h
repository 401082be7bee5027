// Places its children in cells, to the right and down from its own origin. Each child keeps its z.
#pragma once

#include "engine/object/Component.h"

class Grid : public Component {
 public:
  enum class Direction { Horizontal, Vertical };
  Direction direction = Direction::Horizontal;
  int perLine = 0;  // 0 never breaks the line
  float cellWidth = 200, cellHeight = 200;
  bool sorted = false;  // by name, by character code
  bool skipHidden = true;
  bool layoutWanted = false;  // with the next layouts of this frame

  void layout();  // now; the nearest scroll panel above then measures its content
  void onStart() override;
  void onLateFrame() override;
  DESCRIBED(Grid)
};
