#include "channels/AIosChannelProxy.h"

namespace QuvSP {

DESCRIBE(AIosChannelProxy, IPlatform) {}

DESCRIBE(AIosChannelProxy::PayReq) {}

DESCRIBE(IOSChannelPlovaProxy, AIosChannelProxy) {}

DESCRIBE(IOSChannelQelProxy, AIosChannelProxy) {}

DESCRIBE(IOSChannelQuvProxy, AIosChannelProxy) {}

}  // namespace QuvSP
