#include "core/QelObserverProxy.h"

namespace Gof {

DESCRIBE(IQelObserver) {}

DESCRIBE(IQelObserverEx) {}

DESCRIBE(QelObserverProxy) {}

DESCRIBE(QelObserverProxyEx) {}

}  // namespace Gof
