// A stage on the map of the attack menu. Its node is named like the stage.
#pragma once

#include "engine/object/Component.h"

class Image;
struct LevelSaveData_Stage;

class SinglePlayFlagUI : public Component {
 public:
  Ref<Image> mFlag;  // its own picture, when none is set

  void UpdateStar();
  void OnClick();

  void onEnable() override;

 private:
  std::shared_ptr<LevelSaveData_Stage> mCurrentStage;
  bool mIsEnable = false;
  DESCRIBED(SinglePlayFlagUI)
};
