// Buttons of defences that use something up or have several ways to attack.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class GuardianEagle;
class HellTower;
class Image;
class Label;
class QELBuilding;
class Slider;
enum QELObjectID : int;
struct IConsumer;

class BOReload : public BuildingOperate {
 public:
  enum class EmIcon : int {  // names of pictures
    BtnReload = 0,
    BtnFull = 1,
    BtnReloadCoin = 2,
    BtnFullCoin = 3,
    BtnReloadFood = 4,
    BtnFullFood = 5
  };

  Ref<Image> spriteIcon;
  Ref<Label> txtHint;
  Ref<Slider> barIron;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_Reload"; }
  void OnOperateFlyEnd() override;
  bool IsTowerFull() const;

 private:
  void RefreshUI();

  Ref<IConsumer> mTower;  // the building, when it is such a defence
  QELObjectID mBuildId{};
  DESCRIBED(BOReload)
};

class BOShifter : public BuildingOperate {
 public:
  Ref<Label> txtMode;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_Shifter"; }
  void OnOperateFlyEnd() override;

 private:
  void RefreshUI();

  Ref<HellTower> mHellTower;  // one of these two
  Ref<GuardianEagle> mGuardianEagle;
  DESCRIBED(BOShifter)
};
