/*
 * Gathers what several battle requests would send into one, each part under its own key and made
 * by the class it belongs to. SetCmdCallsData fills it before it is sent; decode handles the reply
 * and raises the flag of SetRoleVatEvent, whose data travelled along.
 */
#include "net/session/NewBattleCmdCallsEvent.h"

#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/player/SetRoleVatEvent.h"
#include "base/walls_and_items/DefenseItemManager.h"
#include "battle_session/requests/EndBattleEvent.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "battle_session/requests/SendDeadArmyEvent.h"

DESCRIBE(NewBattleCmdCallsEvent, ZVSnsEvent) {}

void NewBattleCmdCallsEvent::SetCmdCallsData(bool isWorldBattle, int star, int score,
                                             int goldPlundered, int foodPlundered) {
  // What one part can't tell does not cost the others.
  const auto part = [&](const char* key, const auto& make) {
    // make() runs within the guard, before the key is added, so a part that throws leaves no key
    // behind.
    guarded("The upload of a battle, " + std::string(key), [&] { addJsonData(key, make()); });
  };
  // A member rather than a constant, so a derived class can choose another in its constructor.
  addJsonData("api_name", api_name);
  part("saveBattleResult", [&] { return EndBattleEvent::NewResultData(isWorldBattle); });
  part("beAttackedShield", [&] {
    return SetBeAttackedShieldEvent::NewBeAttackedShield(star, score, goldPlundered, foodPlundered);
  });
  part("setAndDeleteBuildDatas",
       [&] { return SetAndDeleteBuildDatas::NewSetAndDeleteBuildData(*this, false); });
  part("setRoleVar", [&] { return SetRoleVatEvent::NewSetRoleVat(*this, false); });
  part("saveBattleLog", [] { return SaveBattleLogEvent::NewSetBattleLog(); });
  // These two keys are left out when there is nothing to tell.
  if (const auto dead = Pvp::SendDeadArmyEvent::NewDeadArmyLog()) addJsonData("tombstone", dead);
  const auto attacked = QuvData::DefenseItemManager::Instance()->GetBeAttackedArray();
  if (attacked && !attacked->empty()) addJsonData("setAndDeleteDefenseItems", attacked);
}

void NewBattleCmdCallsEvent::decode() {
  ZVSnsEvent::decode();
  *SetRoleVatEvent::sReceived = true;
}

// Differs in api_name only.
DESCRIBE(NewEWarBattleCmdCallsEvent, NewBattleCmdCallsEvent) {}
