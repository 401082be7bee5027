/*
 * Asks for the avatars, frames and titles that a player owns and sets the one in use. The three
 * list requests take no parameters here, while the three set requests need SetRequestData before
 * they are sent. Data then reads the reply into a record. Nothing is written to the player's
 * state, so the caller has to apply the result.
 */
#include "api/player/SendGetAvatarListEvent.h"

#include "game/objects/AvatarData.h"
#include "net/requests/Reply.h"

DESCRIBE(SendGetAvatarListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The reply is read anew on each call and the event keeps no record, so a caller that needs it
// more than once should hold on to it.
std::shared_ptr<SendGetAvatarListEvent::GetAvatarData> SendGetAvatarListEvent::Data() {
  return recordOf<GetAvatarData>(RecvData());
}

// A member has to be listed here to be filled from the reply; one that is only declared in the
// struct would keep its default.
DESCRIBE(SendGetAvatarListEvent::AvatarData) { FIELDS(id, expiration); }

DESCRIBE(SendGetAvatarListEvent::GetAvatarData) { FIELDS(code, avatar_list); }

DESCRIBE(SendGetFrameListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetFrameListEvent::GetAvatarFrameData> SendGetFrameListEvent::Data() {
  return recordOf<GetAvatarFrameData>(RecvData());
}

DESCRIBE(SendGetFrameListEvent::AvatarFrameData) { FIELDS(id, expiration); }

DESCRIBE(SendGetFrameListEvent::GetAvatarFrameData) { FIELDS(code, avatar_frame_list); }

DESCRIBE(SendGetTitleListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetTitleListEvent::GetAvatarTitleData> SendGetTitleListEvent::Data() {
  return recordOf<GetAvatarTitleData>(RecvData());
}

// Unlike avatars and frames, a title brings its text along with the id.
DESCRIBE(SendGetTitleListEvent::AvatarTitleData) { FIELDS(id, expiration, title); }

DESCRIBE(SendGetTitleListEvent::GetAvatarTitleData) { FIELDS(code, avatar_title_list); }

DESCRIBE(SendSetAvatarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The id travels as "avatar_id", but the reply names the avatar in use as "avatar".
void SendSetAvatarEvent::SetRequestData(int id) { addJsonData("avatar_id", id); }

std::shared_ptr<SendSetAvatarEvent::SetAvatarData> SendSetAvatarEvent::Data() {
  return recordOf<SetAvatarData>(RecvData());
}

DESCRIBE(SendSetAvatarEvent::SetAvatarData) { FIELDS(code, avatar); }

DESCRIBE(SendSetFrameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSetFrameEvent::SetRequestData(int id) { addJsonData("avatar_frame_id", id); }

std::shared_ptr<SendSetFrameEvent::SetAvatarFrameData> SendSetFrameEvent::Data() {
  return recordOf<SetAvatarFrameData>(RecvData());
}

DESCRIBE(SendSetFrameEvent::SetAvatarFrameData) { FIELDS(code, avatar_frame); }

DESCRIBE(SendSetTitleEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSetTitleEvent::SetRequestData(int id) { addJsonData("avatar_title_id", id); }

// The record has both the id and the text of the title, so the list is not needed to show it.
std::shared_ptr<SendSetTitleEvent::SetAvatarTitleData> SendSetTitleEvent::Data() {
  return recordOf<SetAvatarTitleData>(RecvData());
}

DESCRIBE(SendSetTitleEvent::SetAvatarTitleData) { FIELDS(code, avatar_title, title); }
