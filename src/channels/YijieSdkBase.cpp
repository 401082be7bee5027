#include "channels/YijieSdkBase.h"

DESCRIBE(YijieSdkBase, Component) {}
