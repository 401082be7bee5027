// Buttons for pets: which one guards a building, and the boost of the pet tower.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Label;
class QELBuilding;

namespace QuvUI {

class BOPetDefense : public BuildingOperate {
 public:
  Ref<Label> txtInfo;
  Ref<Label> txtCd;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_NewMore"; }

 private:
  void OnCancelConfirm(bool ret);
  void OnClearCdConfirm(bool ret);
  DESCRIBED(BOPetDefense)
};

}  // namespace QuvUI

class BOFillProductive : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_NewMore"; }
  DESCRIBED(BOFillProductive)
};
