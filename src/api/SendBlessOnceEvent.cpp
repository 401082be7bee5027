/*
 * Describes the events for blessing, selling and moving to the bag, together with their reply
 * records. The event descriptions name ZVSnsEvent as base and list only the constant api_name,
 * while the records list fields and name no base. Several events share a record type instead of
 * having one of their own.
 */
#include "api/SendBlessOnceEvent.h"

DESCRIBE(SendBlessOnceEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessOnceEvent::SetRequestData(int /*godNumber*/) { NOT_BUILT(); }

std::shared_ptr<SendBlessOnceEvent::BlessData> SendBlessOnceEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendBlessOnceEvent::BlessData) { FIELDS(code, open_blessing, items, gold); }

DESCRIBE(SendBlessVipEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Typed with the record of SendBlessOnceEvent, so a field changed in BlessData changes the reply
// type of the VIP event too.
std::shared_ptr<SendBlessOnceEvent::BlessData> SendBlessVipEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendBlessSummonEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendBlessSummonEvent::BlessSummonData> SendBlessSummonEvent::Data() { NOT_BUILT(); }

// Has gem where BlessData has items and gold, so the two records can't stand in for each other
// although both hold code and open_blessing.
DESCRIBE(SendBlessSummonEvent::BlessSummonData) { FIELDS(code, open_blessing, gem); }

DESCRIBE(SendSellOnceEvent::BlessSellOnceData) { FIELDS(code, items, gold); }

DESCRIBE(SendSellOnceEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSellOnceEvent::SetRequestData(const std::vector<std::string>& /*guids*/) { NOT_BUILT(); }

std::shared_ptr<SendSellOnceEvent::BlessSellOnceData> SendSellOnceEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendSellLowsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Both sale events use this one record of code, items and gold.
std::shared_ptr<SendSellOnceEvent::BlessSellOnceData> SendSellLowsEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendToBagOnceEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendToBagOnceEvent::SetRequestData(const std::vector<std::string>& /*guids*/) { NOT_BUILT(); }

std::shared_ptr<SendToBagOnceEvent::ToBagOnceData> SendToBagOnceEvent::Data() { NOT_BUILT(); }

// Holds no gold, unlike the sale record, and also serves SendToBagHighsEvent.
DESCRIBE(SendToBagOnceEvent::ToBagOnceData) { FIELDS(code, items); }

DESCRIBE(SendToBagHighsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendToBagOnceEvent::ToBagOnceData> SendToBagHighsEvent::Data() { NOT_BUILT(); }
