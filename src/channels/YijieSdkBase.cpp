/*
 * Describes the base of the older adapters, a Component that orders payments and checks logins
 * itself. A payment has two steps: startPay has no order id yet, and startRealPay takes one. The
 * SDK's answers enter through four handlers, and the login state is kept in the object for
 * isLogined() and userInfo() to read.
 */
#include "channels/YijieSdkBase.h"

#include "engine/time/Routine.h"

DESCRIBE(YijieSdkBase, Component) {
  PARTS(NeedWaitInit);
  HANDLERS(OnInitFinished, LoginResult, PayResult, ExitResult);
}

void YijieSdkBase::Init(const Action& /*callback*/) { NOT_BUILT(); }

void YijieSdkBase::login() { NOT_BUILT(); }

void YijieSdkBase::logout() { NOT_BUILT(); }

void YijieSdkBase::quitApp() { NOT_BUILT(); }

// amount and paid_amount are neighbouring doubles, so swapping them compiles. startRealPay takes
// only paid_amount.
void YijieSdkBase::startPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                            double /*amount*/, double /*paid_amount*/, const std::string& /*uid*/,
                            double /*chargeRate*/) {
  NOT_BUILT();
}

void YijieSdkBase::startRealPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                                double /*paid_amount*/, const std::string& /*orderId*/,
                                const std::string& /*uid*/, double /*chargeRate*/) {
  NOT_BUILT();
}

void YijieSdkBase::setRoleData(const std::string& /*roleName*/, const std::string& /*roleLevel*/,
                               const std::string& /*zoneId*/, const std::string& /*zoneName*/) {
  NOT_BUILT();
}

// Virtual, so an adapter can answer with a channel id of its own.
std::string YijieSdkBase::GetChannelid() { NOT_BUILT(); }

const std::string& YijieSdkBase::SdkProxy() { NOT_BUILT(); }

Value YijieSdkBase::GetParamFromSdk(const std::string& /*name*/, const ValueList& /*args*/) {
  NOT_BUILT();
}

void YijieSdkBase::InitSdk(const std::string& /*pkName*/, const std::string& /*sdkName*/,
                           const std::string& /*atyName*/) {
  NOT_BUILT();
}

void YijieSdkBase::toAndroidLog(const std::string& /*tag*/, const std::string& /*s*/) {
  NOT_BUILT();
}

// LoginResult and OnInitFinished are virtual and can be overridden. PayResult and ExitResult are
// not, so a subclass that defines them again only hides them.
void YijieSdkBase::LoginResult(const std::string& /*text*/) { NOT_BUILT(); }

void YijieSdkBase::OnInitFinished(const std::string& /*text*/) { NOT_BUILT(); }

void YijieSdkBase::PayResult(const std::string& /*text*/) { NOT_BUILT(); }

void YijieSdkBase::ExitResult(const std::string& /*text*/) { NOT_BUILT(); }

std::string YijieSdkBase::HexToStr(const std::string& /*hex*/) { NOT_BUILT(); }

std::string YijieSdkBase::StrToHex(const std::string& /*text*/) { NOT_BUILT(); }

// This overload is protected, so code outside the class hierarchy can start a login only through
// login() without arguments.
void YijieSdkBase::login(const std::string& /*customParams*/) { NOT_BUILT(); }

// Returns a Routine, whereas LoginCheck of YijieAdapter returns nothing, so the two are not called
// alike.
Routine YijieSdkBase::LoginCheck() { NOT_BUILT(); }

Routine YijieSdkBase::CloseAppLater(float /*delay*/) { NOT_BUILT(); }
