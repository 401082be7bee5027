// Slides the chat in and out.
#pragma once

#include "engine/object/Component.h"

// Declares the sliding frame of the chat, whose state flips with each accepted click.
class ClipPlayer;

class ScrollView : public Component {
 public:
  Ref<Node> MoveButton, LeftArrow, RightArrow;
  // Changes when the slide starts, not when it ends.
  bool isDisplay = false;
  bool isMoving = false;
  Ref<ClipPlayer> moveAnim;
  std::string clipMoveShow, clipMoveHide;
  Delegate<void(bool wasShown)> evtScrollChanged;

  void onStart() override;
  void onFrame() override;
  void OnClickMove();
  void addMessage() {}
  DESCRIBED(ScrollView)
};
