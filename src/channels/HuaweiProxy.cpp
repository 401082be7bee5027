/*
 * Describes the Huawei adapter on top of ZVSdkAdapter and its product record. The adapter takes
 * native messages, finished downloads and the answer to the exit dialog.
 */
#include "channels/HuaweiProxy.h"

namespace QuvSP {

// Adds the purchase data and its signature to the fields of SdkProductData.
DESCRIBE(HuaweiProductData, SdkProductData) { FIELDS(inAppPurchaseData, in_app_sign); }

DESCRIBE(HuaweiProxy, ZVSdkAdapter) { HANDLERS(OnHuaweiGameExit); }

void HuaweiProxy::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

void HuaweiProxy::QuvEnterServer() { NOT_BUILT(); }

std::shared_ptr<SdkApiData> HuaweiProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

// text and bts are optionals, so an absent result can be told from an empty one.
void HuaweiProxy::OnFileDownloadFinished(const std::string& /*fName*/,
                                         const std::optional<std::string>& /*text*/,
                                         const std::optional<std::string>& /*bts*/,
                                         const Value& /*args*/) {
  NOT_BUILT();
}

void HuaweiProxy::OnHuaweiGameExit(bool /*ok*/) { NOT_BUILT(); }

}  // namespace QuvSP
