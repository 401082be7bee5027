/*
 * Declares the block house component that the map, attack info and battle screens take.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarBlockHouse : public Component {
 public:
  DESCRIBED(EWarBlockHouse)
};

}  // namespace EWar
