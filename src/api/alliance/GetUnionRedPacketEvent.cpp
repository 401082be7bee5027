/*
 * Sends the id of a red packet and reads the reply, once for getting the packet and once for its
 * state. Both events add redpack_id and convert the reply to the same UnionRedPacketRecvData
 * through recordOf, so callers deal with one record type. GetError turns failure codes into text.
 */
#include "api/alliance/GetUnionRedPacketEvent.h"

#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"

DESCRIBE(GetUnionRedPacketEvent::RecvPeopleData) { FIELDS(uid, num, nickname); }

DESCRIBE(GetUnionRedPacketEvent::RedPacketServerData) {
  FIELDS(redpack_splic, owner_uid, redpack_id, union_id, max_gem, desc, max_num, current_num,
         owner_nickname, send_ts);
}

DESCRIBE(GetUnionRedPacketEvent::UnionRedPacketRecvData) { FIELDS(code, gem, redpack, history); }

// IsDone is a field of this event only; the state event below lists none.
DESCRIBE(GetUnionRedPacketEvent, ZVSnsEvent) {
  FIELDS(IsDone);
  CONSTANTS(api_name);
}

void GetUnionRedPacketEvent::SetData(const std::string& redpack_id) {
  addJsonData("redpack_id", redpack_id);
}

std::shared_ptr<GetUnionRedPacketEvent::UnionRedPacketRecvData> GetUnionRedPacketEvent::Data() {
  return recordOf<UnionRedPacketRecvData>(RecvData());
}

// Finds the language key for a code and looks up its text. The map is static, so it is built on
// the first call only. Codes other than -10 to -14 give an empty string: -12 gives the text of
// RP_ALREADY_GET_REDPACK, 0 gives nothing.
std::string GetUnionRedPacketEvent::GetError(int code) {
  static const std::map<int, const char*> keys = {{-10, "RP_NOT_IN_UNION"},
                                                  {-11, "RP_EmptyInfo"},
                                                  {-12, "RP_ALREADY_GET_REDPACK"},
                                                  {-13, "RP_REDPACK_NOT_EXITS"},
                                                  {-14, "RP_REDPACK_TIME_LIMIT"}};
  const auto key = keys.find(code);
  return key == keys.end() ? "" : Conf::LangMappingKeys::GetString(key->second);
}

DESCRIBE(GetUnionRedPacketStateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetUnionRedPacketStateEvent::SetData(const std::string& redpack_id) {
  addJsonData("redpack_id", redpack_id);
}

// Uses the record of GetUnionRedPacketEvent, so a field added there is part of the state reply
// too.
std::shared_ptr<GetUnionRedPacketEvent::UnionRedPacketRecvData>
GetUnionRedPacketStateEvent::Data() {
  return recordOf<GetUnionRedPacketEvent::UnionRedPacketRecvData>(RecvData());
}
