/*
 * Lets a verified account that arrives after an accepted login take over the game.
 */
#include "channels/stores/BaiduProxy.h"

#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/session/SnsGlobal.h"

namespace QuvSP {

DESCRIBE(BaiduProxy, ZVSdkAdapter) {}

void BaiduProxy::OnLogin() {
  // A first login, or one whose isauth is not above 0, goes the common way.
  if (!bLogined || mLoginData->isauth <= 0) return ZVSdkAdapter::OnLogin();
  ::player().DT_ID = mLoginData->playerid;
  SnsGlobal::instance()->CloseSocket();
  SnsGlobal::instance()->ReinitPlayerData();
  EnterGame(mLoginData->playerid);
}

void BaiduProxy::ShowAnnoucement() {
  // The flag is set before the call, so later calls do nothing.
  if (!std::exchange(mShowAd, true)) Call("ShowAnnoucement");
}

void BaiduProxy::SetFormCustomParameter(OrderForm& form) {
  ZVSdkAdapter::SetFormCustomParameter(form);
  if (mLoginData) form["player_id"] = mLoginData->playerid;
}

}  // namespace QuvSP
