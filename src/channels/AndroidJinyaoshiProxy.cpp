/*
 * Describes a channel that is also an account service with login, registration and reset. The
 * account calls take a ResultDlg, so their outcome is meant for a callback and not for a return
 * value.
 */
#include "channels/AndroidJinyaoshiProxy.h"

namespace QuvSP {

DESCRIBE(AndroidJinyaoshiProxy, AndroidActivityPlatform, ICustomAccount) {}

void AndroidJinyaoshiProxy::QuvLogin() { NOT_BUILT(); }

void AndroidJinyaoshiProxy::QuvLogout() { NOT_BUILT(); }

void AndroidJinyaoshiProxy::OnLogin(const std::string& /*user*/, const std::string& /*pass*/,
                                    const ResultDlg& /*callback*/) {
  NOT_BUILT();
}

// Takes only the user; the code itself is an argument of OnRegister.
void AndroidJinyaoshiProxy::OnSendRegisterCode(const std::string& /*user*/,
                                               const ResultDlg& /*callback*/) {
  NOT_BUILT();
}

void AndroidJinyaoshiProxy::OnRegister(const std::string& /*user*/, const std::string& /*pass*/,
                                       const std::string& /*code*/, const std::string& /*referee*/,
                                       const ResultDlg& /*callback*/) {
  NOT_BUILT();
}

void AndroidJinyaoshiProxy::OnSendResetCode(const std::string& /*user*/,
                                            const ResultDlg& /*callback*/) {
  NOT_BUILT();
}

// Unlike OnRegister it takes no referee, so the two argument lists are not interchangeable.
void AndroidJinyaoshiProxy::OnReset(const std::string& /*user*/, const std::string& /*pass*/,
                                    const std::string& /*code*/, const ResultDlg& /*callback*/) {
  NOT_BUILT();
}

}  // namespace QuvSP
