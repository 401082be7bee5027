// A soldier for another member of the alliance, who has asked for it in the chat.
#include "api/alliance/SendSoldierEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/MilitaryCamp.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Purse.h"
#include "game/player/QELAchievementData.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "social/chat/Chat.h"

// Sends one trained soldier to another player and settles the result at home. SendSoldier keeps
// the id of the chat message in MessageID, where OnSoldierSent finds it again when the reply
// comes. The army, the camps, the log, the achievement and the chat change only if the server
// agreed, whereas onSendSoldierComplete is told of either result. While isLock is set nothing is
// sent.
void SnsGameManager::SendSoldier(const std::string& targetID, int soldierID,
                                 const std::string& messageID) {
  if (isLock) return;
  MessageID = messageID;
  askBackendForAnyAnswer(this,
                         requestWith<SendSoldierEvent>(messageID, targetID, QELObjectID(soldierID)),
                         [this](const auto& answered) { OnSoldierSent(*answered); });
}

void SnsGameManager::OnSoldierSent(SendSoldierEvent& sent) {
  const bool ok = sent.getData();
  if (ok) {
    const int troop = sent.SoldierID;
    const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
    home->DestroyArmy(troop);
    // The server has taken one out, too, perhaps of another camp.
    for (const Ref<MilitaryCamp>& camp : home->militaryCampList()) camp->Dirty(true);
    // The amount is 0 because no food is spent: the entry only records which unit has left.
    Purse::log({RESOURCE_Food, 0},
               {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::DeleteTraindArmy, .unit = troop});
    home::addToAchievement(Achievement::TroopsSent, 1);
    inChat([&](auto& chat) { chat.UpdateSendSoldierNumber(MessageID); });
  } else {
    showRedTip(Conf::LangMappingKeys::GetString("SCM_NOTENOUGHVOLUME"));
  }
  // The member is emptied before the call, so the callback serves one sending only and may itself
  // set the next one.
  std::exchange(onSendSoldierComplete, nullptr)(ok);
  if (ok) BindAllSendData();  // nobody has them twice, should the game end now
  if (toMode == MODE_Build) IntegratedTrainingManager::Instance()->AddCompleteArmyToCamp();
}
