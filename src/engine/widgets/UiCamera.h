// Turns presses into events of widgets. Stands beside a camera; switched off, its widgets are still
// drawn. Cameras are asked from the highest draw order down and the first widget hit takes the
// event.
//
// Events are sent by name to every component of the node whose collider was hit: OnPress(bool),
// OnDrag(Vec2 pixels), then at the release OnPress(false) and either OnDrop(Node*), to the widget
// below, or OnClick and OnDoubleClick; OnHover(bool), OnScroll(float) and OnSelect(bool).
//
// A click counts where it was pressed, also when the mouse or the widget moves a little, unless
// something has only just come up there (ClickRule). Who presses on a list that still glides by has
// only stopped it.
#pragma once

#include "engine/camera/Camera.h"

struct UiTouch {
  static constexpr int mouse = -1;
  int id = mouse;                  // the finger
  Vec2 position, movement, total;  // pixels; total since the press
  Ref<Node> pressed;               // keeps the touch while it is active in the scene
  bool canClick = true;            // false when the press has only stopped a gliding list
  bool moved = false;              // too far for a click, if only once
};

class UiCamera : public Component {
 public:
  static UiTouch* currentTouch();    // during an event
  static Camera* currentCamera();    // the one that shows the pressed widget
  static Vec3 lastHit();             // in the world
  static Node* at(Vec2 screen);      // whom a press there would reach; none where the scene is
  static bool isMeant(Vec2 screen);  // a press there would count by now
  // This question comes up now, a window by itself, or something else to buy under the same button:
  // it takes no press that was on its way before anybody could see that.
  static void asks(Node& question);
  // The widget clicked last, until something else is pressed.
  static Node* selected();
  static void select(Node* node);
  static Event<>& clicks();                     // those that a widget has heard
  static Event<const std::string&>& unheard();  // and why others were not
  // Sends the events of this frame; the frame loop calls it after the input was read.
  static void sendEvents();
  DESCRIBED(UiCamera)
};
