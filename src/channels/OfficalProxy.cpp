/*
 * Describes the login record and the two adapters, both with ZVSdkAdapter as their base, and
 * defines their overrides for native messages, order forms and purchase requests. Of the two, only
 * JinliProxy also overrides the handling of the login check result.
 */
#include "channels/OfficalProxy.h"

namespace QuvSP {

// The field is listed by its member name, so renaming userId in the struct means changing this
// list too.
DESCRIBE(JinliUserData, SdkUserData) { FIELDS(userId); }

DESCRIBE(JinliProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> JinliProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void JinliProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& /*sresult*/) {
  NOT_BUILT();
}

void JinliProxy::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

void JinliProxy::SetPurchaseCustomParams(GetPurchaseInfoEvent& /*request*/) { NOT_BUILT(); }

DESCRIBE(OfficalProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> OfficalProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void OfficalProxy::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

void OfficalProxy::SetPurchaseCustomParams(GetPurchaseInfoEvent& /*request*/) { NOT_BUILT(); }

}  // namespace QuvSP
