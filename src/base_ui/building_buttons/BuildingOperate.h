// The buttons that fly up when a building is selected: info, upgrade, collect, train and so on. The
// HUD picks those that the building offers, by eType, and has them fly in and out; each button
// knows its building, and what to do when it is clicked.
#pragma once

#include "engine/object/Component.h"
#include "game/buildings/OperateType.h"

class BoxCollider;
class CommomUI;
class QELBuilding;
class Widget;

using OperateType = BuildingOperate_OperateType;

class BuildingOperate : public Component {
 public:
  using OperateType = BuildingOperate_OperateType;

  OperateType eType = OPERATE_None;

  virtual void Init(QELBuilding* building);
  virtual void OnClick() = 0;
  virtual std::string type() const = 0;  // the name of its operation, for the HUD
  void onLateFrame() override;           // the flight
  virtual void OnOperateFlyEnd();

  void Play(float waitDur, float targetValue);  // 1 flies in, 0 out
  void Reset();

 protected:
  Ref<QELBuilding> mBuilding;
  Ref<CommomUI> mCommonUI;
  std::vector<Ref<Widget>> mWidgets;  // all below the button

 private:
  Ref<BoxCollider> mCollider;  // off during the flight
  bool mPlay = false;
  float mWaitingDuration = 0;  // seconds until the flight begins; below 0 once it has
  float mCurrentValue = 0;
  float mTargetValue = 0;
  float mCachedTargetValue = 0;  // once the wait is over
  DESCRIBED(BuildingOperate)
};
