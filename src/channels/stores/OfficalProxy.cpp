#include "channels/stores/OfficalProxy.h"

#include "boot/login/LocalStorageUtility.h"
#include "channels/payment/GetPurchaseInfoEvent.h"

namespace QuvSP {

DESCRIBE(JinliUserData, SdkUserData) { FIELDS(userId); }

DESCRIBE(UserIdAdapter, ZVSdkAdapter) {}

void UserIdAdapter::SetFormCustomParameter(OrderForm& form) {
  ZVSdkAdapter::SetFormCustomParameter(form);
  if (mLoginData) form["user_id"] = UserId();
}

void UserIdAdapter::SetPurchaseCustomParams(GetPurchaseInfoEvent& request) {
  if (mLoginData) request.AddCustomParams("user_id", UserId());
}

DESCRIBE(JinliProxy, UserIdAdapter) {}

std::string JinliProxy::UserId() const {
  return static_cast<const JinliUserData&>(*mLoginData).userId;
}

DESCRIBE(OfficalProxy, UserIdAdapter) {}

std::string OfficalProxy::Account() {
  mLoginData->playerid = ZVTools::LocalStorageUtility::Instance()->DeviceID();
  return mLoginData->playerid;
}

}  // namespace QuvSP
