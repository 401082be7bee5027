// Buttons call a handler that the template names; listeners call what code has set.
#pragma once

#include "engine/object/Component.h"

// A handler of a component by its name, as templates bind it.
struct HandlerLink {
  Ref<Component> target;
  std::string handler;
  // Calls it with the argument if it takes one; a missing handler gives one log line. Nothing
  // happens while it is not bound.
  void call(const Value& argument = {}) const;
  DESCRIBED(HandlerLink)
};

// Switched off it sends no click, and takes the touch all the same.
class Button : public Component {
 public:
  HandlerLink click;  // with nothing or with the clicked node
  void OnClick();
  DESCRIBED(Button)
};

// Shifts its node while it is pressed, and lights up its pictures.
class PressOffset : public Component {
 public:
  Vec3 offset{2, -2};
  float light = 0.15f;  // 0 leaves them as they are
  void OnPress(bool down);
  void onDisable() override;

 private:
  std::optional<Vec3> rest_, shifted_;
  DESCRIBED(PressOffset)
};

class ClickListener : public Component {
 public:
  Delegate<void(Node*)> click;
  Delegate<void(Node*, bool)> press;
  Delegate<void(Node*, Vec2)> drag;
  Delegate<void(Node*, Node*)> drop;
  static ClickListener& of(Node& node);  // added when missing
  void OnClick();
  void OnPress(bool down);
  void OnDrag(Vec2 pixels);
  void OnDrop(Node* dropped);
  DESCRIBED(ClickListener)
};
