#pragma once

struct LoadPrefabManager_AvatarFrameConf;

struct LoadPrefabManager {
  using AvatarFrameConf = LoadPrefabManager_AvatarFrameConf;
  struct UIBorderRef {
    DESCRIBED(UIBorderRef)
  };
  struct UIFrameRef {
    DESCRIBED(UIFrameRef)
  };
  DESCRIBED(LoadPrefabManager)
};

struct LoadPrefabManager_AvatarFrameConf {
  DESCRIBED(LoadPrefabManager_AvatarFrameConf)
};
