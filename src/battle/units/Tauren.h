// The beast that rises once after its first death.
#pragma once

#include "battle/units/Army.h"

struct AttackMsg;
class Node;
struct ObjectData;
class Routine;

class Tauren : public Army {
 public:
  Ref<Node> mScaleRoot;  // the model

  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void CheakDeath(AttackMsg* message) override;
  bool rises() const { return mIsReborning; }  // it lies on the ground and will stand up again

 private:
  void Reborn();
  Routine StartReborn();

  bool hasReborned = false;
  DESCRIBED(Tauren)
};
