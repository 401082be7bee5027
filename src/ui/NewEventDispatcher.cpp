/*
 * Describes the event base and the dispatcher that carries it. Listeners are filed under a type
 * string, and an event has a type and a target, so the string used to add a listener and the one
 * in the event belong together.
 */
#include "ui/NewEventDispatcher.h"

DESCRIBE(NewBaseEvent) { FIELDS(target, type); }

void NewBaseEvent::GetTarget(NewEventDispatcher* /*dispatcher*/) { NOT_BUILT(); }

DESCRIBE(NewEventDispatcher, Component) {}

void NewEventDispatcher::AddEventListener(const std::string& /*type*/,
                                          const NewEventDelegate& /*listener*/) {
  NOT_BUILT();
}

// Needs the delegate as well as the type, so keep both if the listener is to be removed on its
// own.
void NewEventDispatcher::RemoveEventListener(const std::string& /*type*/,
                                             const NewEventDelegate& /*listener*/) {
  NOT_BUILT();
}

void NewEventDispatcher::RemoveEventListeners(const std::string& /*type*/) { NOT_BUILT(); }

// Takes no type, so it is easily confused with the narrower overload above.
void NewEventDispatcher::RemoveEventListeners() { NOT_BUILT(); }

void NewEventDispatcher::Destroy() { NOT_BUILT(); }

void NewEventDispatcher::DispatchEvent(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}
