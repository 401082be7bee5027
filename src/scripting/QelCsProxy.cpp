#include "scripting/QelCsProxy.h"

namespace QuvLua {

DESCRIBE(CsLuaAdapterData) {}

DESCRIBE(QelCsProxy, ZVSnsProxy_ISnsDestroy) {}

DESCRIBE_ENUM(QelCsProxy::ModeSK) { MEMBERS(); }

}  // namespace QuvLua
