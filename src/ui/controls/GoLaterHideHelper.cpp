/*
 * Shows a node and hides it again after a delay. Each start first stops the component's routines,
 * or an earlier wait would hide the node too soon.
 */
#include "ui/controls/GoLaterHideHelper.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"

namespace ZVTools {

DESCRIBE(GoLaterHideHelper, Component) { PARTS(delay); }

Ref<GoLaterHideHelper> GoLaterHideHelper::StartEffect(Node* object) {
  // Only a dt above 0 replaces the delay, so -1 keeps the one already set.
  return StartEffectEx(object, -1);
}

Ref<GoLaterHideHelper> GoLaterHideHelper::StartEffectEx(Node* object, float dt) {
  if (!object) return {};
  auto* const effect = object->getOrAdd<GoLaterHideHelper>();
  if (dt > 0) effect->delay = dt;
  effect->PlayEffect();
  return effect;
}

void GoLaterHideHelper::PlayEffect() {
  node().active(true);
  StopEffect();
  run(HideLater());
}

Routine GoLaterHideHelper::HideLater() {
  co_await seconds(delay);
  node().active(false);
}

void GoLaterHideHelper::StopEffect() { stopRoutines(); }

}  // namespace ZVTools
