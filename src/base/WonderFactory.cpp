#include "base/WonderFactory.h"

namespace QuvLua {

DESCRIBE(WonderFactory) {}

}  // namespace QuvLua
