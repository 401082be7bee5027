// The number that rises from a building when its resources are collected, and fades.
#pragma once

#include "game/player/Resource.h"
#include "ui/above_objects/QELObjectUI.h"

class Label;

class ResourceCount : public QELObjectUI {
 public:
  void Init(float yOffset, Resource resource, int count, Vec3 position);
  void UpdateWorldPos() override;
  void onFrame() override;
  void Clear() override;

 private:
  static constexpr float OFFEST_HEIGHT = 60;  // how far it rises, in UI units
  static constexpr float ALPHA_TIME = 0.8f;   // when it begins to fade

  Ref<Label> mCountLabel;
  Resource mResource = RESOURCE_Gold;
  float mTime = 0;  // 0 to 1
  Vec3 mOrginPos;   // of the building
  DESCRIBED(ResourceCount)
};
