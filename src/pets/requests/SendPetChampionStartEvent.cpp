/*
 * Fills and reads the requests of a championship battle, from prepare and enter to start, progress
 * and result. Much of what they send is not passed in but read from shared state while the setter
 * runs: the opponent from PetManager, the battle and the time left from the current
 * ChampionshipManager, the player's id from player(). That state has to be in place before the
 * setters are called. The cross classes inherit setters and Data, and write only their api_name.
 */
#include "pets/requests/SendPetChampionStartEvent.h"

#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipManager.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/Reply.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"

namespace QelPet {

DESCRIBE(SendQualifierPrepareEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<Championship::PetQualifierOppoData> SendQualifierPrepareEvent::Data() {
  return recordOf<Championship::PetQualifierOppoData>(RecvData());
}

DESCRIBE(SendPetChampionEnterEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The time is taken when SetData runs, not when the request leaves, so call it close to sending.
void SendPetChampionEnterEvent::SetData() { addJsonData("start_time", serverNow()); }

std::shared_ptr<QuvData::BaseServerData> SendPetChampionEnterEvent::Data() {
  return recordOf<QuvData::BaseServerData>(RecvData());
}

DESCRIBE(SendPetChampionStartEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetChampionStartEvent::SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup) {
  const auto opponent = PetManager::Instance()->OppoPvpData();
  // Without an opponent nothing is added, not even the line-up, so PetManager must have its
  // OppoPvpData before this call.
  if (!opponent) return;
  // An opponent without info does not stop the request; its defence_uid is then empty.
  addJsonData("defence_uid", opponent->info ? opponent->info->uid : "");
  addJsonData("pet_attack_position",
              VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(lineup));
  const auto* const champion = Championship::ChampionshipManager::Current();
  // Either the manager or its battle can be null; in both cases battle_id goes out as an empty
  // text.
  const auto battle = champion ? champion->QBattleData() : nullptr;
  addJsonData("battle_id", battle ? battle->battle_id : "");
}

std::shared_ptr<QuvData::BaseServerData> SendPetChampionStartEvent::Data() {
  return recordOf<QuvData::BaseServerData>(RecvData());
}

DESCRIBE(SendPetChampionCmdcallsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetChampionCmdcallsEvent::SetLog(int star, int attackPetDead, int defencePetDead,
                                          const std::shared_ptr<JsonMap>& log) {
  // A null log drops star and both counts as well. SendPetPvpResultEvent differs: there a null log
  // leaves out only itself.
  if (!log) return;
  addJsonData("star", star);
  addJsonData("attack_pet_dead", attackPetDead);
  addJsonData("defence_pet_dead", defencePetDead);
  addJsonData("save_battle_log", log);
}

std::shared_ptr<QuvData::BaseServerData> SendPetChampionCmdcallsEvent::Data() {
  return recordOf<QuvData::BaseServerData>(RecvData());
}

DESCRIBE(SendPetChampionResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPetChampionResultEvent::SetData(int star, int attackPetDead, int defencePetDead) {
  const auto* const champion = Championship::ChampionshipManager::Current();
  addJsonData("uid", player().GUID);
  addJsonData("star", star);
  addJsonData("attack_pet_dead", attackPetDead);
  addJsonData("defence_pet_dead", defencePetDead);
  // With no current championship the result is still filled, with left_time 0 and is_giveup -1. If
  // LeftTime gives 42 and IsGiveup is true, the two values are 42 and 1.
  addJsonData("left_time", champion ? champion->LeftTime() : 0);
  addJsonData("is_giveup", champion && champion->IsGiveup() ? 1 : -1);
}

std::shared_ptr<Championship::PetChampionResultData> SendPetChampionResultEvent::Data() {
  return recordOf<Championship::PetChampionResultData>(RecvData());
}

DESCRIBE(SendPetCrossChampionCmdcallsEvent, SendPetChampionCmdcallsEvent) {}

// The base class keeps its api_name private, so the text is written out again here.
SendPetCrossChampionCmdcallsEvent::SendPetCrossChampionCmdcallsEvent() {
  addJsonData("api_name", "petchampion.cmdscall");
}

DESCRIBE(SendPetCrossChampionEnterEvent, SendPetChampionEnterEvent) {}

SendPetCrossChampionEnterEvent::SendPetCrossChampionEnterEvent() {
  addJsonData("api_name", "petchampion.enter");
}

DESCRIBE(SendPetCrossChampionResultEvent, SendPetChampionResultEvent) {}

// SetData of the base writes other keys, so the name set here stays in place.
SendPetCrossChampionResultEvent::SendPetCrossChampionResultEvent() {
  addJsonData("api_name", "petchampion.end");
}

DESCRIBE(SendPetCrossChampionStartEvent, SendPetChampionStartEvent) {}

// The name is in the request even when SetData later returns early for want of an opponent.
SendPetCrossChampionStartEvent::SendPetCrossChampionStartEvent() {
  addJsonData("api_name", "petchampion.start");
}

}  // namespace QelPet
