#include "social/profile/LoadPrefabManager.h"

DESCRIBE(LoadPrefabManager) {}

DESCRIBE(LoadPrefabManager::UIBorderRef) {}

DESCRIBE(LoadPrefabManager::UIFrameRef) {}

DESCRIBE(LoadPrefabManager_AvatarFrameConf) {}
