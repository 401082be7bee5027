// Shows one unit and one building, turned and acting as the buttons say.
#pragma once

#include "engine/object/Component.h"

class AnimControl;
class Label;

class AnimationTest : public Component {
 public:
  int UpgradeLevel = 0;
  Ref<Label> lblActName, lblActDuildName;
  std::vector<Ref<Node>> charPrefab, buildPrefab;  // with an AnimControl; the game's own if none
  Ref<AnimControl> animControlScript, animControlBuildScript;
  Vec3 npcDirect;
  int ActionFlag = 0;  // Idle, Walk, Attack, StandBy
  int DirectFlag = 0;  // 0 up and on clockwise to 7; any other value keeps npcDirect
  int CharFlag = 0, BuildFlag = 0;
  Ref<Node> gb, gbBuild;
  int wallDir = 0;

  void onStart() override;
  void onFrame() override;
  void OnBtnUClick();
  void OnBtnRUClick();
  void OnBtnRClick();
  void OnBtnRDClick();
  void OnBtnDClick();
  void OnBtnLDClick();
  void OnBtnLClick();
  void OnBtnLUClick();
  void OnBtnCClick();
  void OnClickNext();
  void OnClickNextBuild();

 private:
  void ShowUnit();
  void ShowBuilding();
  DESCRIBED(AnimationTest)
};
