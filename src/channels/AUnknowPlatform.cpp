/*
 * Describes a family of channels in layers: IUnknowAdapter stands on IPlatform, AUnknowPlatform on
 * that, and the single channels on AUnknowPlatform. AndroidActivityPlatform and DevelopProxy
 * define some methods of their own, while the Ios classes define none and rely on the shared base.
 */
#include "channels/AUnknowPlatform.h"

namespace QuvSP {

DESCRIBE(IUnknowAdapter, IPlatform) {}

DESCRIBE(IUnknowAdapter::IUnknowInfo, PayDescInfo) {}

DESCRIBE(AUnknowPlatform, IUnknowAdapter) {}

PaySolutionList AUnknowPlatform::PaySolutions() { NOT_BUILT(); }

void AUnknowPlatform::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

// All the ids and texts are strings and both prices are doubles, so only the order of the
// arguments tells them apart.
bool AUnknowPlatform::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                             const std::string& /*productId*/, const std::string& /*productName*/,
                             double /*productOrignalPrice*/, double /*productPrice*/,
                             const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

// Takes the same product data as QuvPay but neither an order id nor a description, and it returns
// nothing.
void AUnknowPlatform::QuvStartSdkPay(const std::string& /*package_id*/,
                                     const std::string& /*productId*/,
                                     const std::string& /*productName*/,
                                     double /*productOrignalPrice*/, double /*productPrice*/,
                                     const std::string& /*uid*/) {
  NOT_BUILT();
}

void AUnknowPlatform::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

// Has its own QuvPay only; the other channel methods remain those of AUnknowPlatform.
DESCRIBE(AndroidActivityPlatform, AUnknowPlatform) {}

bool AndroidActivityPlatform::QuvPay(const std::string& /*orderId*/,
                                     const std::string& /*package_id*/,
                                     const std::string& /*productId*/,
                                     const std::string& /*productName*/,
                                     double /*productOrignalPrice*/, double /*productPrice*/,
                                     const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

// Has its own start and privacy policy methods, while payment remains with AUnknowPlatform.
DESCRIBE(DevelopProxy, AUnknowPlatform) {}

void DevelopProxy::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

void DevelopProxy::ShowPrivacyPolicy() { NOT_BUILT(); }

// From here on the classes add nothing, so each is a separate type with the behaviour of the base.
DESCRIBE(IosPayProxy, AUnknowPlatform) {}

DESCRIBE(IosOstaroProxy, AUnknowPlatform) {}

DESCRIBE(IosKeku01Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyouProxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou02Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou03Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou04Proxy, AUnknowPlatform) {}

DESCRIBE(IosQiyou05Proxy, AUnknowPlatform) {}

DESCRIBE(IosYzcooProxy, AUnknowPlatform) {}

DESCRIBE(IosYzcoo02Proxy, AUnknowPlatform) {}

}  // namespace QuvSP
