/*
 * Moves the content of a clip panel by finger, wheel and momentum, within limits taken from
 * customColliders. A move shifts the node and sets the centre of the clip window the other way, so
 * the window stands still while the content passes; MoveRelative keeps the two in step.
 * UIDragPanelColliderContents hands on the touches to Press, Drag and Scroll, which change the
 * position, mMomentum or mScroll, and onLateFrame turns what is left into gliding. The measured
 * bounds are kept until mCalculatedBounds is cleared.
 */
#include "ui/lists/UIDraggableColliderPanel.h"

#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/Widget.h"

DESCRIBE_ENUM(UIDraggableColliderPanel::DragEffect) { MEMBERS(None, Momentum, MomentumAndSpring); }

DESCRIBE(UIDraggableColliderPanel, Component) {
  PARTS(restrictWithinPanel, disableDragIfFits, dragEffect, smoothDragStart, scale,
        scrollWheelFactor, momentumAmount, relativePositionOnReset, repositionClipping,
        customColliders, pageDrag);
  PROPERTIES(currentMomentum);
  FUNCTIONS(RestrictWithinBounds, SetDragAmount, ResetPosition, MoveRelative, MoveAbsolute);
  // After the grids, so that it sees what they have laid out.
  CLASS_MARK(StepOrder{StepOrder::layout + 1});
}

namespace {

constexpr int noFinger = -10;
constexpr float glideStrength = 9, returnStrength = 13, wheelStrength = 20;
constexpr float tolerance = 0.001f;               // that does not count as outside
constexpr float standing = 0.0001f;               // momentum that does not count as gliding
constexpr float flickTime = 0.1f, flickWay = 35;  // seconds and units that turn a page

int finger() {
  const UiTouch* const touch = UiCamera::currentTouch();
  return touch ? touch->id : noFinger;
}

// How far the window has gone over the content on one axis.
float share(float before, float behind) {
  const float from = num::clamp(before, 0.0f, 1.0f), to = num::clamp(behind, 0.0f, 1.0f);
  // Content of 400 in a window of 200, with 50 gone before and 150 behind, gives 0.125 / 0.5 =
  // 0.25. Content that fits gives 0, which also avoids dividing by zero.
  return from + to > tolerance ? from / (from + to) : 0;
}

}  // namespace

Ref<ClipPanel> UIDraggableColliderPanel::panel() const { return mPanel; }

Bounds UIDraggableColliderPanel::bounds() {
  // Measured again only after the flag was cleared. The bounds are in the node's own space, so
  // moving the node does not spoil them, but moving a widget within it does.
  if (std::exchange(mCalculatedBounds, true)) return mBounds;
  mBounds = {};
  for (const Ref<Widget>& widget : customColliders) {
    for (const Vec3 corner : widget->corners()) mBounds.add(node().toLocal(corner));
  }
  return mBounds;
}

bool UIDraggableColliderPanel::shouldMoveHorizontally() {
  return bounds().size().x + 2 * mPanel->softness.x > mPanel->window().width;
}

bool UIDraggableColliderPanel::shouldMoveVertically() {
  return bounds().size().y + 2 * mPanel->softness.y > mPanel->window().height;
}

void UIDraggableColliderPanel::currentMomentum(Vec3 momentum) {
  mMomentum = momentum;
  // Without this onLateFrame would ignore the momentum when the last press found nothing to move.
  mShouldMove = true;
}

bool UIDraggableColliderPanel::RestrictWithinBounds(bool instant) {
  const Vec3 outside = mPanel->wayInside(bounds());
  if (outside.length() <= tolerance) return false;
  // An axis whose scale is 0 is not pulled back. The result is still true then, since it tells
  // that the content was outside.
  const Vec3 way = Vec3::scaled(outside, scale);
  if (instant || dragEffect != DragEffect::MomentumAndSpring) {
    MoveRelative(way);
    // Momentum or wheel that stayed would push the content out again in the next frame.
    mMomentum = {};
    mScroll = 0;
  } else {
    SpringMover::begin(node(), node().localPosition() + way, returnStrength);
  }
  return true;
}

void UIDraggableColliderPanel::DisableSpring() {
  if (auto* const mover = get<SpringMover>()) mover->enabled(false);
}

void UIDraggableColliderPanel::UpdateScrollbars(bool recalculateBounds) {
  if (recalculateBounds && mPanel) mCalculatedBounds = false;
}

void UIDraggableColliderPanel::SetDragAmount(float x, float y, bool updateScrollbars) {
  // A spring that still runs would pull the content away from the place that is set here.
  DisableSpring();
  const Bounds content = bounds();
  if (content.size().x <= 0 || content.size().y <= 0) return;
  const Rect window = mPanel->window();
  const Vec2 half = Vec2{window.width, window.height} / 2 - mPanel->softness;
  // The amounts run from 0 to 1, x from the left and y from the top. With content from y -300 to
  // 100, a window of 200 and no softness, y 0 gives the centre 0, y 0.5 gives -100 and y 1 gives
  // -200.
  const Vec2 center{num::lerp(content.min.x + half.x, content.max.x - half.x, x),
                    num::lerp(content.max.y - half.y, content.min.y + half.y, y)};
  // When true, the window alone moves over the content; otherwise the node moves by the opposite
  // way too, so that the window keeps its place.
  if (!updateScrollbars) {
    const Vec2 way = mPanel->clipCenter - center;
    node().localPosition(node().localPosition() +
                         Vec3{scale.x == 0 ? 0 : way.x, scale.y == 0 ? 0 : way.y});
  }
  mPanel->clipCenter = center;
}

void UIDraggableColliderPanel::ResetPosition() {
  mCalculatedBounds = false;
  for (const bool windowOnly : {false, true}) {
    SetDragAmount(relativePositionOnReset.x, relativePositionOnReset.y, windowOnly);
  }
}

void UIDraggableColliderPanel::MoveRelative(Vec3 offset) {
  node().localPosition(node().localPosition() + offset);
  // For an offset of (0, 30) the node goes up by 30 and the window's centre down by 30.
  mPanel->clipCenter -= offset.xy();
}

void UIDraggableColliderPanel::MoveAbsolute(Vec3 offset) {
  MoveRelative(node().toWorld().inverse().direction(offset));
}

bool UIDraggableColliderPanel::CanMove() {
  if (!disableDragIfFits) return true;
  const Bounds content = bounds();
  const Vec2 screen = Input::screenSize(), center = mPanel->clipCenter, size = mPanel->clipSize;
  // A clip size of 0 sets no limit on that axis, so the screen's size is used.
  const float x = size.x == 0 ? screen.x : size.x / 2, y = size.y == 0 ? screen.y : size.y / 2;
  return (scale.x != 0 && (content.min.x < center.x - x || content.max.x > center.x + x)) ||
         (scale.y != 0 && (content.min.y < center.y - y || content.max.y > center.y + y));
}

// The finger that pressed last moves the content; others that are still down do nothing.
void UIDraggableColliderPanel::Press(bool pressed) {
  // When a second finger has pressed, the release of the first no longer matches mDragID and is
  // ignored.
  if (!running() || (!pressed && mDragID != finger())) return;
  // Widgets may have moved since the last touch, and the limits of the whole drag depend on these
  // bounds.
  mCalculatedBounds = false;
  mShouldMove = CanMove();
  mDragID = pressed ? finger() : noFinger;
  if (!mShouldMove) return;
  mPressed = pressed;
  if (!pressed) return Release();
  mDragStarted = false;
  mDragStartOffset = {};
  mMomentum = mAccumOffset = {};
  mScroll = 0;
  mPressStartTime = Clock::realNow();
  DisableSpring();
  mLastPos = UiCamera::lastHit();
  // The finger is followed on this plane, through the point it touched, so that the content keeps
  // to it however the camera stands.
  mPlane = Plane::through(mLastPos, node().rotation() * Vec3{0, 0, -1});
}

void UIDraggableColliderPanel::Release() {
  if (pageDrag) TurnPage();
  if (restrictWithinPanel && dragEffect == DragEffect::MomentumAndSpring) {
    RestrictWithinBounds(false);
  }
  onDragFinished();
}

// To the next page when the finger went far or fast enough, else back to this one.
void UIDraggableColliderPanel::TurnPage() {
  const float gone = node().toWorld().inverse().direction(mAccumOffset).x;
  const float width = mPanel->window().width, way = std::fabs(gone);
  const bool flicked = Clock::realNow() - mPressStartTime < flickTime && way > flickWay;
  // With a width of 300, a way of -120 is more than 100 and leaves -180 to go, a full page in all.
  // A slow way of -50 goes back by 50, while 40 in less than 0.1 seconds counts as a flick and
  // leaves 260.
  const float rest = flicked || way > width / 3 ? std::copysign(width - way, gone) : -gone;
  mSpring = &SpringMover::begin(node(), node().localPosition() + Vec3{rest, 0}, returnStrength);
  mSpring->finished = {this, &UIDraggableColliderPanel::PageTurned};
}

void UIDraggableColliderPanel::Drag() {
  UiTouch* const touch = UiCamera::currentTouch();
  if (!running() || !mShouldMove || !touch || mDragID != touch->id) return;
  // The way the finger went before the first drag is taken off from then on, so that the content
  // does not jump by it.
  if (smoothDragStart && !std::exchange(mDragStarted, true)) mDragStartOffset = touch->total;
  const Ray ray = UiCamera::currentCamera()->ray(touch->position - mDragStartOffset);
  float along = 0;
  if (!mPlane.hit(ray, along)) return;
  const Vec3 place = ray.origin + ray.direction * along;
  const Vec3 moved = place - std::exchange(mLastPos, place);
  // The scale belongs to the node's axes, so the way is turned into its space and back. With a
  // scale of (0, 1, 0) the sideways part is lost.
  Follow(node().directionToWorld(Vec3::scaled(node().directionToLocal(moved), scale)));
}

// Past its limits the content goes at half the speed of the finger.
void UIDraggableColliderPanel::Follow(Vec3 way) {
  mMomentum += way * (0.67f * momentumAmount * 0.01f);
  if (mPanel->wayInside(bounds()).length() > tolerance) {
    MoveAbsolute(way / 2);
    mMomentum *= 0.5f;
  } else {
    // Counted only within the limits, so a pull past the end does not help to turn a page.
    mAccumOffset += way;
    MoveAbsolute(way);
  }
  if (restrictWithinPanel && dragEffect != DragEffect::MomentumAndSpring) {
    // Without the spring the content is held at its limits during the drag, not after it.
    RestrictWithinBounds(true);
  }
}

void UIDraggableColliderPanel::Scroll(float delta) {
  if (!running() || scrollWheelFactor == 0) return;
  Input::takeWheel();
  DisableSpring();
  mShouldMove = CanMove();
  // Turning the wheel the other way takes effect at once, without working off what is left of the
  // first direction.
  if ((mScroll < 0) != (delta < 0)) mScroll = 0;
  mScroll += scrollWheelFactor * delta;
}

float UIDraggableColliderPanel::CurrentOff() {
  const Bounds content = bounds();
  const Rect window = mPanel->window();
  const float length = content.size().x + 2 * mPanel->softness.x;
  if (length <= 0) return 0;
  return share((window.x - content.min.x) / length, (content.max.x - window.right()) / length);
}

void UIDraggableColliderPanel::PageTurned() {
  const Bounds content = bounds();
  const Rect window = mPanel->window();
  const float soft = mPanel->softness.y, length = content.size().y + 2 * soft;
  const float above = content.max.y + soft - window.top(), below = window.y - content.min.y + soft;
  onSpringFinished({CurrentOff(), length > 0 ? share(above / length, below / length) : 0});
}

void UIDraggableColliderPanel::onWake() { mPanel = get<ClipPanel>(); }

void UIDraggableColliderPanel::onStart() { UpdateScrollbars(true); }

// The time spent disabled must not count as one long step of gliding.
void UIDraggableColliderPanel::onEnable() { mTimer.restart(); }

void UIDraggableColliderPanel::onDisable() {
  // Press ignores a release while this is disabled, so the touch has to be forgotten here.
  mPressed = false;
  mDragID = noFinger;
}

void UIDraggableColliderPanel::onLateFrame() {
  const int time = mTimer.milliseconds();
  // Pages are moved by the spring of TurnPage, not by wheel or momentum.
  if (pageDrag) return;
  if (mPanel->widgetsChanged()) UpdateScrollbars(true);
  if (std::exchange(repositionClipping, false)) {
    mCalculatedBounds = false;
    SetDragAmount(relativePositionOnReset.x, relativePositionOnReset.y, true);
  }
  if (mShouldMove && !mPressed) {
    mMomentum -= scale * (mScroll * 0.05f);
    // The wheel has just been added to the momentum, so both end in the same glide. Below the
    // threshold the momentum is set to zero, so that the content comes to rest.
    if (mMomentum.length() > standing) return Glide(time);
    mMomentum = {};
  }
  mScroll = 0;
  spring::glide(mMomentum, glideStrength, time);  // a finger held still takes the swing out
}

void UIDraggableColliderPanel::Glide(int time) {
  mScroll = num::lerp(mScroll, 0, spring::share(wheelStrength, time));
  MoveAbsolute(spring::glide(mMomentum, glideStrength, time));
  // After the move, so that content which has glided out is brought back in the same frame, by
  // spring or at once.
  if (restrictWithinPanel) RestrictWithinBounds(false);
}

DESCRIBE(UIDragPanelColliderContents, Component) {
  PARTS(draggablePanel, panel);
  HANDLERS(OnPress, OnDrag, OnScroll);
}

void UIDragPanelColliderContents::OnPress(bool pressed) {
  if (running() && draggablePanel) draggablePanel->Press(pressed);
}

void UIDragPanelColliderContents::OnDrag(Vec2 /*delta*/) {
  // The way is not needed, as Drag works out the place from the touch itself.
  if (running() && draggablePanel) draggablePanel->Drag();
}

void UIDragPanelColliderContents::OnScroll(float delta) {
  if (running() && draggablePanel) draggablePanel->Scroll(delta);
}

void UIDragPanelColliderContents::onWake() {
  // The clip panel is only a means to find the draggable one. It is given up here, and its node
  // gets the component if it has none.
  const Ref<ClipPanel> around = std::exchange(panel, nullptr);
  if (around && !draggablePanel) {
    draggablePanel = around->node().getOrAdd<UIDraggableColliderPanel>();
  }
}

void UIDragPanelColliderContents::onStart() {
  // Left to the start, when panels made in onWake can be found as well.
  if (!draggablePanel) draggablePanel = node().nearestAbove<UIDraggableColliderPanel>();
}
