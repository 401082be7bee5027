/*
 * Describes the events for reading a profile, changing a name and checking a name. The replies of
 * the two name events derive from QuvData::BaseServerData and list only their own fields, whereas
 * the profile reply has no base and lists code itself.
 */
#include "api/SendGetProfileEvent.h"

DESCRIBE(SendGetProfileEvent::GetProfileData) {
  FIELDS(code, avatar, avatar_frame, avatar_title, is_name_changed, title);
}

DESCRIBE(SendGetProfileEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetProfileEvent::GetProfileData> SendGetProfileEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendChangeNameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendChangeNameEvent::SetRequestData(const std::string& /*name*/) { NOT_BUILT(); }

std::shared_ptr<SendChangeNameEvent::ChangeNameData> SendChangeNameEvent::Data() { NOT_BUILT(); }

// Shares is_name_changed with GetProfileData but no common base declares it, so a rename has to be
// made in both lists.
DESCRIBE(SendChangeNameEvent::ChangeNameData, QuvData::BaseServerData) {
  FIELDS(nickname, is_name_changed);
}

namespace QuvData {

DESCRIBE(ServerNickNameData, BaseServerData) { FIELDS(nickname); }

DESCRIBE(SendCheckNameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendCheckNameEvent::SetData(const std::string& /*nname*/) { NOT_BUILT(); }

std::shared_ptr<ServerNickNameData> SendCheckNameEvent::Data() { NOT_BUILT(); }

}  // namespace QuvData
