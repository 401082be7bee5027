/*
 * Keeps the platform in use in one shared slot: SetUp stores the object there and Current hands it
 * out to the rest of the game. The class also defines the common calls for start, login, order
 * form and payment, and it takes part in file downloads through IFileDownload. VQPlatform is
 * described as a layer on top of it with nothing added.
 */
#include "channels/IPlatform.h"

#include "engine/time/Routine.h"

namespace QuvSP {

// Has two bases: Component for the engine and IFileDownload for finished downloads.
DESCRIBE(IPlatform, Component, ZVTools::IFileDownload) {}

// One slot for the whole program, private to this source file, so it changes only through SetUp.
static Static<Ref<IPlatform>> current;

// Until a SetUp has run, this returns the Ref in its initial state, so early callers must allow
// for that.
Ref<IPlatform> IPlatform::Current() { return *current; }

void IPlatform::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

void IPlatform::QuvLogin() { NOT_BUILT(); }

bool IPlatform::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                       const std::string& /*productId*/, const std::string& /*productName*/,
                       double /*productOrignalPrice*/, double /*productPrice*/,
                       const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

// Has no orderId, in contrast to QuvPay.
void IPlatform::QuvStartSdkPay(const std::string& /*package_id*/, const std::string& /*productId*/,
                               const std::string& /*productName*/, double /*productOrignalPrice*/,
                               double /*productPrice*/, const std::string& /*uid*/) {
  NOT_BUILT();
}

// The form is returned as a shared pointer, so the caller shares its ownership.
std::shared_ptr<Form> IPlatform::NewOrderForm(const std::string& /*orderId*/,
                                              const std::string& /*package_id*/,
                                              const std::string& /*product_id*/, double /*amount*/,
                                              double /*paid_amount*/, const std::string& /*uid*/) {
  NOT_BUILT();
}

void IPlatform::OnFileDownloadFinished(const std::string& /*fName*/,
                                       const std::optional<std::string>& /*text*/,
                                       const std::optional<std::string>& /*bts*/,
                                       const Value& /*args*/) {
  NOT_BUILT();
}

// A later call replaces the earlier platform: the last one set up is the current one.
void IPlatform::SetUp() { *current = this; }

// Takes an award id and an object in place of the product fields and prices of QuvStartSdkPay.
void IPlatform::QuvStartSdkPayV2(const std::string& /*award_id*/,
                                 const std::shared_ptr<ObjectData>& /*data*/) {
  NOT_BUILT();
}

Routine IPlatform::LoginResult(float /*delay*/) { NOT_BUILT(); }

// The strings are taken by value, not by reference as in QuvStartSdkPay, so a routine that runs on
// after the call has its own copies.
Routine IPlatform::processPay(std::string /*package_id*/, std::string /*productId*/,
                              std::string /*productName*/, double /*productOrignalPrice*/,
                              double /*productPrice*/, std::string /*uid*/) {
  NOT_BUILT();
}

DESCRIBE(IPlatform::AesData) { FIELDS(token, data, code); }

DESCRIBE(VQPlatform, IPlatform) {}

}  // namespace QuvSP
