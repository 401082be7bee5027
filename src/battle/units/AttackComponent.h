#pragma once

#include "engine/object/Component.h"

enum class AttackComponent_AttackType : int;
struct AttackComponent_HellTowerMultiConf;

enum class AttackComponent_AttackType : int {};

class AttackComponent : public Component {
 public:
  using AttackType = AttackComponent_AttackType;
  enum class FrozeSk : int {};
  using HellTowerMultiConf = AttackComponent_HellTowerMultiConf;
  DESCRIBED(AttackComponent)
};

struct AttackComponent_HellTowerMultiConf {
  DESCRIBED(AttackComponent_HellTowerMultiConf)
};
