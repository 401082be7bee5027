/*
 * Describes the union events for mail, help, help requests and recruiting. Mail and help work with
 * string ids, a help request with an int building id, and recruiting with a horn type and a
 * message.
 */
#include "api/SendUnionHelpEvent.h"

DESCRIBE(SendUnionMailEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendUnionMailEvent::setData(const std::string& /*targetID*/) { NOT_BUILT(); }

bool SendUnionMailEvent::getData() { NOT_BUILT(); }

DESCRIBE(SendUnionHelpEvent, ZVSnsEvent) {
  FIELDS(MessageId);
  CONSTANTS(api_name);
}

void SendUnionHelpEvent::SetMessageId(const std::string& /*mid*/) { NOT_BUILT(); }

DESCRIBE(SendRequestUnionHelpEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendRequestUnionHelpEvent::SetBuildingId(int /*bid*/) { NOT_BUILT(); }

std::shared_ptr<SendRequestUnionHelpEvent::ServerData> SendRequestUnionHelpEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SendRequestUnionHelpEvent::ServerData) { FIELDS(code, msg, item); }

DESCRIBE(SendRecruitEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Shares its type enum with SendHornEvent, where RecruitInvite is 101 and RecruitAsk is 102.
void SendRecruitEvent::SetRequestData(SendHornEvent_HornType /*type*/,
                                      const std::string& /*message*/) {
  NOT_BUILT();
}

// Called GetData and not Data as in other events, because Data is the name of the nested record
// here.
std::shared_ptr<SendRecruitEvent::Data> SendRecruitEvent::GetData() { NOT_BUILT(); }

DESCRIBE(SendRecruitEvent::Data) { FIELDS(code); }
