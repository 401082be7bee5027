// The local event bus: named events with one argument, for listeners that add themselves when they
// wake and remove themselves when they go.
#pragma once

#include "core/patterns/Singleton.h"

namespace ZVTools {

struct IEventMessage {
  virtual ~IEventMessage() = default;
  virtual void OnEventReceived(const std::string& evtName, const Value& args) = 0;
  DESCRIBED(IEventMessage)
};

class ZVEventManager : public Gof::Singleton<ZVEventManager> {
 public:
  // Whether the listener was added or removed: each is held once for each name.
  bool AddEvent(const std::string& evtName, IEventMessage* dlg);
  bool RemoveEvent(const std::string& evtName, IEventMessage* dlg);
  void DispatchEvent(const std::string& evtName, const Value& args = {});

 private:
  using Listeners = Event<const std::string&, const Value&>;
  Dictionary<std::string, Listeners> mEvtDict;
  DESCRIBED(ZVEventManager)
};

}  // namespace ZVTools
