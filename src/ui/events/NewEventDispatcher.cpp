/*
 * Keeps listeners in a table by event type and passes an event to those registered for its type.
 * Destroy drops the table, after which adding, removing and dispatching do nothing.
 */
#include "ui/events/NewEventDispatcher.h"

DESCRIBE(NewBaseEvent) { FIELDS(target, type); }

void NewBaseEvent::GetTarget(NewEventDispatcher* dispatcher) { target = dispatcher; }

void NewEventDispatcher::AddEventListener(const std::string& type,
                                          const NewEventDelegate& listener) {
  // The first listener of a type creates its entry.
  if (NewEventListenerDic) (*NewEventListenerDic)[type] += listener;
}

void NewEventDispatcher::RemoveEventListener(const std::string& type,
                                             const NewEventDelegate& listener) {
  if (!NewEventListenerDic) return;
  // The entry may stay behind empty, which DispatchEvent checks for.
  if (Listeners* const listeners = NewEventListenerDic->find(type)) *listeners -= listener;
}

void NewEventDispatcher::RemoveEventListeners(const std::string& type) {
  if (NewEventListenerDic) NewEventListenerDic->remove(type);
}

void NewEventDispatcher::RemoveEventListeners() {
  if (NewEventListenerDic) NewEventListenerDic->clear();
}

void NewEventDispatcher::Destroy() { NewEventListenerDic = nullptr; }

void NewEventDispatcher::DispatchEvent(const std::shared_ptr<NewBaseEvent>& evt) {
  if (!NewEventListenerDic) return;
  const Listeners* const found = NewEventListenerDic->find(evt->type);
  if (!found || found->empty()) return;
  // Set before the call, so listeners can read which dispatcher sent the event; without listeners
  // the target stays as it was.
  evt->GetTarget(this);
  (*found)(evt);
}

DESCRIBE(NewEventDispatcher, Component) {}
