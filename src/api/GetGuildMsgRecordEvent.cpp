/*
 * Describes the guild, world and invite message-record events and the event that sends a guild
 * message. The three record events share one payload type, NewMsgRecordData, which belongs to the
 * guild event.
 */
#include "api/GetGuildMsgRecordEvent.h"

DESCRIBE(GetGuildMsgRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& GetGuildMsgRecordEvent::Data() {
  NOT_BUILT();
}

std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData> GetGuildMsgRecordEvent::GetNewMsgData(
    const std::shared_ptr<JsonMap>& /*map*/) {
  NOT_BUILT();
}

// A field added or renamed here reaches the guild, world and invite events alike, since their
// Data() methods are all typed on this payload.
DESCRIBE(GetGuildMsgRecordEvent::NewMsgRecordData) { FIELDS(code, message_list); }

DESCRIBE(GetWorldMsgRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& GetWorldMsgRecordEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(GetInviteMsgRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& GetInviteMsgRecordEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SendGuildMsgEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendGuildMsgEvent::SetRequestData(const std::string& /*message*/) { NOT_BUILT(); }
