#include "channels/stores/UCProxy.h"

#include "channels/platform/StoreSession.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Routine.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(UCProxy, YijieSdkBase) { PARTS(CP_LOGIN_CHECK_URL, CP_PAY_SYNC_URL); }

UCProxy::UCProxy() {
  mLibrary = "UCCorvuHelper";
  InitSdk("com.mostrelUC.vendralor.uc", "YijieSdk");
}

void UCProxy::toAndroidLog(const std::string& tag, const std::string& s) {
  ZVTools::ZVGdb::L(tag + " " + s);
}

std::string UCProxy::LoginCheckUrl() const {
  return CP_LOGIN_CHECK_URL.empty() ? YijieSdkBase::LoginCheckUrl() : CP_LOGIN_CHECK_URL;
}

std::string UCProxy::PaySyncUrl() const {
  return CP_PAY_SYNC_URL.empty() ? YijieSdkBase::PaySyncUrl() : CP_PAY_SYNC_URL;
}

void UCProxy::OnLogout() {
  QuvSP::tellOfClosing();
  run(QuvSP::closeGame(3));
}

bool UCProxy::OnSecondLogin() {
  OnLogout();
  return true;
}

void UCProxy::EnterGame() { SnsGlobal::instance()->Get91PassPort(user->channelUserId); }
