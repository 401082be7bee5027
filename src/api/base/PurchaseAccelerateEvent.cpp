/*
 * Fills the requests for boosts and resource exchange and turns their replies into typed records.
 * SetData puts the parameters into the request, so it has to run before the sending, while the
 * readers work on RecvData and need the reply. These events hold no decoded copy of their own, so
 * a caller that needs a record repeatedly should keep the returned pointer.
 */
#include "api/base/PurchaseAccelerateEvent.h"

#include "game/QELUtility.h"
#include "game/objects/AccelerateData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "net/requests/Reply.h"

DESCRIBE(GetAccelerateBuildingsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::vector<std::shared_ptr<Conf::AccelerateData>> GetAccelerateBuildingsEvent::AccData() {
  using Records = std::vector<std::shared_ptr<Conf::AccelerateData>>;
  return VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<Records>(
      partOf(RecvData(), "items"));
}

DESCRIBE(PurchaseAccelerateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PurchaseAccelerateEvent::SetData(int toWhatGuid, int type, int lv) {
  addJsonData("b_uid", toWhatGuid);
  addJsonData("type", type);
  addJsonData("building_lv", lv);
}

std::shared_ptr<Conf::AccelerateData> PurchaseAccelerateEvent::Data() {
  return recordOf<Conf::AccelerateData>(partOf(RecvData(), "item"));
}

// The whole reply is read as resources here, so "gem" stands at its top level, beside the "item"
// that Data reads.
int PurchaseAccelerateEvent::LeftGem() { return recordOf<ServerResData>(RecvData())->gem; }

DESCRIBE(ExchangeResEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ExchangeResEvent::SetData(Resource type, int num) {
  addJsonData("type", QELUtility::ConvertServerResName(type));
  addJsonData("num", num);
}

std::shared_ptr<ExchangeResEvent::ServerData> ExchangeResEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(ExchangeResEvent::ServerData) { FIELDS(code, res); }
