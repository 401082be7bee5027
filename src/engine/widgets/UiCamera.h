// Turns presses into events of widgets. Stands beside a camera; switched off, its widgets are still
// drawn. Cameras are asked from the highest draw order down and the first widget hit takes the
// event.
//
// Events are sent by name to every component of the node whose collider was hit: OnPress(bool),
// OnDrag(Vec2 pixels), OnDrop(Node), OnClick, OnDoubleClick, OnHover(bool), OnScroll(float),
// OnSelect(bool), OnInput(text).
#pragma once

#include "engine/camera/Camera.h"

struct UiTouch {
  int id = 0;
  Vec2 position, movement, total;  // pixels; total since the press
  Ref<Node> pressed, current, dragged;
  enum class Click { ByMovement, Always, Never } click = Click::ByMovement;
};

class UiCamera : public Component {
 public:
  static UiTouch* currentTouch();  // during an event
  static Camera* currentCamera();
  static Vec3 lastHit();  // in the world
  static Node* hovered();
  static Node* selected();
  static void select(Node* node);
  static UiCamera* forLayer(int layer);
  // Sends the events of this frame; the frame loop calls it after the input was read.
  static void sendEvents();
  DESCRIBED(UiCamera)
};
