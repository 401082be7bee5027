#include "net/ZVDataProxy.h"

DESCRIBE(ZVDataProxy) {}

DESCRIBE_ENUM(ZVDataProxy::NetSK) { MEMBERS(); }
