/*
 * Asks for the player's data at login and hands the reply out part by part. SetCmdCallsData adds
 * the parameters of one part; once the reply has come, GetDataByKey finds a part by its key, and
 * the named getters either return that map as it is or let JsonDataReflector turn it into a typed
 * record. No result is kept here, so a getter called twice looks up and converts twice. The
 * getters differ in what a missing part gives: null, an empty list, a default record, or a null
 * map passed on to the reflector.
 */
#include "net/session/NewLoginCmdCallsEvent.h"

#include "alliance/guild/UnionHelpStatusData.h"
#include "alliance/ladder/LadderConfgData.h"
#include "api/items/SendGetEquipsEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "api/player/SendGetProfileEvent.h"
#include "base/nature/TombstoneData.h"
#include "base/training/IntegratedTrainingData.h"
#include "core/json/JsonDataReflector.h"
#include "game/objects/AccelerateData.h"
#include "tutorial/QelTutorialData.h"

DESCRIBE(NewLoginCmdCallsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

namespace {

// Tests nothing: a null part goes to the reflector as it is. Use recordOrNone where a missing part
// must give null.
template <class T>
std::shared_ptr<T> record(const std::shared_ptr<JsonMap>& part) {
  return VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(part);
}

template <class T>
std::shared_ptr<T> recordOrNone(const std::shared_ptr<JsonMap>& part) {
  return part ? record<T>(part) : nullptr;
}

}  // namespace

void NewLoginCmdCallsEvent::SetCmdCallsData() {
  // The reply carries its answer under the same key, which is where GetRoleVar looks.
  addJsonData("getRoleVar", GetRoleVatEvent::NewGetRoleVarData(true));
}

// Gives null when there is no reply yet, no such key, or a value that is not a map. Otherwise the
// result shares the map with the reply; it is no copy to be changed at will.
std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetDataByKey(const std::string& key) {
  const auto& reply = RecvData();
  const JsonValue* part = reply ? reply->find(key) : nullptr;
  const auto map = part ? part->get<Value::Map>() : nullptr;
  return map ? *map : nullptr;
}

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetItems() { return GetDataByKey("getItems"); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetRoleVar() { return GetDataByKey("getRoleVar"); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetAchievements() {
  return GetDataByKey("getAchievements");
}

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetMissions() {
  return GetDataByKey("getMissions");
}

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetShops() { return GetDataByKey("getShops"); }

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetSinglePlayData() {
  return GetDataByKey("getSinglePlayData");
}

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetPetSinglePlayData() {
  return GetDataByKey("getPetSinglePlayData");
}

std::shared_ptr<JsonMap> NewLoginCmdCallsEvent::GetUserChallenge() {
  return GetDataByKey("getUserChallenge");
}

std::vector<std::shared_ptr<Conf::AccelerateData>> NewLoginCmdCallsEvent::GetAccBuildings() {
  const auto part = GetDataByKey("getAccBuildings");
  // Without the part, items is an empty JsonValue, which fails the list test below just as a value
  // of another type does. The caller can loop over the result untested.
  const JsonValue items = part ? part->get("items") : JsonValue();
  if (!items.list()) return {};
  using Records = std::vector<std::shared_ptr<Conf::AccelerateData>>;
  return VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<Records>(items);
}

std::shared_ptr<LadderConfgData> NewLoginCmdCallsEvent::GetUpwardConfig() {
  return recordOrNone<LadderConfgData>(GetDataByKey("getUpwardConfig"));
}

std::shared_ptr<QuvData::IntegratedTrainingData> NewLoginCmdCallsEvent::GetTrainingData() {
  return record<QuvData::IntegratedTrainingData>(GetDataByKey("trainingQueue"));
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> NewLoginCmdCallsEvent::GetEquips() {
  return record<SendGetEquipsEvent_EquipsData>(GetDataByKey("getEquips"));
}

std::shared_ptr<SendGetProfileEvent_GetProfileData> NewLoginCmdCallsEvent::GetProfile() {
  return recordOrNone<SendGetProfileEvent_GetProfileData>(GetDataByKey("getProfile"));
}

std::shared_ptr<QelTut::QelTutorialData> NewLoginCmdCallsEvent::TutorialData() {
  const auto part = GetDataByKey("tutorial_data");
  // A call without the part builds a new record, so changes made to one are not seen by the next
  // call.
  return part ? record<QelTut::QelTutorialData>(part) : std::make_shared<QelTut::QelTutorialData>();
}

std::shared_ptr<QelTut::UnionHelpStatusData> NewLoginCmdCallsEvent::HelpData() {
  return recordOrNone<QelTut::UnionHelpStatusData>(GetDataByKey("getHelpStatus"));
}

std::shared_ptr<QuvData::TombstoneData> NewLoginCmdCallsEvent::Tombstone() {
  return recordOrNone<QuvData::TombstoneData>(GetDataByKey("tombstone"));
}
