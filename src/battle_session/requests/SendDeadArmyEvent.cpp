/*
 * Keeps one shared record of deaths, made with the first one, that can be emptied and turned into
 * a JSON map.
 */
#include "battle_session/requests/SendDeadArmyEvent.h"

#include "base/nature/TombstoneData.h"
#include "core/json/JsonDataReflector.h"

namespace Pvp {

static Static<std::shared_ptr<QuvData::TombstoneData>> dead;

DESCRIBE(SendDeadArmyEvent) {}

void SendDeadArmyEvent::AddDeadArmyData(int step, int uid, int cell) {
  if (!*dead) *dead = std::make_shared<QuvData::TombstoneData>();
  auto record = std::make_shared<QuvData::RecordDeadData>();
  record->releaseTime = step;
  record->armyUid = uid;
  record->position = cell;
  (*dead)->AddDeadArmyData(record);
}

void SendDeadArmyEvent::Clear() {
  // The record itself stays, so a log asked for after this is that of an empty record and not
  // none.
  if (*dead) (*dead)->Clear();
}

std::shared_ptr<JsonMap> SendDeadArmyEvent::NewDeadArmyLog() {
  return VqJson::JsonDataReflector::Instance()
      ->getJsonDataFromObject(*dead)
      .as<std::shared_ptr<JsonMap>>();
}

}  // namespace Pvp
