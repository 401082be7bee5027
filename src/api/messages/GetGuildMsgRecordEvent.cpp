/*
 * Reads the chat history of the alliance, the world and the invitations, and sends a line to the
 * alliance. The three history requests differ in their api_name but get replies of one form, so
 * all go through the static GetNewMsgData(). Each event keeps its own result after the first call
 * of Data().
 */
#include "api/messages/GetGuildMsgRecordEvent.h"

#include "game/QELUtility.h"
#include "net/requests/Reply.h"

DESCRIBE(GetGuildMsgRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& GetGuildMsgRecordEvent::Data() {
  // The result is never null, so it is read just once. A call before the reply has come would fix
  // a record without its messages.
  if (!mData) mData = GetNewMsgData(RecvData());
  return mData;
}

std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData> GetGuildMsgRecordEvent::GetNewMsgData(
    const std::shared_ptr<JsonMap>& map) {
  auto record = std::make_shared<NewMsgRecordData>();
  record->code = jsToInt(partOf(map, "code"));
  const JsonValue messages = partOf(map, "message_list");
  if (!messages.list()) return record;
  for (const JsonValue& entry : *messages.list()) {
    if (!entry.map()) continue;
    const int type = jsToInt(entry.map()->get("type"));
    // The type chooses how the entry is read. One that gives no message is left out, so
    // message_list holds no null pointers and can be shorter than the server's list.
    if (const auto message = QELUtility::GetNewMsgFromJosnData(type, entry)) {
      record->message_list.push_back(message);
    }
  }
  return record;
}

DESCRIBE(GetGuildMsgRecordEvent::NewMsgRecordData) { FIELDS(code, message_list); }

DESCRIBE(GetWorldMsgRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& GetWorldMsgRecordEvent::Data() {
  if (!mData) mData = GetGuildMsgRecordEvent::GetNewMsgData(RecvData());
  return mData;
}

DESCRIBE(GetInviteMsgRecordEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetGuildMsgRecordEvent::NewMsgRecordData>& GetInviteMsgRecordEvent::Data() {
  if (!mData) mData = GetGuildMsgRecordEvent::GetNewMsgData(RecvData());
  return mData;
}

DESCRIBE(SendGuildMsgEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendGuildMsgEvent::SetRequestData(const std::string& message) {
  addJsonData("message", message);
}
