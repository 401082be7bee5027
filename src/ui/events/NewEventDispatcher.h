// Widgets that tell others what happened to them: the widget is a dispatcher, its owner listens by
// the type of event, and each event class names its types.
#pragma once

#include "engine/object/Component.h"

class NewEventDispatcher;

struct NewBaseEvent {
  Ref<NewEventDispatcher> target;  // who sent it
  std::string type;

  NewBaseEvent() = default;
  explicit NewBaseEvent(std::string type) : type(std::move(type)) {}
  virtual ~NewBaseEvent() = default;
  void GetTarget(NewEventDispatcher* dispatcher);  // sets it
  DESCRIBED(NewBaseEvent)
};

class NewEventDispatcher : public Component {
 public:
  using NewEventDelegate = Delegate<void(const std::shared_ptr<NewBaseEvent>& evt)>;

  void AddEventListener(const std::string& type, const NewEventDelegate& listener);
  void RemoveEventListener(const std::string& type, const NewEventDelegate& listener);
  void RemoveEventListeners(const std::string& type);
  void RemoveEventListeners();
  void Destroy();  // hears and tells nothing from here on
  void DispatchEvent(const std::shared_ptr<NewBaseEvent>& evt);

 private:
  using Listeners = Event<const std::shared_ptr<NewBaseEvent>&>;
  std::shared_ptr<Dictionary<std::string, Listeners>> NewEventListenerDic =
      std::make_shared<Dictionary<std::string, Listeners>>();
  DESCRIBED(NewEventDispatcher)
};
