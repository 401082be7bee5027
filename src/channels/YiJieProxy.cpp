#include "channels/YiJieProxy.h"

DESCRIBE(YiJieProxy, YijieSdkBase) {}
