/*
 * Describes ToggleGameobjects, a component without parts that is reached through sInstance.
 */
#include "ui/ToggleGameobjects.h"

namespace QuvUI {

DESCRIBE(ToggleGameobjects, Component) {}

// Returns a plain pointer, which does not keep the component alive, so do not hold it beyond the
// component's life.
ToggleGameobjects* ToggleGameobjects::sInstance() { NOT_BUILT(); }

void ToggleGameobjects::AddDisplay(Node* /*object*/) { NOT_BUILT(); }

void ToggleGameobjects::SetDisplay(Node* /*object*/) { NOT_BUILT(); }

void ToggleGameobjects::onWake() { NOT_BUILT(); }

void ToggleGameobjects::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
