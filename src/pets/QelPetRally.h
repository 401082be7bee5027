/*
 * Declares the pet rally as a QELBuilding, so building code can handle it.
 */
#pragma once

#include "game/QELBuilding.h"

namespace QelPet {

class QelPetRally : public QELBuilding {
 public:
  DESCRIBED(QelPetRally)
};

}  // namespace QelPet
