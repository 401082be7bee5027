#include "channels/OrderData.h"

namespace QuvSP {

DESCRIBE(OrderData) {}

}  // namespace QuvSP
