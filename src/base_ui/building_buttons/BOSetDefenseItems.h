// The button that shows whether a building carries a defence item, and opens the choice of one.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class QELBuilding;
class UILabelEx;

namespace QuvUI {

class BOSetDefenseItems : public BuildingOperate {
 public:
  Ref<UILabelEx> lblInfo, lblTime;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_NewMore"; }
  void OnExpireTimeCompleted();
  DESCRIBED(BOSetDefenseItems)
};

}  // namespace QuvUI
