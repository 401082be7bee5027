/*
 * Describes the union red-packet events and the data they share. UnionRedPacketRecvData is the
 * outer answer, while RedPacketServerData lists the details of a packet and RecvPeopleData those
 * of a person.
 */
#include "api/GetUnionRedPacketEvent.h"

DESCRIBE(GetUnionRedPacketEvent::RecvPeopleData) { FIELDS(uid, num, nickname); }

// max_gem and max_num sit beside current_num, so this record has a current figure for the number
// but none for the gems.
DESCRIBE(GetUnionRedPacketEvent::RedPacketServerData) {
  FIELDS(redpack_splic, owner_uid, redpack_id, union_id, max_gem, desc, max_num, current_num,
         owner_nickname, send_ts);
}

DESCRIBE(GetUnionRedPacketEvent::UnionRedPacketRecvData) { FIELDS(code, gem, redpack, history); }

DESCRIBE(GetUnionRedPacketEvent, ZVSnsEvent) {
  // IsDone is a field, so it is tracked per event object; the state event lists no such field.
  FIELDS(IsDone);
  CONSTANTS(api_name);
}

void GetUnionRedPacketEvent::SetData(const std::string& /*redpack_id*/) { NOT_BUILT(); }

std::shared_ptr<GetUnionRedPacketEvent::UnionRedPacketRecvData> GetUnionRedPacketEvent::Data() {
  NOT_BUILT();
}

std::string GetUnionRedPacketEvent::GetError(int /*code*/) { NOT_BUILT(); }

DESCRIBE(GetUnionRedPacketStateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetUnionRedPacketStateEvent::SetData(const std::string& /*redpack_id*/) { NOT_BUILT(); }

// Typed on the claim event's payload, so a field change to UnionRedPacketRecvData affects both
// events.
std::shared_ptr<GetUnionRedPacketEvent::UnionRedPacketRecvData>
GetUnionRedPacketStateEvent::Data() {
  NOT_BUILT();
}
