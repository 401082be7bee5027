/*
 * Describes three pairs of events, for avatars, frames and titles: one event of a pair gets a
 * list, the other sets a single entry by its int id. The list events have a record for an entry
 * and one for the reply, which holds code and the list. The set events have only a reply record.
 */
#include "api/SendGetAvatarListEvent.h"

#include "game/AvatarData.h"

DESCRIBE(SendGetAvatarListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetAvatarListEvent::GetAvatarData> SendGetAvatarListEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SendGetAvatarListEvent::AvatarData) { FIELDS(id, expiration); }

DESCRIBE(SendGetAvatarListEvent::GetAvatarData) { FIELDS(code, avatar_list); }

DESCRIBE(SendGetFrameListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetFrameListEvent::GetAvatarFrameData> SendGetFrameListEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SendGetFrameListEvent::AvatarFrameData) { FIELDS(id, expiration); }

// The list field is named differently in the three list replies: avatar_list, avatar_frame_list
// and avatar_title_list. Code that reads one of them can't be reused for another by swapping the
// record type alone.
DESCRIBE(SendGetFrameListEvent::GetAvatarFrameData) { FIELDS(code, avatar_frame_list); }

DESCRIBE(SendGetTitleListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetTitleListEvent::GetAvatarTitleData> SendGetTitleListEvent::Data() {
  NOT_BUILT();
}

// Adds title to the id and expiration that avatar and frame entries have.
DESCRIBE(SendGetTitleListEvent::AvatarTitleData) { FIELDS(id, expiration, title); }

DESCRIBE(SendGetTitleListEvent::GetAvatarTitleData) { FIELDS(code, avatar_title_list); }

DESCRIBE(SendSetAvatarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSetAvatarEvent::SetRequestData(int /*id*/) { NOT_BUILT(); }

std::shared_ptr<SendSetAvatarEvent::SetAvatarData> SendSetAvatarEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendSetAvatarEvent::SetAvatarData) { FIELDS(code, avatar); }

DESCRIBE(SendSetFrameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSetFrameEvent::SetRequestData(int /*id*/) { NOT_BUILT(); }

std::shared_ptr<SendSetFrameEvent::SetAvatarFrameData> SendSetFrameEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendSetFrameEvent::SetAvatarFrameData) { FIELDS(code, avatar_frame); }

DESCRIBE(SendSetTitleEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendSetTitleEvent::SetRequestData(int /*id*/) { NOT_BUILT(); }

std::shared_ptr<SendSetTitleEvent::SetAvatarTitleData> SendSetTitleEvent::Data() { NOT_BUILT(); }

// Three fields where the avatar and frame replies have two: title stands beside avatar_title, as
// it does in the profile reply.
DESCRIBE(SendSetTitleEvent::SetAvatarTitleData) { FIELDS(code, avatar_title, title); }
