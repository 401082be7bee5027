#include "core/patterns/ZVEventManager.h"

namespace ZVTools {

DESCRIBE(IEventMessage) {}

DESCRIBE(ZVEventManager) {}

bool ZVEventManager::AddEvent(const std::string& evtName, IEventMessage* dlg) {
  Listeners& listeners = mEvtDict[evtName];
  const Listeners::Receiver listener(dlg, &IEventMessage::OnEventReceived);
  if (listeners.contains(listener)) return false;
  listeners += listener;
  return true;
}

bool ZVEventManager::RemoveEvent(const std::string& evtName, IEventMessage* dlg) {
  Listeners* const listeners = mEvtDict.find(evtName);
  const Listeners::Receiver listener(dlg, &IEventMessage::OnEventReceived);
  if (!listeners || !listeners->contains(listener)) return false;
  *listeners -= listener;
  return true;
}

void ZVEventManager::DispatchEvent(const std::string& evtName, const Value& args) {
  if (Listeners* const listeners = mEvtDict.find(evtName)) (*listeners)(evtName, args);
}

}  // namespace ZVTools
