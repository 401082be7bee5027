// The troop that moves below the ground, where nobody can attack it, and surfaces to attack.
#pragma once

#include "battle/units/Army.h"

class Node;
struct ObjectData;
class Renderer;
struct ReplayChangedTargetMsg;
class Routine;

namespace Pvp {

class DigGhost : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  using Army::SetReplayTarget;
  void SetReplayTarget(ReplayChangedTargetMsg* message) override;
  bool CanBeAttack() const override;
  void StateAttack() override;

 private:
  void ShowUnderGroundCfx(bool bShow);
  void SetGroundCfxWhenFindTarget();
  Routine LaterShowUnderGround(bool bShow);

  Ref<Node> CfxUnGrd;  // shown instead of the model
  std::vector<Ref<Renderer>> avtRenders;
  bool mInUnderGrd = false, mIsFirstUnder = false;
  DESCRIBED(DigGhost)
};

}  // namespace Pvp
