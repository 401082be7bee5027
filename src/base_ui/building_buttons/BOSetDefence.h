// Buttons for heroes: their screen, and who stands guard where.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class BOCall : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_Call"; }
  DESCRIBED(BOCall)
};

// Serves both DefensePost and RallyPoint; OnClick finds out which by a cast and ignores other
// buildings.
class BOSetDefence : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_SetDefence"; }
  DESCRIBED(BOSetDefence)
};

// Clears a post through its data but a rally point through the shrine, so the two paths must be
// changed separately.
class BOCancelDefence : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_CancelDefence"; }
  DESCRIBED(BOCancelDefence)
};
