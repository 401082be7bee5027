#include "channels/CcooProxy.h"

DESCRIBE(CcooProxy, Component) {}
