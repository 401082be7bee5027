/*
 * Fills the requests by which a player writes to alliance members, helps them, asks them for help
 * or recruits new ones, and reads some of the replies. The setters add their values straight to
 * the request, so they have to run before it is sent. The readers only interpret what was
 * received.
 */
#include "api/alliance/SendUnionHelpEvent.h"

#include "net/requests/Reply.h"

DESCRIBE(SendUnionMailEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendUnionMailEvent::setData(const std::string& targetID) {
  addJsonData("receive_id", targetID);
}

bool SendUnionMailEvent::getData() {
  const JsonValue answer = partOf(RecvData(), "return");
  // A reply without "return" counts as success, and so does one with text in it. Only a value that
  // is there but gives an empty text means failure.
  return answer.isNone() || !answer.text().empty();
}

DESCRIBE(SendUnionHelpEvent, ZVSnsEvent) {
  FIELDS(MessageId);
  CONSTANTS(api_name);
}

void SendUnionHelpEvent::SetMessageId(const std::string& mid) {
  MessageId = mid;
  addJsonData("message_id", mid);
}

DESCRIBE(SendRequestUnionHelpEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendRequestUnionHelpEvent::SetBuildingId(int bid) { addJsonData("build_id", bid); }

std::shared_ptr<SendRequestUnionHelpEvent::ServerData> SendRequestUnionHelpEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(SendRequestUnionHelpEvent::ServerData) { FIELDS(code, msg, item); }

DESCRIBE(SendRecruitEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendRecruitEvent::SetRequestData(SendHornEvent_HornType type, const std::string& message) {
  addJsonData("type", static_cast<int>(type));
  addJsonData("color_id", 0);
  addJsonData("message", message);
}

std::shared_ptr<SendRecruitEvent::Data> SendRecruitEvent::GetData() {
  return recordOf<SendRecruitEvent::Data>(RecvData());
}

DESCRIBE(SendRecruitEvent::Data) { FIELDS(code); }
