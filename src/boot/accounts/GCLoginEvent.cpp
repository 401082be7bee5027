#include "boot/accounts/GCLoginEvent.h"

#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"

// What all three send first: the account, this device and its site.
template <class Event>
static void AddAccount(Event& evt) {
  const PlayerData& player = ::player();
  evt.sns_uid = player.SNS_ID;
  evt.device_token_id = player.DT_ID;
  evt.SetJsonData("sns_uid", evt.sns_uid);
  evt.SetJsonData("device_id", evt.device_token_id);
  evt.SetJsonData("site_id", player.SITE_ID);
}

DESCRIBE(GCLoginEvent, ZVSnsEvent) {
  FIELDS(sns_uid, device_token_id, isloginSuccessd, sns_bind_uid, server_device_id);
  CONSTANTS(api_name);
}

void GCLoginEvent::setData() {
  AddAccount(*this);
  addJsonData("createnew", 0);
}

void GCLoginEvent::getData() {
  const std::shared_ptr<JsonMap>& reply = RecvData();
  if (!reply) return;
  const auto read = [&](const char* key) {
    const JsonValue* const value = reply->find(key);
    return value ? *value : JsonValue();
  };
  const bool isBound = GetJsonBool(read("sns_bind"));
  const bool isDeviceBound = GetJsonBool(read("device_bind_sns"));
  if (!isBound) {
    SnsIdStatus = isDeviceBound ? 3 : 1;
  } else if (GetJsonBool(read("same"))) {
    SnsIdStatus = 2;
  } else {
    sns_bind_uid = jsEmptyToString(read("sns_bind_uid"));
    if (isDeviceBound) server_device_id = jsEmptyToString(read("server_device_id"));
    SnsIdStatus = isDeviceBound ? 4 : 5;
  }
  isloginSuccessd = GetJsonBool(read("login"));
  Log::info("Sns ID Login Type:{}", SnsIdStatus);
}

DESCRIBE(GCLoginAdvEvent, ZVSnsEvent) {
  FIELDS(sns_uid, device_token_id);
  CONSTANTS(api_name);
}

void GCLoginAdvEvent::SetData() { AddAccount(*this); }

const std::shared_ptr<GCLoginAdvEvent::RetData>& GCLoginAdvEvent::Data() {
  if (!mData) {
    mData = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<RetData>(RecvData());
  }
  return mData;
}

DESCRIBE(GCLoginAdvEvent::RetData) { FIELDS(state, bind_device_id); }

DESCRIBE(CreateNewGameEvent, ZVSnsEvent) {
  FIELDS(sns_uid, device_token_id);
  CONSTANTS(api_name);
}

void CreateNewGameEvent::setData() {
  AddAccount(*this);
  addJsonData("createnew", 1);
}
