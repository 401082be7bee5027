/*
 * Reads blessings and the quality limit from the server and sends bag moves and a new limit back.
 * Each event decodes its own reply into a small record with a code, and the records name their
 * fields exactly as the reply does, so renaming a field breaks the reading. The two sending events
 * take their parameters through SetRequestData, which must come before the sending.
 */
#include "api/items/GetBlessBagEvent.h"

#include "inventory/blessings/BlessingItemData.h"
#include "net/requests/Reply.h"

DESCRIBE(GetBlessingDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetBlessingDataEvent::BlessingData> GetBlessingDataEvent::Data() {
  return recordOf<BlessingData>(RecvData());
}

DESCRIBE(GetBlessingDataEvent::BlessingData) {
  FIELDS(code, open_blessing, lottery_bag, lottery_bag_size, bag_free_place, vip_times, gem, gold);
}

DESCRIBE(GetBlessBagEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetBlessBagEvent::BlessBagData> GetBlessBagEvent::Data() {
  return recordOf<BlessBagData>(RecvData());
}

DESCRIBE(GetBlessBagEvent::BlessBagData) { FIELDS(code, player_bag, equip, army, build, bag_size); }

DESCRIBE(SendBlessBagMoveEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessBagMoveEvent::SetRequestData(const BlessingItemData& data) {
  // Adds to the list instead of replacing it: three calls give one request with three entries
  // under "items". A request object that is filled again would therefore still carry the earlier
  // moves.
  addJsonDataArray("items", VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(data));
}

std::shared_ptr<SendBlessBagMoveEvent::MoveData> SendBlessBagMoveEvent::Data() {
  return recordOf<MoveData>(RecvData());
}

DESCRIBE(SendBlessBagMoveEvent::MoveData) { FIELDS(code); }

DESCRIBE(GetBlessMaxQualityEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetBlessMaxQualityEvent::GetMaxQualityData> GetBlessMaxQualityEvent::Data() {
  return recordOf<GetMaxQualityData>(RecvData());
}

DESCRIBE(GetBlessMaxQualityEvent::GetMaxQualityData) { FIELDS(code, max_quality); }

DESCRIBE(SendBlessMaxQualityEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessMaxQualityEvent::SetRequestData(int quality) { addJsonData("max_quality", quality); }

std::shared_ptr<SendBlessMaxQualityEvent::SetMaxQualityData> SendBlessMaxQualityEvent::Data() {
  return recordOf<SetMaxQualityData>(RecvData());
}

DESCRIBE(SendBlessMaxQualityEvent::SetMaxQualityData) { FIELDS(code); }
