/*
 * Declares the EWarFree screen directly on Component.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarFree : public Component {
 public:
  DESCRIBED(EWarFree)
};

}  // namespace EWar
