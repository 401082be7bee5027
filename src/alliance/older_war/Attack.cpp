/*
 * Handles the replies to three battle requests of the older war: finding an opponent, changing it
 * and reporting the stars. The first two share their endings: meet records the opponent and goes
 * on to the battle, goHome gives up the search. The war record can be gone by the time a reply
 * comes, so each handler tests for it; if it is there, the former opponent is forgotten first.
 */
#include "alliance/older_war/Attack.h"

#include "alliance/older_war/EWarEvent.h"
#include "alliance/older_war/EmpireWarUI.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/replay/BattleData.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGameManager.h"

namespace EWarEvent {

namespace {

// The opponent's own data follow, and with them the battle.
void meet(const CommonSnsEvent& reply, Data& war) {
  war.mOpponentUid = reply.GetString("opponent_id");
  war.mBattleId = reply.GetString("battle_id");
  war.mStarMultiple = reply.GetInteger("starmultiple");
  PlayerManager& players = *PlayerManager::instance();
  players.Opponent->GUID = war.mOpponentUid;
  players.battleData->BattleID = war.mBattleId;
  // Asked for only once both ids are in place in PlayerManager.
  SnsGameManager::instance()->GetOpppnentRoleData();
}

// Nobody to fight: the battle scene waits no longer.
void goHome(int code) {
  SnsGameManager& session = *SnsGameManager::instance();
  session.isLock = false;
  TellRefusal(code);
  session.OnNoOpponentFind(true);
}

}  // namespace

DESCRIBE(Attack, CommonSnsEvent) {}

void Attack::response(int code) {
  constexpr int noAttackLeft = -8;
  const auto war = Data::sInstance();
  // Without the record even a success cannot go on to a battle.
  if (!war) return goHome(code);
  war->mOpponentUid.clear();
  if (EmpireWarUI* const window = EmpireWarUI::sInstance()) window->ForgetRequest();
  if (code == 0) return meet(*this, *war);
  // For a code not listed here TakeRefusal has already called for a session reset, so goHome is
  // left out.
  if (!TakeRefusal(code, {-1, -2, noAttackLeft, -9})) return;
  if (code == noAttackLeft) {
    // The day is set first because On picks the entry by it. Day 1 with count 2 writes 2 into the
    // second entry; a day out of range writes nothing.
    war->mDay = GetInteger("day");
    const auto me = war->Me();
    if (MemberStatusInfo* const attacks = me ? me->On(war->mDay) : nullptr) {
      attacks->mAttackCount = GetInteger("count");
    }
  }
  goHome(code);
}

DESCRIBE(ChangeOpponent, CommonSnsEvent) {}

void ChangeOpponent::response(int code) {
  constexpr int tooFewGems = -50;
  // Both replies bring the gem balance. It is taken over before the war is looked up, so it is
  // kept even when the record is gone.
  if (code == 0 || code == tooFewGems) {
    player().InitGem(recordOf<ServerResData>(mResponseData)->gem);
  }
  const auto war = Data::sInstance();
  if (!war) return goHome(code);
  war->mOpponentUid.clear();
  if (code == 0) return meet(*this, *war);
  if (TakeRefusal(code, {-1, -2, -9, tooFewGems})) goHome(code);
}

DESCRIBE(ReportAttackResult, CommonSnsEvent) {}

ReportAttackResult::ReportAttackResult(int star) : CommonSnsEvent("unionbattle.endBattle") {
  SetJsonData("star", star);
}

void ReportAttackResult::response(int code) {
  if (const auto war = Data::sInstance()) war->mOpponentUid.clear();
  const Ref<ResultUI> result = QuvGameManager::instance()->resultUI;
  if (code != 0) {
    // The return value is not needed: ResultUI has to hear of the failure whether the code is
    // known or not.
    TakeRefusal(code, {-1, -2, -8});
    return result->ResultCome(false);
  }
  const auto loot = ItemDataManager::deserializeItems(mResponseData->get("items"));
  // Items are handed to the item manager before the result shows them.
  for (const auto& item : loot) ItemDataManager::Instance()->setRecvItem(item);
  result->ResultCome(true, loot);
}

}  // namespace EWarEvent
