/*
 * Asks for a passport after a short wait, and hands payments straight to the store's activity
 * together with the address for the order.
 */
#include "channels/older_stores/CcooProxy.h"

#include "boot/start/ServerConfig.h"
#include "engine/time/Routine.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(CcooProxy, OldStoreProxy) {}

void CcooProxy::Init(const Action& callback) {
  mInitDlg = callback;
  // Runs before Init returns, so the caller must be ready for it by then.
  mInitDlg();
}

void CcooProxy::Login() { run(LoginResult(1)); }

Routine CcooProxy::LoginResult(float delay) {
  co_await seconds(delay);
  SnsGlobal::instance()->Get91PassPort(SnsGlobal::instance()->GetHardID());
}

int CcooProxy::pay(const std::string& productId, const std::string& productName,
                   double originalPrice, double price, const std::string& uid, int siteId) {
  CallActivity("pay", {AssetsHelper::Instance()->SvConfig()->platformCf.order_url, productId,
                       productName, originalPrice, price, uid, std::to_string(siteId)});
  // Zero says nothing about the payment, because CallActivity gives no result back.
  return 0;
}
