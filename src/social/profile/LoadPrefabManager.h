// Loads the templates of portraits and their frames.
#pragma once

#include "core/patterns/Singleton.h"

class Bundle;
class Node;

// Read from the gameplay settings; 1 or more turns the template on.
struct LoadPrefabManager_AvatarFrameConf {
  int HasAvatarTemplate = 0;
  DESCRIBED(LoadPrefabManager_AvatarFrameConf)
};

// How a part of a frame stands, so that one template can take the shape of every frame.
struct LoadPrefabManager_UIBorderRef {
  bool active = false;
  Vec3 position, eulerAngles, scale = Vec3::one();
  std::string spriteName;
  int depth = 0;
  DESCRIBED(LoadPrefabManager_UIBorderRef)
};

// One child of the prefab's "Border" node, with its direct children in their order there.
struct LoadPrefabManager_UIFrameRef {
  std::string frameName;
  std::vector<LoadPrefabManager_UIBorderRef> borders;
  DESCRIBED(LoadPrefabManager_UIFrameRef)
};

class LoadPrefabManager : public Gof::Singleton<LoadPrefabManager> {
 public:
  using AvatarFrameConf = LoadPrefabManager_AvatarFrameConf;
  using UIBorderRef = LoadPrefabManager_UIBorderRef;
  using UIFrameRef = LoadPrefabManager_UIFrameRef;

  static constexpr const char* PlayerAvatarName = "PlayerAvatarPrefab";
  static constexpr const char* cPlayerAvatarTemplate = "PlayerAvatarTemplate";

  static LoadPrefabManager* instance() { return Instance(); }
  // The callback may run before this returns, if the bundle is already loaded.
  void LoadAssetBundle(const std::string& name, const Action& callBack);
  void LoadOver(const std::string& name, Bundle* bundle);
  Ref<Node> LoadPrefab(const std::string& name);
  bool UseFrameTemplate();
  // Callers still waiting for a bundle are kept, and LoadOver() will call them.
  void Clear();
  void InitFrameRefs();
  std::shared_ptr<UIFrameRef> GetFrameRef(const std::string& frameName);

 private:
  // Keyed by the name really loaded, which can differ from the one asked for.
  Dictionary<std::string, Ref<Node>> dicPrefabs;
  Ref<Bundle> mAsset;
  // Not empty while a load is under way, which is how a second one is avoided.
  std::vector<Action> mWaiting;  // for the bundle
  // Null means not built yet; an empty table means built, with no frames found.
  std::shared_ptr<Dictionary<std::string, std::shared_ptr<UIFrameRef>>> mFrameDict;
  DESCRIBED(LoadPrefabManager)
};
