// The button with which a member of an alliance asks the others for troops. RequestArmyCard is the
// same on the summary of the army.
#pragma once

#include "base_ui/army/TroopRequest.h"
#include "base_ui/building_buttons/BuildingOperate.h"

class Image;
class QELBuilding;
class UILabelEx;

class BORequestArmy : public BuildingOperate {
 public:
  using State = TroopRequest::State;

  Ref<Image> bg;
  Ref<UILabelEx> lblInfo, lblNext, lblTime;

  void Init(QELBuilding* building) override;
  void OnClick() override;
  std::string type() const override { return "OPERATE_RequestArmy"; }
  void onFrame() override;

  void CastleFullEventHandler();
  void RequestIntervalOver();
  void NextRequest();
  void CastleFull();
  void CanRequest();

 private:
  TroopRequest mRequest;
  DESCRIBED(BORequestArmy)
};
