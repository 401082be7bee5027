/*
 * Swings the camera's shift to and fro in shrinking steps and sets it back to zero at the end, or
 * earlier when the component is disabled.
 */
#include "engine/camera/CameraShake.h"

#include "engine/object/Node.h"

DESCRIBE(CameraShake, Component) { FIELDS(strength, swings); }

Routine CameraShake::shake(int times) {
  const Ref<Camera> camera = node().nearestAbove<Camera>();
  const int count = times < 0 ? swings : times;
  shaking_ = true;
  for (int i = 0; i < count && camera; ++i) {
    // Ten swings of strength 0.25 run 0.25, 0.225 and so on down to 0.025.
    const float size = strength * static_cast<float>(count - i) / static_cast<float>(count);
    camera->shift = {i % 2 == 0 ? size : -size, i % 4 < 2 ? size / 2 : -size / 2};
    co_await seconds(0.04f);
  }
  if (camera) camera->shift = {};
  shaking_ = false;
}

void CameraShake::onDisable() {
  if (!std::exchange(shaking_, false)) return;
  stopRoutines();
  if (Camera* camera = node().nearestAbove<Camera>()) camera->shift = {};
}
