/*
 * Writes the marked changes of a player's record into a request, either its own or one that it
 * shares, through PlayerChanges. Encoding and decoding switch the flag that tells whether the
 * answer has come.
 */
#include "api/player/SetRoleVatEvent.h"

#include "api/player/PlayerChanges.h"
#include "game/player/PlayerData.h"

DESCRIBE(SetRoleVatEvent, ZVSnsEvent) {
  STATICS(sReceived);
  CONSTANTS(api_name);
}

bool SetRoleVatEvent::setData(bool isPlayer) { return SetSetRoleVat(*this, *SendData(), isPlayer); }

// True means that there is an owner, not that something has changed: without changes the map holds
// just "uid".
bool SetRoleVatEvent::SetSetRoleVat(ZVSnsEvent& upload, JsonMap& map, bool isPlayer) {
  const PlayerManager& players = *PlayerManager::instance();
  const PlayerData& owner = *(isPlayer ? players.Player : players.Opponent);
  if (owner.GUID == "-1") return false;
  SetJsonData(map, "uid", owner.GUID);
  PlayerChanges(upload, map, isPlayer).takeRecord();
  return true;
}

// Gives an empty map, not null, when the owner's id is "-1".
std::shared_ptr<JsonMap> SetRoleVatEvent::NewSetRoleVat(ZVSnsEvent& upload, bool isPlayer) {
  auto map = std::make_shared<JsonMap>();
  SetSetRoleVat(upload, *map, isPlayer);
  return map;
}

void SetRoleVatEvent::encode() {
  ZVSnsEvent::encode();
  *sReceived = false;
}

void SetRoleVatEvent::decode() {
  ZVSnsEvent::decode();
  *sReceived = true;
}
