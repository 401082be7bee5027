/*
 * Turns presses and drags into a value from 0 to 1 and draws it as a filled image and a thumb.
 * OnPress and OnDrag go through follow() to value(float), which stores the value, then calls
 * show(), then raises changed. Code that sets the value takes the same path.
 */
#include "engine/widgets/Slider.h"

#include "engine/object/Node.h"
#include "engine/widgets/UiCamera.h"

DESCRIBE(Slider, Component) {
  PARTS(foreground, thumb, steps, value_);
  PROPERTIES(value);
  HANDLERS(OnPress, OnDrag);
}

void Slider::onStart() {
  if (foreground && foreground->mode < Image::Mode::Filled) foreground->mode = Image::Mode::Filled;
  show();
}

void Slider::value(float value) {
  value = value > 0 ? std::min(value, 1.0f) : 0;
  // With 4 steps, 0.6 becomes round(2.4) / 4 = 0.5.
  if (steps > 0) value = std::round(value * static_cast<float>(steps)) / static_cast<float>(steps);
  const bool changes = value != value_;
  value_ = value;
  show();
  if (changes) changed(value_);
}

// From its empty end to its full one, in the world.
std::pair<Vec3, Vec3> Slider::track() const {
  const auto [topLeft, topRight, bottomRight, bottomLeft] = foreground->corners();
  if (foreground->mode == Image::Mode::FilledUpwards)
    return {(bottomLeft + bottomRight) / 2, (topLeft + topRight) / 2};
  return {(topLeft + bottomLeft) / 2, (topRight + bottomRight) / 2};
}

void Slider::show() {
  if (!foreground) return;
  foreground->fill(value_);
  if (!thumb) return;
  const auto [empty, full] = track();
  Vec3 place = Vec3::lerp(empty, full, value_);
  // Only x and y follow the track; the thumb keeps its own depth.
  place.z = thumb->position().z;
  thumb->position(place);
}

void Slider::follow() {
  const UiTouch* touch = UiCamera::currentTouch();
  const Camera* camera = UiCamera::currentCamera();
  if (!running() || !foreground || !touch || !camera) return;
  const auto [empty, full] = track();
  const Vec2 from = camera->toScreen(empty).xy(), way = camera->toScreen(full).xy() - from;
  const Vec2 gone = touch->position - from;
  // The pointer is projected onto the track: 50 pixels along a track of 200 give 50 * 200 / 40000
  // = 0.25.
  value((gone.x * way.x + gone.y * way.y) / (way.x * way.x + way.y * way.y));
}

void Slider::OnPress(bool down) {
  if (down) follow();
}
void Slider::OnDrag(Vec2) { follow(); }
