// A clip panel whose content follows the finger, glides on and springs back inside. Moving the
// content moves the node by d and the window by -d, so the window's centre tells the distance
// scrolled. On a locked axis nothing ever moves, and what the window shows whole stays in place.
#pragma once

#include "engine/widgets/Panel.h"
#include "engine/widgets/Spring.h"

class ScrollPanel : public ClipPanel {
 public:
  Vec2 factor{0, 1};        // of dragging, per axis; 0 locks it
  Vec2 start;               // relative position of reset()
  float wheelFactor = 4;    // one notch moves a list by about 85 UI units
  bool springsBack = true;  // off: the content stops hard at its ends
  Ref<Node> contentImage;   // measures this instead of the widgets below
  Event<> finished;         // the finger has let go

  // In world units; +y moves the content up, +x to the right.
  Vec3 momentum() const { return momentum_; }
  void momentum(Vec3 momentum) { momentum_ = momentum; }
  void reset();               // back to the start
  void position(Vec2 share);  // 0 start, 1 end
  Vec2 position() const;
  void move(Vec3 offset);      // in UI units
  bool bringInside(bool now);  // at once or softly; false when it is inside already
  void hold(Node* shown);      // it stays in sight, whatever the player does; none lets go
  void measure();              // the content has changed
  void refit(bool now);        // the same, and it may have become shorter
  Bounds content() const;      // in the panel's own space
  void press(bool down);
  void drag(Vec2 pixels);
  void scroll(float wheel);
  void onEnable() override;
  void onDisable() override;
  void onLateFrame() override;

 private:
  std::pair<Vec2, Vec2> ends() const;
  Vec3 outside() const;
  bool otherFinger() const;
  bool showsAll() const;

  mutable std::optional<Bounds> content_;
  RealTimer timer_;
  Vec3 momentum_;
  float scroll_ = 0;  // what the wheel still has to push
  int finger_ = 0;
  bool pressed_ = false, dragged_ = false;
  Ref<Node> held_;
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
  void onDisable() override;

 private:
  ScrollPanel* panel() const;

  Ref<ScrollPanel> pressed_;
  DESCRIBED(DragForwarder)
};

// Pulls its node softly to a place, and switches itself off there.
class SpringMover : public Component {
 public:
  Vec3 target;
  float strength = 10;
  Delegate<void()> finished;
  static SpringMover& begin(Node& node, Vec3 target, float strength);
  void onEnable() override;
  void onLateFrame() override;

 private:
  RealTimer timer_;
  float threshold_ = 0;  // the distance that counts as arrived; 0 until the first frame
  DESCRIBED(SpringMover)
};
