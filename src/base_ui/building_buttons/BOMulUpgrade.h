// Buttons for several walls at once: selecting a straight run, upgrading and turning it.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Label;
class Node;
class QELBuilding;

// Holds the price of the whole selection from Init until the click.
class BOMulUpgrade : public BuildingOperate {
 public:
  Ref<Label> lblUpgradeNum;
  // One icon for each resource that the price may be in; Init passes all four on, keyed by
  // resource.
  Ref<Node> goldIcon, foodIcon, diamondIcon, ironIcon;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_MulUpgrade"; }

 private:
  bool mEnoughResource = false;
  // Set from the scene in Init; stays 0 if no home scene is active then.
  int mUpgradeCost = 0;
  DESCRIBED(BOMulUpgrade)
};

// Needs no state of its own, as the scene knows which walls are selected.
class BOMulRotate : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_MulRotate"; }
  DESCRIBED(BOMulRotate)
};

class BOSelectVol : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_SelectVol"; }
  DESCRIBED(BOSelectVol)
};

// Walls of the same level only.
class BOSelectLvVol : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_SelectLvVol"; }
  DESCRIBED(BOSelectLvVol)
};
