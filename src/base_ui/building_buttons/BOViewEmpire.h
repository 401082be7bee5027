// Buttons for the alliance: its window, and asking its members to help with a construction.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Label;
class QELBuilding;

class BOViewEmpire : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_ViewEmpire"; }
  DESCRIBED(BOViewEmpire)
};

class BOUnionHelp : public BuildingOperate {
 public:
  Ref<Label> txtInfo;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_NewMore"; }

 private:
  void Show();

  // Keys of the gameplay table.
  static constexpr const char* cIntervalKey = "union_help_request_interval";
  static constexpr const char* cTimeKey = "union_help_daily_times";
  DESCRIBED(BOUnionHelp)
};
