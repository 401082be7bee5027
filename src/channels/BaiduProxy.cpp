/*
 * Enters the game directly from a Baidu login that is already authenticated, and adds the Baidu
 * player id to the order form.
 */
#include "channels/BaiduProxy.h"

#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "net/SnsGlobal.h"

namespace QuvSP {

DESCRIBE(BaiduProxy, ZVSdkAdapter) {}

void BaiduProxy::OnLogin() {
  // bLogined must imply a non-null mLoginData, because the second test dereferences it. An isauth
  // of 0 or less takes the base login instead.
  if (!bLogined || mLoginData->isauth <= 0) return ZVSdkAdapter::OnLogin();
  PlayerManager::instance()->Player->DT_ID = mLoginData->playerid;
  SnsGlobal::instance()->CloseSocket();
  SnsGlobal::instance()->ReinitPlayerData();
  EnterGame(mLoginData->playerid);
}

void BaiduProxy::ShowAnnoucement() {
  // std::exchange sets the flag and returns its old value: false lets the call through, true skips
  // it.
  if (!std::exchange(mShowAd, true)) Call("ShowAnnoucement");
}

void BaiduProxy::SetFormCustomParameter(OrderForm& form) {
  ZVSdkAdapter::SetFormCustomParameter(form);
  // The base fills the form first; player_id is added only when a login record exists.
  if (mLoginData) form["player_id"] = mLoginData->playerid;
}

}  // namespace QuvSP
