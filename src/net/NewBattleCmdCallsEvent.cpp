/*
 * Gathers the results of a battle into one request, each part under its own key. SetCmdCallsData
 * takes the parts from the event types that can build them, and decode handles the shared answer.
 */
#include "net/NewBattleCmdCallsEvent.h"

#include "api/SetAndDeleteBuildDatas.h"
#include "api/SetRoleVatEvent.h"
#include "base/DefenseItemManager.h"
#include "battle_session/requests/EndBattleEvent.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "battle_session/requests/SendDeadArmyEvent.h"

DESCRIBE(NewBattleCmdCallsEvent, ZVSnsEvent) {}

void NewBattleCmdCallsEvent::SetCmdCallsData(bool isWorldBattle, int star, int score,
                                             int goldPlundered, int foodPlundered) {
  addJsonData("api_name", api_name);
  addJsonData("saveBattleResult", EndBattleEvent::NewResultData(isWorldBattle));
  addJsonData("beAttackedShield", SetBeAttackedShieldEvent::NewBeAttackedShield(
                                      star, score, goldPlundered, foodPlundered));
  addJsonData("setAndDeleteBuildDatas", SetAndDeleteBuildDatas::NewSetAndDeleteBuildData(false));
  addJsonData("setRoleVar", SetRoleVatEvent::NewSetRoleVat(false));
  addJsonData("saveBattleLog", SaveBattleLogEvent::NewSetBattleLog());
  // This part and the defense items below are optional: with a null log, or a null or empty array,
  // the key is left out altogether.
  if (const auto dead = Pvp::SendDeadArmyEvent::NewDeadArmyLog()) addJsonData("tombstone", dead);
  const auto attacked = QuvData::DefenseItemManager::Instance()->GetBeAttackedArray();
  if (attacked && !attacked->empty()) addJsonData("setAndDeleteDefenseItems", attacked);
}

// The request also carries setRoleVar, so its answer sets the received flag of SetRoleVatEvent,
// after the base has decoded.
void NewBattleCmdCallsEvent::decode() {
  ZVSnsEvent::decode();
  *SetRoleVatEvent::sReceived = true;
}

DESCRIBE(NewEWarBattleCmdCallsEvent, NewBattleCmdCallsEvent) {}
