#include "social/alliance_social/InvitationManager.h"

DESCRIBE(InvitationManager) {}

DESCRIBE(InvitationManager::InvitationData) {}
