#include "api/SendGetAvatarListEvent.h"

DESCRIBE(SendGetAvatarListEvent, ZVSnsEvent) {}

DESCRIBE(SendGetAvatarListEvent::AvatarData) {}

DESCRIBE(SendGetAvatarListEvent::GetAvatarData) {}

DESCRIBE(SendGetFrameListEvent, ZVSnsEvent) {}

DESCRIBE(SendGetFrameListEvent::AvatarFrameData) {}

DESCRIBE(SendGetFrameListEvent::GetAvatarFrameData) {}

DESCRIBE(SendGetTitleListEvent, ZVSnsEvent) {}

DESCRIBE(SendGetTitleListEvent::AvatarTitleData) {}

DESCRIBE(SendGetTitleListEvent::GetAvatarTitleData) {}

DESCRIBE(SendSetAvatarEvent, ZVSnsEvent) {}

DESCRIBE(SendSetAvatarEvent::SetAvatarData) {}

DESCRIBE(SendSetFrameEvent, ZVSnsEvent) {}

DESCRIBE(SendSetFrameEvent::SetAvatarFrameData) {}

DESCRIBE(SendSetTitleEvent, ZVSnsEvent) {}

DESCRIBE(SendSetTitleEvent::SetAvatarTitleData) {}
