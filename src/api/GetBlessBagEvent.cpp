/*
 * Describes the blessing events together with the payload type that belongs to each. An event
 * descriptor carries the api_name constant, while the nested data descriptor lists the fields of
 * the answer. Those payloads all start with code and differ in what follows it, from nothing at
 * all to a full bag listing.
 */
#include "api/GetBlessBagEvent.h"

DESCRIBE(GetBlessingDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetBlessingDataEvent::BlessingData> GetBlessingDataEvent::Data() { NOT_BUILT(); }

// Holds the bag's size as lottery_bag_size, whereas BlessBagData calls its own size field
// bag_size; the two lists are not interchangeable.
DESCRIBE(GetBlessingDataEvent::BlessingData) {
  FIELDS(code, open_blessing, lottery_bag, lottery_bag_size, bag_free_place, vip_times, gem, gold);
}

DESCRIBE(GetBlessBagEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetBlessBagEvent::BlessBagData> GetBlessBagEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetBlessBagEvent::BlessBagData) { FIELDS(code, player_bag, equip, army, build, bag_size); }

DESCRIBE(SendBlessBagMoveEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessBagMoveEvent::SetRequestData(const BlessingItemData& /*data*/) { NOT_BUILT(); }

std::shared_ptr<SendBlessBagMoveEvent::MoveData> SendBlessBagMoveEvent::Data() { NOT_BUILT(); }

// The result of a move is a code alone, with no item or bag contents beside it.
DESCRIBE(SendBlessBagMoveEvent::MoveData) { FIELDS(code); }

DESCRIBE(GetBlessMaxQualityEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetBlessMaxQualityEvent::GetMaxQualityData> GetBlessMaxQualityEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(GetBlessMaxQualityEvent::GetMaxQualityData) { FIELDS(code, max_quality); }

DESCRIBE(SendBlessMaxQualityEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessMaxQualityEvent::SetRequestData(int /*quality*/) { NOT_BUILT(); }

std::shared_ptr<SendBlessMaxQualityEvent::SetMaxQualityData> SendBlessMaxQualityEvent::Data() {
  NOT_BUILT();
}

// Has no max_quality field, unlike GetMaxQualityData, so the quality handed to SetRequestData is
// not echoed in this payload.
DESCRIBE(SendBlessMaxQualityEvent::SetMaxQualityData) { FIELDS(code); }
