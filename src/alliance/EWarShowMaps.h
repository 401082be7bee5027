/*
 * Declares EWarShowMaps as a Component, with DESCRIBED as its whole body.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarShowMaps : public Component {
 public:
  DESCRIBED(EWarShowMaps)
};

}  // namespace EWar
