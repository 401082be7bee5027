/*
 * Describes a component with a single part, delay. Two static calls start the effect on a node.
 */
#include "ui/GoLaterHideHelper.h"

namespace ZVTools {

DESCRIBE(GoLaterHideHelper, Component) { PARTS(delay); }

Ref<GoLaterHideHelper> GoLaterHideHelper::StartEffect(Node* /*object*/) { NOT_BUILT(); }

// The caller gives the time here, where StartEffect takes the node alone.
Ref<GoLaterHideHelper> GoLaterHideHelper::StartEffectEx(Node* /*object*/, float /*dt*/) {
  NOT_BUILT();
}

void GoLaterHideHelper::PlayEffect() { NOT_BUILT(); }

void GoLaterHideHelper::StopEffect() { NOT_BUILT(); }

}  // namespace ZVTools
