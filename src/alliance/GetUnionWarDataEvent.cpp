/*
 * Describes the server events for alliance wars, each a ZVSnsEvent with its own api_name constant.
 * Events that need input have a setter for it, and those with a typed result expose it through
 * Data(). Data() gives a const reference to a shared pointer, so a caller that wants to keep the
 * result should copy the pointer.
 */
#include "alliance/GetUnionWarDataEvent.h"

DESCRIBE(GetUnionWarDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<EWarData::UnionWarData>& GetUnionWarDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(EWarGetMapDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarGetMapDataEvent::SetTargetUid(const std::string& /*uid*/) { NOT_BUILT(); }

const std::shared_ptr<EWarData::EWarNewMapData>& EWarGetMapDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(UnionBattleChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Both arguments are strings, so swapping them still compiles; the uid comes first.
void UnionBattleChallengeEvent::SetChallengeUid(const std::string& /*uid*/,
                                                const std::string& /*var_name*/) {
  NOT_BUILT();
}

const std::shared_ptr<EWarData::EWarBattleData>& UnionBattleChallengeEvent::Data() { NOT_BUILT(); }

DESCRIBE(UnionGetJoinMembersEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UnionGetJoinMembersEvent::SetUnionId(const std::string& /*union_id*/, bool /*is_update*/) {
  NOT_BUILT();
}

const std::shared_ptr<EWarData::EWarBattleMember>& UnionGetJoinMembersEvent::Data() { NOT_BUILT(); }

// Has an api_name but neither a setter nor a Data() here, unlike its neighbours.
DESCRIBE(UnionWarSignupEvent, ZVSnsEvent) { CONSTANTS(api_name); }

namespace EWar {

// This event and the two after it live in namespace EWar, while their result types live in
// EWarData.
DESCRIBE(EWarBattleHistoryEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<EWarData::UnionBattleHistoryData>& EWarBattleHistoryEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(EWarGetWarRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarGetWarRecordEvent::SetPage(const std::string& /*page*/, int /*index*/) { NOT_BUILT(); }

const std::shared_ptr<EWarData::BattleResultDetailData>& EWarGetWarRecordEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(EWarGetFreeDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<EWarData::UnionBattleFreeData>& EWarGetFreeDataEvent::Data() { NOT_BUILT(); }

}  // namespace EWar
