/*
 * Sends a request whose name is just another parameter, and reads the reply by key. Decoding runs
 * the base step, keeps the reply map and then passes its code to response, where a refusal
 * restarts the session.
 */
#include "net/requests/CommonSnsEvent.h"

#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(CommonSnsEvent, ZVSnsEvent) {}

CommonSnsEvent::CommonSnsEvent(const std::string& name) { SetJsonData(ZVSnsDefs::API_NAME, name); }

void CommonSnsEvent::Queue(const std::shared_ptr<ZVSnsEvent>& evt) { askForListeners(evt); }

void CommonSnsEvent::decode() {
  ZVSnsEvent::decode();
  // Must be set before response runs: the code is read from it, and so is whatever an override
  // asks the getters for.
  mResponseData = RecvData();
  response(GetInteger(Sns::ZVSnsDefs::NET_CODE));
}

void CommonSnsEvent::response(int code) {
  // An override replaces this restart unless it calls this method itself.
  if (code == 0) return;
  if (SnsGlobal* global = SnsGlobal::instance()) global->MessageNeedReset(code, 0);
}

Value CommonSnsEvent::Get(const std::string& key) const {
  return mResponseData ? mResponseData->get(key) : Value();
}

int CommonSnsEvent::GetInteger(const std::string& key) const { return jsToInt(Get(key)); }

std::string CommonSnsEvent::GetString(const std::string& key) const { return jsToString(Get(key)); }

bool CommonSnsEvent::GetBoolean(const std::string& key) const { return Get(key).as<bool>(); }

std::shared_ptr<JsonMap> CommonSnsEvent::GetHashtable(const std::string& key) const {
  return Get(key).as<std::shared_ptr<JsonMap>>();
}

std::shared_ptr<JsonList> CommonSnsEvent::GetArrayList(const std::string& key) const {
  return Get(key).as<std::shared_ptr<JsonList>>();
}
