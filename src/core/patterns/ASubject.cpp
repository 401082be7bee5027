#include "core/patterns/ASubject.h"

#include "engine/object/Component.h"

namespace Gof {

DESCRIBE(IObserver) {}

DESCRIBE(ASubject) {}

void ASubject::Attach(Component* runner, IObserver* obser) {
  auto own = std::ranges::find(mObservers, runner,
                               [](const ObserverRef& entry) { return entry.runner.get(); });
  if (own == mObservers.end()) own = mObservers.insert(own, {runner, obser});
  own->needRemoved = false;
}

void ASubject::Detach(Component* runner) {
  for (ObserverRef& entry : mObservers) entry.needRemoved |= entry.runner == runner;
}

void ASubject::NotifyChanged() {
  std::erase_if(mObservers,
                [](const ObserverRef& entry) { return !entry.runner || entry.needRemoved; });
  // An observer may attach others, which are told in the same pass.
  for (std::size_t i = 0; i < mObservers.size(); ++i) {
    const ObserverRef entry = mObservers[i];
    if (entry.listener && entry.runner && !entry.needRemoved) entry.listener->OnDataChanged(this);
  }
}

}  // namespace Gof
