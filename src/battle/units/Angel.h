// The healer: it hits troops of its own side with negative damage and follows them as they move.
#pragma once

#include "battle/units/Army.h"

struct ObjectData;

class Angel : public Army {
 public:
  static constexpr const char* cTakeoffKey = "CanAngelTakeoffWall";  // a gameplay setting

  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateMove() override;
  void AttackDelegate() override;
  void AttackCompleteDelegate() override;
  DESCRIBED(Angel)
};
