#include "channels/AUnknowPlatform.h"

namespace QuvSP {

DESCRIBE(IUnknowAdapter, IPlatform) {}

DESCRIBE(IUnknowAdapter::IUnknowInfo) {}

DESCRIBE(IUnknowAdapter::WxPayReq) {}

DESCRIBE(AUnknowPlatform, IUnknowAdapter) {}

DESCRIBE(DevelopProxy, AUnknowPlatform) {}

DESCRIBE(IosKeku01Proxy, AUnknowPlatform) {}

DESCRIBE(IosOstaroProxy, AUnknowPlatform) {}

DESCRIBE(IosPayProxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou02Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou03Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou04Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou05Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyouProxy, AUnknowPlatform) {}

DESCRIBE(IosYzcoo02Proxy, AUnknowPlatform) {}

DESCRIBE(IosYzcooProxy, AUnknowPlatform) {}

}  // namespace QuvSP
