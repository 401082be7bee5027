#include "social/horns/SendHornManager.h"

DESCRIBE_ENUM(SendHornManager_HornType) { MEMBERS(askHorn, inviteHorn, provokeHorn, worldHorn); }

DESCRIBE(SendHornManager) {}

DESCRIBE_ENUM(SendHornManager::RecruitTypeSk) { MEMBERS(); }
