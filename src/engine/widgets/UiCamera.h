// Turns presses into events of widgets. Stands beside a camera; switched off, its widgets are still
// drawn. Cameras are asked from the highest draw order down and the first widget hit takes the
// event.
//
// Events are sent by name to every component of the node whose collider was hit: OnPress(bool),
// OnDrag(Vec2 pixels), then at the release OnPress(false) and either OnDrop(Node*), to the widget
// below, or OnClick and OnDoubleClick; OnHover(bool), OnScroll(float) and OnSelect(bool).
//
// Nobody means what he cannot have seen yet: a click counts once the thing under the pointer has
// lain there for 0.4 seconds. Who clicks fast means what he has clicked before, not what has taken
// its place: he is heard again after a pause, or when he has clicked on for six seconds. What is
// held or dragged always counts. The toolkit can't know when the same button stands for something
// else, or has to be read first: whoever shows that calls changed() or asks(). Nor does it know what
// does no harm: that is marked as Harmless.
#pragma once

#include "engine/camera/Camera.h"

struct UiTouch {
  static constexpr int mouse = -1;
  int id = mouse;                  // the finger
  Vec2 position, movement, total;  // pixels; total since the press
  Ref<Node> pressed;               // keeps the touch while it is active in the scene
  enum class Click { ByMovement, Always, Never } click = Click::ByMovement;
};

class UiCamera : public Component {
 public:
  static UiTouch* currentTouch();  // during an event
  static Camera* currentCamera();  // the one that shows the pressed widget
  static Vec3 lastHit();           // in the world
  static Node* hovered();
  static Node* at(Vec2 screen);  // whom a press there would reach; none where the scene is
  // A press there would count by now.
  static bool isMeant(Vec2 screen);
  // This window, list or row opens, closes or shows something else, perhaps with the same buttons:
  // who clicks on there still means what it has shown before, and nobody means the new one before
  // he can have seen it.
  static void changed(Node& part);
  // The same, and it has to be read first: a question, or rows that have moved while the player was
  // on his way to one of them. It takes no answer before a pause in the clicks, wherever they fall.
  static void asks(Node& part);
  // The widget clicked last, until something else is pressed.
  static Node* selected();
  static void select(Node* node);
  static Event<>& clicks();  // those that a widget has heard
  // Sends the events of this frame; the frame loop calls it after the input was read.
  static void sendEvents();
  DESCRIBED(UiCamera)
};

// On what nobody can regret to have clicked, such as the X of a window: that counts as soon as it
// can be seen, also for who clicks on and has not read what is asked there.
class Harmless : public Component {
  DESCRIBED(Harmless)
};
