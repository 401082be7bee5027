/*
 * Describes the common adapter for stores wrapped by native code. Messages enter through one
 * handler as JSON text, and stores vary the outcome by overriding the virtual hooks. A login check
 * starts with RequestCheckLoginResult, and its answer arrives at a CheckLoginHandler, which refers
 * back to the adapter.
 */
#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

// With a single handler for all native messages, the JSON itself has to tell what kind of message
// it is.
DESCRIBE(ZVSdkAdapter, IPlatform) { HANDLERS(OnNativeMessageReceived); }

PaySolutionList ZVSdkAdapter::PaySolutions() { NOT_BUILT(); }

void ZVSdkAdapter::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

bool ZVSdkAdapter::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                          const std::string& /*productId*/, const std::string& /*productName*/,
                          double /*productOrignalPrice*/, double /*productPrice*/,
                          const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

void ZVSdkAdapter::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

std::string ZVSdkAdapter::ChannelId() { NOT_BUILT(); }

void ZVSdkAdapter::QuvLogout() { NOT_BUILT(); }

std::shared_ptr<SdkApiData> ZVSdkAdapter::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

const std::string& ZVSdkAdapter::Sdk() { NOT_BUILT(); }

// Not virtual: QuvLogin calls it, and a store that starts its login differently replaces QuvLogin,
// as YsdkProxy does.
void ZVSdkAdapter::ZVSdkLogin() { NOT_BUILT(); }

void ZVSdkAdapter::QuvSetRoleData(const std::string& /*jstr*/) { NOT_BUILT(); }

void ZVSdkAdapter::QuvSetRoleData(const ValueMap& /*data*/) { NOT_BUILT(); }

void ZVSdkAdapter::SetCheckLoginResult(const std::string& /*text*/) { NOT_BUILT(); }

void ZVSdkAdapter::RequestCheckLoginResult(const std::shared_ptr<SdkUserData>& /*dt*/) {
  NOT_BUILT();
}

void ZVSdkAdapter::ZVSdkFirstGameNoticeResult(int /*result*/) { NOT_BUILT(); }

void ZVSdkAdapter::DoLogout() { NOT_BUILT(); }

void ZVSdkAdapter::GameLogout() { NOT_BUILT(); }

void ZVSdkAdapter::CheckLoginHandler::OnFileDownloadFinished(
    const std::string& /*fName*/, const std::optional<std::string>& /*text*/,
    const std::optional<std::string>& /*bts*/, const Value& /*args*/) {
  NOT_BUILT();
}

}  // namespace QuvSP
