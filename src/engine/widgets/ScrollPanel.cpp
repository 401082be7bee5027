#include "engine/widgets/ScrollPanel.h"

#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"
#include "engine/widgets/Widget.h"

DESCRIBE(ScrollPanel, ClipPanel) {
  PARTS(factor, start, wheelFactor, springsBack, contentImage);
  // After the grids, so that it sees what they have laid out.
  CLASS_MARK(StepOrder{StepOrder::layout + 1});
}
DESCRIBE(DragForwarder, Component) {
  PARTS(target);
  HANDLERS(OnPress, OnDrag, OnScroll);
}
DESCRIBE(SpringMover, Component) {
  PARTS(target, strength);
  CLASS_MARK(StepOrder{StepOrder::animation});
}

namespace {

constexpr float momentumShare = 0.67f * 0.35f;  // of each movement of the finger
constexpr float glideStrength = 9, returnStrength = 13, wheelStrength = 20;
constexpr float tolerance = 0.001f;  // UI units that do not count as outside
constexpr float standing = 0.0001f;  // momentum that does not count as gliding
constexpr float aimable = 60;        // UI units that content may still glide when it is clicked

void stopSpring(Node& node) {
  if (auto* spring = node.get<SpringMover>()) spring->enabled(false);
}

}  // namespace

void ScrollPanel::measure() { content_.reset(); }

Bounds ScrollPanel::content() const {
  if (content_) return *content_;
  content_ = Bounds();
  if (!contentImage) {
    content_ = Widget::boundsBelow(node());
  } else if (const auto* image = contentImage->get<Widget>()) {
    for (const Vec3 corner : image->corners()) content_->add(node().toLocal(corner));
  }
  return *content_;
}

// Where the window's centre stands at the start and at the end of the content.
std::pair<Vec2, Vec2> ScrollPanel::ends() const {
  const Bounds box = content();
  const Rect view = window();
  const Vec2 half{view.width / 2 - softness.x, view.height / 2 - softness.y};
  return {{box.min.x + half.x, box.max.y - half.y}, {box.max.x - half.x, box.min.y + half.y}};
}

void ScrollPanel::reset() { position(start); }

void ScrollPanel::position(Vec2 share) {
  stopSpring(node());
  momentum_ = {};
  scroll_ = 0;
  measure();
  if (content().empty) return;
  const auto [first, last] = ends();
  const auto between = [](float from, float to, float share) {
    return share > 0 ? num::lerp(from, to, share) : from;  // also when it is not a number
  };
  const Vec2 center{between(first.x, last.x, share.x), between(first.y, last.y, share.y)};
  move({factor.x == 0 ? 0 : clipCenter.x - center.x, factor.y == 0 ? 0 : clipCenter.y - center.y});
}

Vec2 ScrollPanel::position() const {
  if (content().empty) return {};
  const auto [first, last] = ends();
  // Content that fits stands at its start.
  const auto share = [](float gone, float length) {
    return length > tolerance ? num::clamp(gone / length, 0.0f, 1.0f) : 0;
  };
  return {share(clipCenter.x - first.x, last.x - first.x),
          share(first.y - clipCenter.y, first.y - last.y)};
}

void ScrollPanel::move(Vec3 offset) {
  node().localPosition(node().localPosition() + offset);
  clipCenter -= offset.xy();
}

bool ScrollPanel::bringInside(bool now) {
  const Vec3 way = outside();
  if (way.length() <= tolerance) return false;
  if (now || !springsBack) {
    move(way);
    momentum_ = {};
    scroll_ = 0;
  } else {
    SpringMover::begin(node(), node().localPosition() + way, returnStrength);
  }
  return true;
}

// Content that the player holds stays under his finger. It comes inside when he lets go.
void ScrollPanel::refit(bool now) {
  measure();
  if (pressed_ || !bringInside(now)) return;
  if (now) stopSpring(node());  // it pulls to where the content was
}

void ScrollPanel::hold(Node* shown) {
  held_ = shown;
  if (!shown) return;
  pressed_ = false;
  momentum_ = {};
  scroll_ = 0;
  stopSpring(node());
}

// On a locked axis nothing counts as outside.
Vec3 ScrollPanel::outside() const { return Vec3::scaled(wayInside(content()), factor); }

// The finger that pressed last moves the content; others that are still down do nothing.
bool ScrollPanel::otherFinger() const {
  const UiTouch* touch = UiCamera::currentTouch();
  return touch && touch->id != finger_;
}

bool ScrollPanel::showsAll() const {
  const Vec3 size = content().size();
  const Rect view = window();
  return outside().length() <= tolerance && (factor.x == 0 || size.x <= view.width) &&
         (factor.y == 0 || size.y <= view.height);
}

void ScrollPanel::press(bool down) {
  if (!running() || held_ || (!down && (!pressed_ || otherFinger()))) return;
  measure();
  pressed_ = down;
  if (down) {
    UiTouch* const touch = UiCamera::currentTouch();
    finger_ = touch ? touch->id : 0;
    dragged_ = false;
    // Who stops what glides by has not chosen what is under his finger then.
    const Vec3 left =
        node().toWorld().inverse().direction(spring::glide(momentum_, glideStrength, 1000));
    if (touch) touch->canClick = left.length() < aimable;
    momentum_ = {};
    scroll_ = 0;
    stopSpring(node());
    return;
  }
  if (springsBack) bringInside(false);
  finished();
}

void ScrollPanel::drag(Vec2 pixels) {
  if (!running() || !pressed_ || otherFinger()) return;
  // The content sets out from where the finger is when the drag begins, without a jump.
  if (!std::exchange(dragged_, true) || showsAll()) return;

  const Vec2 way = pixels * UiRoot::unitsPerPixel(node());
  const Vec3 offset{way.x * factor.x, way.y * factor.y};
  momentum_ += node().toWorld().direction(offset) * momentumShare;
  if (outside().length() > tolerance) {
    move(offset / 2);
    momentum_ *= 0.5f;
  } else {
    move(offset);
  }
  if (!springsBack) bringInside(true);
}

void ScrollPanel::scroll(float wheel) {
  if (!running() || held_ || wheelFactor == 0) return;
  Input::takeWheel();
  if (showsAll()) return;
  stopSpring(node());
  if ((scroll_ < 0) != (wheel < 0)) scroll_ = 0;
  scroll_ += wheelFactor * wheel;
}

void ScrollPanel::onEnable() { timer_.restart(); }
void ScrollPanel::onDisable() { pressed_ = false; }

void ScrollPanel::onLateFrame() {
  measure();  // widgets move without telling
  if (held_) {
    Bounds box;
    for (const Widget* part : held_->allBelow<Widget>()) {
      for (const Vec3 corner : part->corners()) box.add(node().toLocal(corner));
    }
    return move(Vec3::scaled(wayInside(box), factor));
  }
  const int time = timer_.milliseconds();
  // Toward the player leads on: up in a list, and to the left in a row.
  const Vec3 back = factor.y != 0 ? Vec3{0, -factor.y, 0} : Vec3{factor.x, 0, 0};
  if (!pressed_) momentum_ += back * (scroll_ * 0.05f);
  if (pressed_ || momentum_.length() <= standing) {
    scroll_ = 0;
    spring::glide(momentum_, glideStrength, time);  // a finger held still takes the swing out
    return;
  }
  scroll_ = num::lerp(scroll_, 0, spring::share(wheelStrength, time));
  const Vec3 way = spring::glide(momentum_, glideStrength, time);
  move(node().toWorld().inverse().direction(way));
  bringInside(false);
}

ScrollPanel* DragForwarder::panel() const {
  return target ? target.get() : node().nearestAbove<ScrollPanel>();
}

void DragForwarder::OnPress(bool down) {
  if (down && running()) {
    pressed_ = panel();
    if (pressed_) pressed_->press(true);
  } else if (const Ref<ScrollPanel> held = std::exchange(pressed_, nullptr); held && !down) {
    held->press(false);
  }
}

void DragForwarder::OnDrag(Vec2 pixels) {
  if (pressed_) pressed_->drag(pixels);
}

void DragForwarder::OnScroll(float wheel) {
  if (!running()) return;
  if (ScrollPanel* above = panel()) above->scroll(wheel);
}

// A card that is hidden or destroyed under the finger hears no release.
void DragForwarder::onDisable() { OnPress(false); }

SpringMover& SpringMover::begin(Node& node, Vec3 target, float strength) {
  auto* mover = node.get<SpringMover>();
  if (!mover) mover = node.add<SpringMover>();
  mover->target = target;
  mover->strength = strength;
  mover->finished = nullptr;
  mover->enabled(true);
  return *mover;
}

void SpringMover::onEnable() {
  threshold_ = 0;
  timer_.restart();
}

void SpringMover::onLateFrame() {
  const Vec3 before = node().localPosition();
  if (threshold_ == 0) threshold_ = Vec3::distance(before, target) * 0.005f;
  Vec3 place = Vec3::lerp(before, target, spring::share(strength, timer_.milliseconds()));
  const bool arrived = Vec3::distance(place, target) <= threshold_;
  if (arrived) place = target;
  node().localPosition(place);
  if (auto* window = get<ClipPanel>()) window->clipCenter -= (place - before).xy();
  if (!arrived) return;
  enabled(false);
  std::exchange(finished, nullptr)();
}
