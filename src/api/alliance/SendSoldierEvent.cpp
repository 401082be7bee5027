/*
 * Builds the request that asks for castle troops and the one that gives a soldier, and pays out
 * the award for giving. setData describes the soldier by its id, the level the player has it at
 * and its housing space. After the reply, getData adds gold and food to the player and shows a tip
 * for each.
 */
#include "api/alliance/SendSoldierEvent.h"

#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

using Conf::LangMappingKeys;

namespace {

void tellAward(const std::string& resourceKey, int amount) {
  showGreenTip(text::format(LangMappingKeys::SCM_SoldierAwards(),
                            {LangMappingKeys::GetString(resourceKey), std::to_string(amount)}));
}

}  // namespace

DESCRIBE(SendSoliderRequestEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSoliderRequestEvent::SetRequestData(int curr, int max) {
  addJsonData("current", curr);
  addJsonData("max", max);
}

DESCRIBE(SendSoldierEvent, ZVSnsEvent) {
  FIELDS(SoldierID);
  STATICS(sOverHintCount);
  CONSTANTS(api_name);
}

void SendSoldierEvent::setData(const std::string& messageID, const std::string& targetID,
                               QELObjectID soldierID) {
  SoldierID = soldierID;
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(soldierID);
  const int level = player().GetSoldierLevel(soldierID);
  addJsonData("receive_id", targetID);
  addJsonData("message_id", messageID);
  // Id and level travel as text, the housing space as a number. A soldier without a configuration
  // row is sent with 0.
  addJsonData("soldier_data", JsonMap{{"avatar_id", std::to_string(soldierID)},
                                      {"level", std::to_string(level)},
                                      {"vol", row ? row->housingSpace : 0}});
}

// Call it once for each reply, as every call adds the award again.
bool SendSoldierEvent::getData() {
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return false;
  const int gold = jsToInt(partOf(RecvData(), "gold")), food = jsToInt(partOf(RecvData(), "oil"));
  // The leading :: is needed because the new variable already hides the function of that name in
  // its own initializer.
  PlayerData& player = ::player();
  if (gold > 0) {
    tellAward("RT_GOLD", gold);
    player.AddGold(gold);
  }
  if (food > 0) {
    tellAward("RT_FOOD", food);
    player.AddFood(food);
  }
  KnownAmounts::totalsNeeded();
  // The counter is static and outlives the event, so the hint comes only with the first reply that
  // brings neither gold nor food. Gold 0 with food 20 doesn't use it up.
  if (gold == 0 && food == 0 && *sOverHintCount == 0) {
    ++*sOverHintCount;
    SnsGlobal::instance()->popupTips->PushTip(LangMappingKeys::SCM_MaxSoldiers(),
                                              Color{0.5f, 0.5f, 0.5f});
  }
  return true;
}

// Empty for a refused gift, even if the reply names a message.
std::string SendSoldierEvent::GetMessageID() {
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return "";
  return jsToString(partOf(RecvData(), "message_id"));
}
