// A surface that the player drags, glides and springs back, such as a large map. Unlike a scroll
// panel it measures only the widgets that are named, so whatever else lies on it does not widen it.
// It can also turn page by page.
#pragma once

#include "engine/object/Component.h"
#include "engine/widgets/Spring.h"

class ClipPanel;
class SpringMover;
class Widget;

class UIDraggableColliderPanel : public Component {
 public:
  enum class DragEffect : int { None = 0, Momentum = 1, MomentumAndSpring = 2 };
  using OnDragFinished = Action;

  bool restrictWithinPanel = true;
  bool disableDragIfFits = false;
  DragEffect dragEffect = DragEffect::MomentumAndSpring;
  bool smoothDragStart = true;  // the content does not jump to where the finger was pressed
  Vec3 scale = Vec3::one();     // of every movement; 0 locks an axis
  float scrollWheelFactor = 0;
  float momentumAmount = 35;        // percent of a drag that goes on as a glide
  Vec2 relativePositionOnReset;     // 0 left or top, 1 right or bottom
  bool repositionClipping = false;  // with the next frame, once
  OnDragFinished onDragFinished;
  std::vector<Ref<Widget>> customColliders;  // what is measured
  bool pageDrag = false;
  Delegate<void(Vec2 share)> onSpringFinished;  // a page has been turned

  Ref<ClipPanel> panel() const;
  Bounds bounds();  // of the content, in the panel's own space
  bool shouldMoveHorizontally();
  bool shouldMoveVertically();
  Vec3 currentMomentum() const { return mMomentum; }
  void currentMomentum(Vec3 momentum);      // lets it glide
  bool RestrictWithinBounds(bool instant);  // true when it was outside
  void DisableSpring();
  void UpdateScrollbars(bool recalculateBounds);
  void SetDragAmount(float x, float y, bool updateScrollbars);
  void ResetPosition();
  void MoveRelative(Vec3 offset);  // in its own space
  void MoveAbsolute(Vec3 offset);  // in the world
  void Press(bool pressed);
  void Drag();
  void Scroll(float delta);
  float CurrentOff();  // 0 to 1, to the right

  void onWake() override;
  void onStart() override;
  void onEnable() override;
  void onDisable() override;
  void onLateFrame() override;

 private:
  bool CanMove();
  void Follow(Vec3 way);  // the finger, in the world
  void Release();
  void TurnPage();
  void PageTurned();
  void Glide(int milliseconds);

  Ref<ClipPanel> mPanel;
  RealTimer mTimer;
  Plane mPlane;   // in which the finger moves
  Vec3 mLastPos;  // of the finger, on it
  bool mPressed = false;
  Vec3 mMomentum;
  float mScroll = 0;  // what the wheel still has to push
  Bounds mBounds;
  bool mCalculatedBounds = false;
  bool mShouldMove = false;
  int mDragID = -10;  // the finger; -10 for none
  Vec2 mDragStartOffset;
  bool mDragStarted = false;
  double mPressStartTime = 0;
  Vec3 mAccumOffset;         // of the present press
  Ref<SpringMover> mSpring;  // of the last page
  DESCRIBED(UIDraggableColliderPanel)
};

// Hands the touches of what lies on the surface to it.
class UIDragPanelColliderContents : public Component {
 public:
  Ref<UIDraggableColliderPanel> draggablePanel;  // by default the nearest above
  Ref<ClipPanel> panel;                          // or that of this panel

  void OnPress(bool pressed);
  void OnDrag(Vec2 delta);
  void OnScroll(float delta);

  void onWake() override;
  void onStart() override;
  DESCRIBED(UIDragPanelColliderContents)
};
