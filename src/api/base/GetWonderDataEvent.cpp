/*
 * Reads, enhances and saves the wonders of a player, whose uid goes with each request. Reading and
 * enhancing decode the reply into a record that the event holds, so that repeated calls of Data()
 * work on the same object. Saving sends a list of wonders turned into JSON by reflection, and
 * describes the shape of its reply.
 */
#include "api/base/GetWonderDataEvent.h"

#include "core/patterns/QelObserverProxy.h"
#include "game/scenes/WonderData.h"
#include "net/requests/Reply.h"

namespace SnsWonder {

DESCRIBE(GetWonderDataEvent::WonderCurrency) { FIELDS(wonder_gold, wonder_sliver); }

DESCRIBE(GetWonderDataEvent::ServerWonderData) { FIELDS(currency, map); }

// The proxy is created on first use and then kept, so everyone who asks the same record gets the
// same one.
const std::shared_ptr<Gof::QelObserverProxy>& GetWonderDataEvent_ServerWonderData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

DESCRIBE(GetWonderDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetWonderDataEvent::SetData(const std::string& uid) { addJsonData("uid", uid); }

const std::shared_ptr<GetWonderDataEvent::ServerWonderData>& GetWonderDataEvent::Data() {
  return recordOnce(mData, RecvData());
}

// This reply spells the key wonder_silver, unlike the one for reading. The described names have to
// match the keys, so the two currency types can't be merged.
DESCRIBE(EnhanceWonderDataEvent::WonderCurrency) { FIELDS(wonder_gold, wonder_silver); }

DESCRIBE(EnhanceWonderDataEvent::ServerEnhanceData) { FIELDS(currency, build_data); }

DESCRIBE(EnhanceWonderDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EnhanceWonderDataEvent::SetData(const std::string& uid, int build_id) {
  addJsonData("uid", uid);
  addJsonData("build_id", build_id);
}

const std::shared_ptr<EnhanceWonderDataEvent::ServerEnhanceData>& EnhanceWonderDataEvent::Data() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(SaveWonderBuildingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveWonderBuildingEvent::SetData(const std::string& uid,
                                      const std::vector<std::shared_ptr<WonderData>>& map) {
  addJsonData("uid", uid);
  addJsonData("map", VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(map));
}

DESCRIBE(SaveWonderBuildingEvent::WonderCurrency) { FIELDS(gold, silver); }

DESCRIBE(SaveWonderBuildingEvent::ServerWonderData) {
  // Two amounts stand beside the currency here, at the top level of the reply.
  FIELDS(currency, wonder_gold, wonder_sliver, map);
}

}  // namespace SnsWonder
