#include "scripting/Player2PlayerProxy.h"

namespace QuvLua {

DESCRIBE(AvatarData) {}

DESCRIBE(Player2PlayerProxy) {}

DESCRIBE(Player2PlayerProxy::VisitArgs) {}

DESCRIBE(SneerClderData) {}

}  // namespace QuvLua
