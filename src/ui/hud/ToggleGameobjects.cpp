/*
 * Keeps a list of HUD nodes, each entered once, and switches on the node given to SetDisplay while
 * switching off the others on the list. The node shown need not be on it.
 */
#include "ui/hud/ToggleGameobjects.h"

#include "engine/object/Node.h"

namespace QuvUI {

DESCRIBE(ToggleGameobjects, Component) {}

ToggleGameobjects* ToggleGameobjects::sInstance() { return *live<ToggleGameobjects>; }

void ToggleGameobjects::AddDisplay(Node* object) {
  if (std::find(displays.begin(), displays.end(), object) == displays.end()) {
    displays.push_back(object);
  }
}

void ToggleGameobjects::SetDisplay(Node* object) {
  object->active(true);
  for (const Ref<Node>& display : displays) {
    if (display && display != object) display->active(false);
  }
}

void ToggleGameobjects::onWake() { *live<ToggleGameobjects> = this; }

}  // namespace QuvUI
