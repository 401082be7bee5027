/*
 * Describes the adapter of the channel-aggregation SDK. Calls for login, payment, role reports and
 * advertisements go out through its methods, and the answers come back as text to five handlers.
 * Its login state lives in the object and is shared by the calls and the handlers.
 * AndroidAdManager also uses it from outside, with SdkProxy() as the target of its native calls.
 */
#include "channels/YijieAdapter.h"

#include "engine/time/Routine.h"

namespace QuvSP {

// The SDK's answers arrive at the methods named here, each taking one string, so a renamed method
// must be renamed in this list too.
DESCRIBE(YijieAdapter, IPlatform) {
  PARTS(isDebug);
  HANDLERS(OnMobAdReceived, LoginResult, PayResult, ExitResult, InitResponse);
}

PaySolutionList YijieAdapter::PaySolutions() { NOT_BUILT(); }

void YijieAdapter::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

// The two prices are neighbouring doubles, as the strings before them are neighbours of one type,
// so swapped arguments compile without a word.
bool YijieAdapter::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                          const std::string& /*productId*/, const std::string& /*productName*/,
                          double /*productOrignalPrice*/, double /*productPrice*/,
                          const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

void YijieAdapter::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

void YijieAdapter::YijieLogin() { NOT_BUILT(); }

// The routes are numbered 0 for QQ and 1 for WX, with -1 for none, so a test for "no route" must
// not be a test for zero.
void YijieAdapter::LoginQQ() { NOT_BUILT(); }

void YijieAdapter::LoginWX() { NOT_BUILT(); }

void YijieAdapter::QuvLogout() { NOT_BUILT(); }

void YijieAdapter::QuitApp() { NOT_BUILT(); }

// ChannelId() and IsSupportChannelId() both go through this method, so its answer also decides the
// channel_id sent with the request for advertisement settings.
std::string YijieAdapter::GetChannelid() { NOT_BUILT(); }

void YijieAdapter::QuvSetRoleData() { NOT_BUILT(); }

void YijieAdapter::QuvCreateRole() { NOT_BUILT(); }

void YijieAdapter::QuvEnterServer() { NOT_BUILT(); }

void YijieAdapter::QuvRoleLevelup(int /*level*/) { NOT_BUILT(); }

void YijieAdapter::QuvExitServer() { NOT_BUILT(); }

std::shared_ptr<YijieAdapter::QuvUserData> YijieAdapter::NewUserData() { NOT_BUILT(); }

// AndroidAdManager calls this only after its settings have shown an offer, and before it sends
// SetAdConf.
void YijieAdapter::InitAd(const TextDlg& /*callback*/) { NOT_BUILT(); }

const std::string& YijieAdapter::SdkProxy() { NOT_BUILT(); }

Value YijieAdapter::GetParamFromSdk(const std::string& /*name*/, const ValueList& /*args*/) {
  NOT_BUILT();
}

void YijieAdapter::InitSdk(const std::string& /*pkName*/, const std::string& /*sdkName*/,
                           const std::string& /*atyName*/) {
  NOT_BUILT();
}

void YijieAdapter::LoginResult(const std::string& /*text*/) { NOT_BUILT(); }

void YijieAdapter::PayResult(const std::string& /*text*/) { NOT_BUILT(); }

void YijieAdapter::ExitResult(const std::string& /*text*/) { NOT_BUILT(); }

void YijieAdapter::InitResponse(const std::string& /*text*/) { NOT_BUILT(); }

void YijieAdapter::OnMobAdReceived(const std::string& /*text*/) { NOT_BUILT(); }

std::string YijieAdapter::ToUrlEncode(const std::string& /*text*/) { NOT_BUILT(); }

void YijieAdapter::LoginCheck() { NOT_BUILT(); }

void YijieAdapter::OnCustomLoaded(const std::string& /*url*/, const std::string& /*text*/) {
  NOT_BUILT();
}

void YijieAdapter::DoLogout() { NOT_BUILT(); }

Routine YijieAdapter::CloseAppLater() { NOT_BUILT(); }

// All values are text, so the int level of QuvRoleLevelup has to be converted for roleLevel. A new
// record already holds zoneId "1", roleCTime "13578" and roleLevelMTime "-1".
DESCRIBE(YijieAdapter::QuvUserData) {
  FIELDS(roleId, roleName, roleLevel, zoneId, zoneName, vip, partyName, roleCTime, roleLevelMTime);
}

DESCRIBE(YijiePlatform, YijieAdapter) {}

}  // namespace QuvSP
