/*
 * Describes the listener interface and the event manager. Adding and removing take the same pair,
 * an event name and a listener, while dispatching takes the name and a Value.
 */
#include "core/ZVEventManager.h"

namespace ZVTools {

DESCRIBE(IEventMessage) {}

DESCRIBE(ZVEventManager) {}

bool ZVEventManager::AddEvent(const std::string& /*evtName*/, IEventMessage* /*dlg*/) {
  NOT_BUILT();
}

bool ZVEventManager::RemoveEvent(const std::string& /*evtName*/, IEventMessage* /*dlg*/) {
  NOT_BUILT();
}

void ZVEventManager::DispatchEvent(const std::string& /*evtName*/, const Value& /*args*/) {
  NOT_BUILT();
}

}  // namespace ZVTools
