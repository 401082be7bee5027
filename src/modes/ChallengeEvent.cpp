/*
 * Describes the events of Pvp challenges and the data that goes with them, listing fields and
 * constants by name. ChallengeEvent has two data types and an enum of errors nested in it; the
 * log, end, map and info events stand beside it.
 */
#include "modes/ChallengeEvent.h"

#include "core/ServerNameAttribute.h"

namespace Pvp {

DESCRIBE(ChallengeEvent::BattleData) {
  FIELDS(opponent_id, battle_id, attack, beattack, attack_honor, extra_awards);
}

DESCRIBE(ChallengeEvent::PvpData) {
  FIELDS(code, times, info, svRes, privilege, challenge_times);
  // These two members differ from their server names: info goes with "data" and svRes with "res".
  // The other fields carry no such mark.
  MARK(info, ServerNameAttribute{"data"});
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(ChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<ChallengeEvent::PvpData>& ChallengeEvent::Data() { NOT_BUILT(); }

void ChallengeEvent::encode() { NOT_BUILT(); }

DESCRIBE_ENUM(ChallengeEvent::ChallengeErr) {
  MEMBERS(Pvp_None, Pvp_PlayerBeAttack, Pvp_OppInBattle, Pvp_OppBeAttacked, Pvp_NoMoney,
          Pvp_MoreDefeateds, Pvp_OutOfChallenge);
}

DESCRIBE(PvpBattleLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PvpBattleLogEvent::SetBattleData(int /*star*/, int /*score*/) { NOT_BUILT(); }

// Lists no api_name, unlike the other four events here.
DESCRIBE(PvpEndBattleEvent, ZVSnsEvent) {}

void PvpEndBattleEvent::SetStatusData(UserStatus /*status*/) { NOT_BUILT(); }

DESCRIBE(PvpSaveBattleMapEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PvpSaveBattleMapEvent::setData() { NOT_BUILT(); }

DESCRIBE(PvpInfoEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<ChallengeInfo>& PvpInfoEvent::Data() { NOT_BUILT(); }

}  // namespace Pvp
