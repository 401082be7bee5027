// Buttons that make traps and defence items ready again: one, or all of them.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"
#include "game/player/Resource.h"

class Label;
class Node;
class QELBuilding;

class BORepair : public BuildingOperate {
 public:
  Ref<Label> lblRepireNum;
  // ShowCost pairs each icon with one resource, so a new repair resource needs both an icon here
  // and an entry there.
  Ref<Node> goldIcon, foodIcon, gemIcon, ironIcon;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_Repair"; }

 protected:
  // Shared by both Init methods; the caller has already worked out the amount, be it for one or
  // for all.
  void ShowCost(Resource resource, int cost);

 private:
  bool mEnoughResource = false;
  DESCRIBED(BORepair)
};

class BORepairAll : public BORepair {
 public:
  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_RepairAll"; }
  DESCRIBED(BORepairAll)
};
