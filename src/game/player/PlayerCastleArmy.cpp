/*
 * Turns a server reply into the list of castle troops. Rows without a positive count are dropped,
 * so HasArmy is false when no troops are left. An accepted list replaces the old one whole.
 */
#include "game/player/PlayerCastleArmy.h"

#include "battle_session/scenes/ReinforceArmy.h"
#include "core/json/JsonDataReflector.h"

DESCRIBE(PlayerCastleArmy) { FIELDS(militaryList, IsDirty); }

void PlayerCastleArmy::SetMilitaryList(const JsonValue& reply) {
  if (!reply.as<std::shared_ptr<JsonList>>()) return;
  SetServerMilitaryList(
      VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<MilitaryList>(reply));
}

void PlayerCastleArmy::SetServerMilitaryList(const MilitaryList& rows) {
  militaryList.clear();
  for (const auto& row : rows) {
    if (row->num > 0) militaryList.push_back(row);
  }
}
