/*
 * Declares the attack info panel and its int-backed answer enum.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarAttackInfo : public Component {
 public:
  enum class AtkInfoSK : int {};
  DESCRIBED(EWarAttackInfo)
};

}  // namespace EWar
