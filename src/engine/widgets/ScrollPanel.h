// A clip panel whose content follows the finger, glides on and springs back inside. Moving the
// content moves the node by d and the window by -d, so the window's centre tells the distance
// scrolled.
#pragma once

#include "engine/widgets/Panel.h"

class ScrollPanel : public ClipPanel {
 public:
  Vec2 factor{0, 1};  // of dragging, per axis; 0 locks it
  Vec2 start;         // relative position at which it begins
  float wheelFactor = 0.25f;
  bool springsBack = true;
  Ref<Node> contentImage;  // measures this instead of the widgets below
  Event<> finished;

  Vec3 momentum() const { return momentum_; }  // +y moves the content up, +x to the right
  void momentum(Vec3 momentum) { momentum_ = momentum; }
  void reset();               // back to the start
  void position(Vec2 share);  // 0 start, 1 end
  Vec2 position() const;
  void move(Vec3 offset);  // in UI units
  void bringInside(bool now);
  void measure();  // the content has changed
  Bounds content() const;
  void press(bool down);
  void drag(Vec2 pixels);
  void scroll(float wheel);
  void onStart() override;
  void onLateFrame() override;

 private:
  Vec3 momentum_;
  bool pressed_ = false;
  DESCRIBED(ScrollPanel)
};

// Hands press, drag and wheel of a card to its scroll panel: the one it names, else the nearest
// above.
class DragForwarder : public Component {
 public:
  Ref<ScrollPanel> target;
  void OnPress(bool down);
  void OnDrag(Vec2 pixels);
  void OnScroll(float wheel);
  DESCRIBED(DragForwarder)
};

// Pulls its node softly to a place.
class SpringMover : public Component {
 public:
  Vec3 target;
  float strength = 10;
  Delegate<void()> finished;
  static SpringMover& begin(Node& node, Vec3 target, float strength);
  void onLateFrame() override;

 private:
  float threshold_ = 0;
  DESCRIBED(SpringMover)
};
