#include "api/InvitationRequestEvent.h"

DESCRIBE(InvitationInputEvent, ZVSnsEvent) {}

DESCRIBE(InvitationRequestEvent, ZVSnsEvent) {}

DESCRIBE(InvitationRewardEvent, ZVSnsEvent) {}
