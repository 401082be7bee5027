#include "battle_session/replay/ReplayManager.h"

DESCRIBE(ReplayManager) {}

DESCRIBE(ReplayManager::ReplayModeCmd) {}

DESCRIBE(ReplayManager::HeroSkillCmd, ReplayManager::ReplayModeCmd) {}

DESCRIBE(ReplayManager::PetMoveToPosCmd, ReplayManager::ReplayModeCmd) {}
