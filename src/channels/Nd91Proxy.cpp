#include "channels/Nd91Proxy.h"

DESCRIBE(Nd91Proxy, Component) {}

DESCRIBE_ENUM(Nd91Proxy::Order_Status) { MEMBERS(); }

DESCRIBE(Nd91Proxy::NdBuyInfo) {}
