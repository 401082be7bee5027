#include "core/patterns/QelObserverProxy.h"

namespace Gof {

DESCRIBE(IQelObserver) {}

DESCRIBE(IQelObserverEx) {}

namespace {

template <class Observer>
void addOnce(std::vector<Observer>& observers, const Observer& added) {
  if (std::ranges::find(observers, added) == observers.end()) observers.push_back(added);
}

// From the last to the first. Observers may remove themselves and others meanwhile.
template <class Observer, class... Args>
void tellAll(std::vector<Observer>& observers, const Args&... args) {
  std::erase_if(observers, [](const Observer& observer) { return observer.gone(); });
  for (std::size_t i = observers.size(); i-- > 0;) {
    if (i >= observers.size()) continue;
    const Observer told = observers[i];
    told(args...);
  }
}

}  // namespace

std::shared_ptr<QelObserverProxy> QelObserverProxy::NewInstance() {
  return std::shared_ptr<QelObserverProxy>(new QelObserverProxy);
}

void QelObserverProxy::AddObserver(IQelObserver* obv) {
  addOnce(mObservers, {obv, &IQelObserver::OnDataChanged});
}

void QelObserverProxy::RemoveObserver(IQelObserver* obv) {
  std::erase(mObservers, Delegate<void()>(obv, &IQelObserver::OnDataChanged));
}

void QelObserverProxy::ClearObservers() { mObservers.clear(); }

void QelObserverProxy::OnDataChanged() { tellAll(mObservers); }

std::shared_ptr<QelObserverProxyEx> QelObserverProxyEx::NewInstance(Value subject) {
  return std::shared_ptr<QelObserverProxyEx>(new QelObserverProxyEx(std::move(subject)));
}

void QelObserverProxyEx::AddObserver(IQelObserverEx* obv) {
  addOnce(mObservers, {obv, &IQelObserverEx::OnDataChanged});
}

void QelObserverProxyEx::RemoveObserver(IQelObserverEx* obv) {
  std::erase(mObservers, Delegate<void(const Value&)>(obv, &IQelObserverEx::OnDataChanged));
}

void QelObserverProxyEx::ClearObservers() { mObservers.clear(); }

void QelObserverProxyEx::OnDataChanged() { tellAll(mObservers, mSubject); }

}  // namespace Gof
