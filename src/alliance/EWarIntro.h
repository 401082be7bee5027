/*
 * Declares the intro screen as a Component in namespace EWar.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarIntro : public Component {
 public:
  DESCRIBED(EWarIntro)
};

}  // namespace EWar
