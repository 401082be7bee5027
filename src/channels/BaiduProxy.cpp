#include "channels/BaiduProxy.h"

namespace QuvSP {

DESCRIBE(BaiduProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> BaiduProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void BaiduProxy::ShowAnnoucement() { NOT_BUILT(); }

void BaiduProxy::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

void BaiduProxy::OnFirstGameNoticeResult(int /*result*/) { NOT_BUILT(); }

}  // namespace QuvSP
