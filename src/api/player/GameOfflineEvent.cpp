#include "api/player/GameOfflineEvent.h"

#include "game/AtHand.h"
#include "game/player/PlayerData.h"

DESCRIBE(GameOfflineEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(ClientLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ClientLogEvent::setData(const std::string& logString, const std::string& stackTrace) {
  // Not the player's DT_ID: a device logs in with nothing else, and logs are read by many.
  const std::string& account = ::player().GUID;
  addJsonData("log", fmt::format("DT_ID: {}|log: {}|stack: {}", account, logString, stackTrace));
}

DESCRIBE(UpdateSoldierVolEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UpdateSoldierVolEvent::setData(int curVol, int totalVol) {
  addJsonData("cur_vol", curVol);
  addJsonData("total_vol", totalVol);
}
