// The base of records that scene components watch. An observer belongs to a component, its runner,
// and is dropped when that has been destroyed.
#pragma once

class Component;

namespace Gof {

class ASubject;

struct IObserver {
  virtual ~IObserver() = default;
  virtual void OnDataChanged(ASubject* dt) = 0;
  DESCRIBED(IObserver)
};

class ASubject {
 public:
  virtual ~ASubject() = default;

  // One observer for each runner: a second one is ignored while the first is attached.
  void Attach(Component* runner, IObserver* obser);
  void Detach(Component* runner);  // it leaves the list at the next notification
  virtual void NotifyChanged();

 protected:
  ASubject() = default;

 private:
  struct ObserverRef {
    Ref<Component> runner;
    IObserver* listener = nullptr;
    bool needRemoved = false;
  };
  std::vector<ObserverRef> mObservers;
  DESCRIBED(ASubject)
};

}  // namespace Gof
