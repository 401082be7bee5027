/*
 * Removes a widget's event listeners, if it has a dispatcher, and then destroys its node.
 */
#include "ui/windows/NewBaseUI.h"

#include "engine/object/Node.h"
#include "ui/events/NewEventDispatcher.h"

DESCRIBE(NewBaseUI, Component) {}

void NewBaseUI::clearSybom(Component& widget) {
  if (auto* const dispatcher = widget.get<NewEventDispatcher>()) dispatcher->RemoveEventListeners();
  widget.node().destroy();
}
