// The button of the smith temple that opens its screen.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

namespace QuvUI {

class BOOpenSmithTemple : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_NewMore"; }
  DESCRIBED(BOOpenSmithTemple)
};

}  // namespace QuvUI
