/*
 * Describes BamenProxy as a VQPlatform that receives text through OnNativeMessageReceived,
 * together with the records used for login, payment and order replies. The login and payment
 * records extend NativeData and so share api_name and code.
 */
#include "channels/BamenProxy.h"

namespace QuvSP {

// The handler is listed by its name, so renaming the method means changing this list too.
DESCRIBE(BamenProxy, VQPlatform) { HANDLERS(OnNativeMessageReceived); }

PaySolutionList BamenProxy::PaySolutions() { NOT_BUILT(); }

void BamenProxy::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

void BamenProxy::QuvLogin() { NOT_BUILT(); }

void BamenProxy::QuvLogout() { NOT_BUILT(); }

// The ids and the two prices stand side by side with equal types, so swapped arguments still
// compile. The original price comes before the price.
bool BamenProxy::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                        const std::string& /*productId*/, const std::string& /*productName*/,
                        double /*productOrignalPrice*/, double /*productPrice*/,
                        const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

// Takes the values of QuvPay in the same order, without orderId and desc.
void BamenProxy::QuvStartSdkPay(const std::string& /*package_id*/, const std::string& /*productId*/,
                                const std::string& /*productName*/, double /*productOrignalPrice*/,
                                double /*productPrice*/, const std::string& /*uid*/) {
  NOT_BUILT();
}

void BamenProxy::OnCreateOrderFailed() { NOT_BUILT(); }

void BamenProxy::OnNativeMessageReceived(const std::string& /*text*/) { NOT_BUILT(); }

const std::string& BamenProxy::Sdk() { NOT_BUILT(); }

DESCRIBE(BamenProxy::NativeData) { FIELDS(api_name, code); }

DESCRIBE(BamenProxy::LoginData, BamenProxy::NativeData) { FIELDS(uid, token); }

DESCRIBE(BamenProxy::SdkPayData, BamenProxy::NativeData) { FIELDS(message, orderNo); }

// Has no base, so this code is a field of its own and not the one of NativeData.
DESCRIBE(BamenProxy::OrderRspData) { FIELDS(code); }

}  // namespace QuvSP
