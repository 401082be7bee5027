/*
 * Requests that ask a god for blessings, open the advanced one, and sell or store what came out.
 * Selling and storing each have two forms: one sends the guids the caller picked, the other sends
 * no list and leaves the choice to the server. Both forms share one reply record, so the caller
 * can handle their results with the same code. Each Data() call reads the raw reply anew.
 */
#include "api/items/SendBlessOnceEvent.h"

#include "inventory/blessings/BlessingItemData.h"
#include "net/requests/Reply.h"

DESCRIBE(SendBlessOnceEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBlessOnceEvent::SetRequestData(int godNumber) { addJsonData("no_id", godNumber); }

std::shared_ptr<SendBlessOnceEvent::BlessData> SendBlessOnceEvent::Data() {
  return recordOf<BlessData>(RecvData());
}

DESCRIBE(SendBlessOnceEvent::BlessData) { FIELDS(code, open_blessing, items, gold, res); }

DESCRIBE(SendBlessVipEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The reply has the same form as that of a single blessing, so the record of SendBlessOnceEvent
// serves for both.
std::shared_ptr<SendBlessOnceEvent::BlessData> SendBlessVipEvent::Data() {
  return recordOf<SendBlessOnceEvent::BlessData>(RecvData());
}

DESCRIBE(SendBlessSummonEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendBlessSummonEvent::BlessSummonData> SendBlessSummonEvent::Data() {
  return recordOf<BlessSummonData>(RecvData());
}

DESCRIBE(SendBlessSummonEvent::BlessSummonData) { FIELDS(code, open_blessing, gem); }

DESCRIBE(SendSellOnceEvent::BlessSellOnceData) { FIELDS(code, items, gold); }

DESCRIBE(SendSellOnceEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSellOnceEvent::SetRequestData(const std::vector<std::string>& guids) {
  // Each guid is appended to the array "items". With an empty list the loop adds nothing, so the
  // request has no "items" key from here.
  for (const std::string& guid : guids) addJsonDataArray("items", guid);
}

std::shared_ptr<SendSellOnceEvent::BlessSellOnceData> SendSellOnceEvent::Data() {
  return recordOf<BlessSellOnceData>(RecvData());
}

DESCRIBE(SendSellLowsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendSellOnceEvent::BlessSellOnceData> SendSellLowsEvent::Data() {
  return recordOf<SendSellOnceEvent::BlessSellOnceData>(RecvData());
}

DESCRIBE(SendToBagOnceEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendToBagOnceEvent::SetRequestData(const std::vector<std::string>& guids) {
  for (const std::string& guid : guids) addJsonDataArray("items", guid);
}

std::shared_ptr<SendToBagOnceEvent::ToBagOnceData> SendToBagOnceEvent::Data() {
  return recordOf<ToBagOnceData>(RecvData());
}

DESCRIBE(SendToBagOnceEvent::ToBagOnceData) { FIELDS(code, items); }

DESCRIBE(SendToBagHighsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendToBagOnceEvent::ToBagOnceData> SendToBagHighsEvent::Data() {
  return recordOf<SendToBagOnceEvent::ToBagOnceData>(RecvData());
}
