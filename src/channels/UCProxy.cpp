#include "channels/UCProxy.h"

DESCRIBE(UCProxy, Component) {}
