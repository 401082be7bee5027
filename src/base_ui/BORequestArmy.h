// The button with which a member of an alliance asks the others for troops. RequestArmyCard is the
// same on the summary of the army.
#pragma once

#include "base_ui/BuildingOperate.h"

class EmpireCastle;
class Image;
class QELBuilding;
class UILabelEx;

class BORequestArmy : public BuildingOperate {
 public:
  enum class State : int { Request = 0, Full = 1, InInterval = 2 };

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
  State mState = State::Request;
  Ref<EmpireCastle> mCastle;
  DESCRIBED(BORequestArmy)
};
