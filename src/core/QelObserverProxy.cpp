/*
 * Defines two parallel observer lists, a plain one and an Ex one made with a subject, each with
 * add, remove, clear and a change notice.
 */
#include "core/QelObserverProxy.h"

namespace Gof {

DESCRIBE(IQelObserver) {}

DESCRIBE(IQelObserverEx) {}

std::shared_ptr<QelObserverProxy> QelObserverProxy::NewInstance() { NOT_BUILT(); }

// The pointer does not keep the observer alive, so its lifetime stays with the caller.
void QelObserverProxy::AddObserver(IQelObserver* /*obv*/) { NOT_BUILT(); }

void QelObserverProxy::RemoveObserver(IQelObserver* /*obv*/) { NOT_BUILT(); }

void QelObserverProxy::ClearObservers() { NOT_BUILT(); }

void QelObserverProxy::OnDataChanged() { NOT_BUILT(); }

// The subject is fixed at creation; OnDataChanged itself takes no argument.
std::shared_ptr<QelObserverProxyEx> QelObserverProxyEx::NewInstance(Value /*subject*/) {
  NOT_BUILT();
}

void QelObserverProxyEx::AddObserver(IQelObserverEx* /*obv*/) { NOT_BUILT(); }

void QelObserverProxyEx::RemoveObserver(IQelObserverEx* /*obv*/) { NOT_BUILT(); }

void QelObserverProxyEx::ClearObservers() { NOT_BUILT(); }

void QelObserverProxyEx::OnDataChanged() { NOT_BUILT(); }

}  // namespace Gof
