/*
 * Reads the player's profile and sends names to the backend, either to change the name or to check
 * the first one. Each Data reads the reply into a record and leaves the player's own data alone.
 */
#include "api/player/SendGetProfileEvent.h"

#include "net/requests/Reply.h"

DESCRIBE(SendGetProfileEvent::GetProfileData) {
  FIELDS(code, avatar, avatar_frame, avatar_title, is_name_changed, title);
}

DESCRIBE(SendGetProfileEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetProfileEvent::GetProfileData> SendGetProfileEvent::Data() {
  return recordOf<GetProfileData>(RecvData());
}

DESCRIBE(SendChangeNameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The name is sent as given; no length or content is checked here.
void SendChangeNameEvent::SetRequestData(const std::string& name) { addJsonData("nickname", name); }

std::shared_ptr<SendChangeNameEvent::ChangeNameData> SendChangeNameEvent::Data() {
  return recordOf<ChangeNameData>(RecvData());
}

// The base record is named too, so that its fields are read along with these two.
DESCRIBE(SendChangeNameEvent::ChangeNameData, QuvData::BaseServerData) {
  FIELDS(nickname, is_name_changed);
}

namespace QuvData {

DESCRIBE(ServerNickNameData, BaseServerData) { FIELDS(nickname); }

DESCRIBE(SendCheckNameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendCheckNameEvent::SetData(const std::string& nname) { addJsonData("nickname", nname); }

std::shared_ptr<ServerNickNameData> SendCheckNameEvent::Data() {
  return recordOf<ServerNickNameData>(RecvData());
}

}  // namespace QuvData
