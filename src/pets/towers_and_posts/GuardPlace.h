// Where a pet stands that guards a building: on the free cell to the right of it.
#pragma once

#include "game/map/MapPos.h"

class QELBuilding;

namespace QelPet {

MapPos GuardCell(const QELBuilding& building);  // of the grid for walking

}  // namespace QelPet
