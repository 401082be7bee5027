/*
 * Defines the server requests of the alliance war. Constructors pass the API name to
 * CommonSnsEvent and add any argument to the JSON data; the reply comes back through response.
 */
#include "alliance/RequestBaseStatus.h"

#include "alliance/EmpireWarChoiceCardUI.h"

namespace EWarEvent {

DESCRIBE(RequestBaseStatus, CommonSnsEvent) {}

// Remembers the card that asked, so the request is tied to that one card and needs no JSON
// argument.
RequestBaseStatus::RequestBaseStatus(EmpireWarChoiceCardUI* handler)
    : CommonSnsEvent("unionbattle.getUnionBattleBaseInfo"), mHandler(handler) {}

void RequestBaseStatus::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(RequestChallengeEmpireList, CommonSnsEvent) {}

void RequestChallengeEmpireList::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(StartWar, CommonSnsEvent) {}

StartWar::StartWar(const std::string& uid) : CommonSnsEvent("unionbattle.startUnionBattle") {
  // The key "uid" is part of the request format, as it is in BuyAttackChance.
  SetJsonData("uid", uid);
}

void StartWar::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(RequestDetailStatus, CommonSnsEvent) {}

void RequestDetailStatus::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(BuyAttackChance, CommonSnsEvent) {}

// Keeps the uid in mUid as well as in the JSON data, so it can be read back later without going
// through the request body.
BuyAttackChance::BuyAttackChance(const std::string& uid)
    : CommonSnsEvent("unionbattle.buyChallenge"), mUid(uid) {
  SetJsonData("uid", uid);
}

void BuyAttackChance::response(int /*code*/) { NOT_BUILT(); }

}  // namespace EWarEvent
