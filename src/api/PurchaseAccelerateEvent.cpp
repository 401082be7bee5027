/*
 * Describes the events for building speed-ups and for exchanging resources. Listing and buying
 * speed-ups are both typed on Conf::AccelerateData, while the exchange has its own ServerData.
 */
#include "api/PurchaseAccelerateEvent.h"

DESCRIBE(GetAccelerateBuildingsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::vector<std::shared_ptr<Conf::AccelerateData>> GetAccelerateBuildingsEvent::AccData() {
  NOT_BUILT();
}

DESCRIBE(PurchaseAccelerateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes three int arguments in a row, so a wrong order still compiles; keep to guid, type, level.
void PurchaseAccelerateEvent::SetData(int /*toWhatGuid*/, int /*type*/, int /*lv*/) { NOT_BUILT(); }

std::shared_ptr<Conf::AccelerateData> PurchaseAccelerateEvent::Data() { NOT_BUILT(); }

int PurchaseAccelerateEvent::LeftGem() { NOT_BUILT(); }

DESCRIBE(ExchangeResEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The Resource parameter keeps the type and the amount from being confused.
void ExchangeResEvent::SetData(Resource /*type*/, int /*num*/) { NOT_BUILT(); }

std::shared_ptr<ExchangeResEvent::ServerData> ExchangeResEvent::Data() { NOT_BUILT(); }

void ExchangeResEvent::encode() { NOT_BUILT(); }

void ExchangeResEvent::decode() { NOT_BUILT(); }

DESCRIBE(ExchangeResEvent::ServerData) { FIELDS(code, res); }
