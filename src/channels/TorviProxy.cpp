#include "channels/TorviProxy.h"

DESCRIBE(TorviProxy, YijieSdkBase) {}
