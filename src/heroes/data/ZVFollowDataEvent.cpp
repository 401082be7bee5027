/*
 * Builds the two follow requests and reads their common reply. SetData fills in the parameters
 * before sending; Data turns the received JSON into a record on its first call and keeps it.
 */
#include "heroes/data/ZVFollowDataEvent.h"

#include "core/json/JsonDataReflector.h"
#include "heroes/data/PlayerDataExtra.h"

namespace QuvData {

DESCRIBE(ServerFollowData, BaseServerData) { FIELDS(player_extra); }

DESCRIBE(ZVFollowDataEvent, ZVSnsEvent) {}

const std::shared_ptr<ServerFollowData>& ZVFollowDataEvent::Data() {
  if (!mData) {
    // Call this only once the reply is there: the record is cached, and later calls do not look at
    // RecvData again.
    mData = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<ServerFollowData>(
        RecvData());
    mData->code = CodeErr();
  }
  return mData;
}

DESCRIBE(ZVAddFollowEvent, ZVFollowDataEvent) { CONSTANTS(api_name); }

void ZVAddFollowEvent::SetData(int master_hero_id, int follow_hero_id) {
  addJsonData("master_hero_id", master_hero_id);
  addJsonData("follow_hero_id", follow_hero_id);
}

DESCRIBE(ZVRemoveFollowEvent, ZVFollowDataEvent) { CONSTANTS(api_name); }

void ZVRemoveFollowEvent::SetData(int master_hero_id) {
  addJsonData("master_hero_id", master_hero_id);
}

}  // namespace QuvData
