#include "net/SocketMessageCenter.h"

DESCRIBE(SocketMessageCenter, Component) {}

DESCRIBE_ENUM(SocketMessageCenter::SK_STATUS) { MEMBERS(); }

DESCRIBE(SocketMessageCenter::NetErrData) {}

DESCRIBE(SocketMessageCenter_NetErrConf) {}
