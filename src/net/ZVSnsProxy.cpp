#include "net/ZVSnsProxy.h"

DESCRIBE(ZVSnsProxy, Component) {}

DESCRIBE(ZVSnsProxy::SnsObserver) {}

DESCRIBE(ZVSnsProxy::SnsReceived) {}

DESCRIBE(ZVSnsProxy::TypeParser) {}

DESCRIBE(ZVSnsProxy_ISnsDestroy) {}
