/*
 * Sends an invite code, fetches the invited players, and claims the reward for a stage one of them
 * reached. The first and the last hand their result back through getResult() and getGem(). The
 * list instead goes to the InvitationManager, which getData() fills in one call.
 */
#include "api/messages/InvitationRequestEvent.h"

#include "core/logs/ZVGdb.h"
#include "game/player/ServerResData.h"
#include "net/requests/Reply.h"
#include "social/alliance_social/InvitationManager.h"

namespace {

// Turns one entry of "invite_list" into the manager's record; the caller has checked that the
// entry is a map.
std::shared_ptr<InvitationManager::InvitationData> invitedPlayer(const JsonMap& record) {
  auto player = std::make_shared<InvitationManager::InvitationData>();
  player->Inv_uid = ZVSnsEvent::jsToString(record.get("uid"));
  player->Inv_nickname = ZVSnsEvent::jsToString(record.get("nickname"));
  player->Inv_curExp = ZVSnsEvent::jsEmptyToInt(record.get("exp"));
  player->Inv_stage = ZVSnsEvent::jsEmptyToInt(record.get("stage"));
  player->Inv_awardExp = ZVSnsEvent::jsEmptyToInt(record.get("award_exp"));
  return player;
}

}  // namespace

DESCRIBE(InvitationInputEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvitationInputEvent::setData(const std::string& code) { addJsonData("invite_code", code); }

// Only logs the reply, which must have come by then, as it is dereferenced. The outcome is read
// with getResult() and getGem().
void InvitationInputEvent::getData() {
  ZVTools::ZVGdb::L("InvitationInputEvent: ", JsonValue(*RecvData()));
}

int InvitationInputEvent::getResult() { return jsToInt(partOf(RecvData(), "code")); }

int InvitationInputEvent::getGem() { return recordOf<ServerResData>(RecvData())->gem; }

DESCRIBE(InvitationRequestEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvitationRequestEvent::getData() {
  // On an error the manager is not called and keeps what it had.
  if (CodeErr() != 0) return;
  InvitationManager::Invited invited;
  const JsonValue entries = partOf(RecvData(), "invite_list");
  // Without a list the manager still gets both codes, with an empty list of players.
  if (entries.list()) {
    for (const JsonValue& entry : *entries.list()) {
      if (entry.map()) invited.push_back(invitedPlayer(*entry.map()));
    }
  }
  InvitationManager::Instance()->GetInvitationInfo(jsToString(RecvData()->get("invite_code")),
                                                   jsToString(RecvData()->get("beinvited_code")),
                                                   invited);
}

DESCRIBE(InvitationRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The id is that of the invited player, as in Inv_uid, and the stage says which of the rewards is
// claimed.
void InvitationRewardEvent::setData(const std::string& id, int stage) {
  addJsonData("uid", id);
  addJsonData("stage", stage);
}

int InvitationRewardEvent::getResult() { return jsToInt(partOf(RecvData(), "code")); }

int InvitationRewardEvent::getGem() { return recordOf<ServerResData>(RecvData())->gem; }
