#include "social/profile/LoadPrefabManager.h"

DESCRIBE(LoadPrefabManager::AvatarFrameConf) { FIELDS(HasAvatarTemplate); }

DESCRIBE(LoadPrefabManager::UIBorderRef) {
  FIELDS(active, position, eulerAngles, scale, spriteName, depth);
}

DESCRIBE(LoadPrefabManager::UIFrameRef) { FIELDS(frameName, borders); }

DESCRIBE(LoadPrefabManager) {}

LoadPrefabManager* LoadPrefabManager::instance() { NOT_BUILT(); }

void LoadPrefabManager::LoadAssetBundle(const std::string& /*name*/, const Action& /*callBack*/) {
  NOT_BUILT();
}

void LoadPrefabManager::LoadOver(const std::string& /*name*/, Bundle* /*bundle*/) { NOT_BUILT(); }

Ref<Node> LoadPrefabManager::LoadPrefab(const std::string& /*name*/) { NOT_BUILT(); }

bool LoadPrefabManager::UseFrameTemplate() { NOT_BUILT(); }

void LoadPrefabManager::Clear() { NOT_BUILT(); }

void LoadPrefabManager::InitFrameRefs() { NOT_BUILT(); }

std::shared_ptr<LoadPrefabManager::UIFrameRef> LoadPrefabManager::GetFrameRef(
    const std::string& /*frameName*/) {
  NOT_BUILT();
}
