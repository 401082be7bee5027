#include "channels/GfanProxy.h"

DESCRIBE(GfanProxy, Component) {}

DESCRIBE(SDK360Proxy, Component) {}

DESCRIBE(SDKEgameProxy, Component) {}

DESCRIBE(SDKPpsProxy, Component) {}
