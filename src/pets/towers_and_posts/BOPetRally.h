// The buttons of a rally marker: its order, and whether it belongs to the boss.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class Label;
class QELBuilding;

namespace QelPet {

class BOPetRally : public BuildingOperate {
 public:
  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_NewMore"; }
  void SetInfo();

 private:
  Ref<Label> txtInfo;
  DESCRIBED(BOPetRally)
};

}  // namespace QelPet
