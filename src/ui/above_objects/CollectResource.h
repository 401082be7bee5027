// The icon above a building of the player that has something to collect. Pressing it is as good as
// pressing the building.
#pragma once

#include "game/player/Resource.h"
#include "ui/above_objects/QELObjectUI.h"

class Image;
struct PlayerData;

class CollectResource : public QELObjectUI {
 public:
  void Init(float yOffset, Resource resource);
  void UpdateWorldPos() override;
  void onFrame() override;
  void Clear() override;
  void SelectOnUI();

 private:
  Ref<Image> bg;  // red when the player cannot store more
  Ref<Image> gold, food, iron;
  Resource mResource = RESOURCE_Gold;
  std::shared_ptr<PlayerData> mPlayerData;
  DESCRIBED(CollectResource)
};
