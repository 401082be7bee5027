/*
 * Describes the events for unions: status, membership, creation, updates and the job of a member.
 * UnionOpEvent covers four operations in one class, with an ActType field and one setData method
 * for each value of UnionActType.
 */
#include "api/UnionOpEvent.h"

// Same order as in the header, where the values run from Add at 0 to Get at 3.
DESCRIBE_ENUM(UnionActType) { MEMBERS(Add, Quit, Kick, Get); }

DESCRIBE(GetUnionStatusEvent::UnionStatus) {
  FIELDS(code, allow, next_time, join_count, remain_count);
}

DESCRIBE(GetUnionStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetUnionStatusEvent::UnionStatus> GetUnionStatusEvent::Data() { NOT_BUILT(); }

// Declared in GetUnionStatusEvent but used as the return type of UnionOpEvent::Data; the record of
// UnionOpEvent itself is the one OpData returns.
DESCRIBE(GetUnionStatusEvent::UnionCheckData) { FIELDS(union_check); }

DESCRIBE(UnionOpEvent, ZVSnsEvent) {
  FIELDS(ActType, GuildId);
  CONSTANTS(api_name);
}

void UnionOpEvent::setDataAdd(const std::string& /*guild_id*/) { NOT_BUILT(); }

// Takes a user's id, while setDataAdd and setDataGetNumbers take a guild's. Both are plain
// strings, so the compiler doesn't notice a mix-up.
void UnionOpEvent::setDataKick(const std::string& /*kick_uid*/) { NOT_BUILT(); }

void UnionOpEvent::setDataQuit() { NOT_BUILT(); }

void UnionOpEvent::setDataGetNumbers(const std::string& /*guild_id*/) { NOT_BUILT(); }

bool UnionOpEvent::getData() { NOT_BUILT(); }

std::shared_ptr<GetUnionStatusEvent::UnionCheckData> UnionOpEvent::Data() { NOT_BUILT(); }

std::shared_ptr<UnionOpEvent::ServerUnionOpData> UnionOpEvent::OpData() { NOT_BUILT(); }

// Reports with ret and msg, not with the code that UnionStatus has.
DESCRIBE(UnionOpEvent::ServerUnionOpData) { FIELDS(ret, msg); }

DESCRIBE(CreateUnionEvent, ZVSnsEvent) {
  FIELDS(Description, BannerId, RequirementId);
  CONSTANTS(api_name);
}

void CreateUnionEvent::setData(const std::string& /*unionName*/, const std::string& /*description*/,
                               int /*bannerId*/, int /*requirementId*/) {
  NOT_BUILT();
}

bool CreateUnionEvent::IsCreated() { NOT_BUILT(); }

DESCRIBE(UpdateUnionDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Here requirementId comes before bannerId, but in CreateUnionEvent::setData it comes after. Both
// are ints, so arguments in the wrong order still compile.
void UpdateUnionDataEvent::setData(const std::string& /*description*/, int /*requirementId*/,
                                   int /*bannerId*/) {
  NOT_BUILT();
}

void UpdateUnionDataEvent::getData() { NOT_BUILT(); }

DESCRIBE(UpdateMemberResponsibilityEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UpdateMemberResponsibilityEvent::setData(const std::string& /*uid*/, int /*job*/) {
  NOT_BUILT();
}
