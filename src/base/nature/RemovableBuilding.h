// The base of what stands on a base only until the player clears it away: trees and mines, gifts,
// obstacles. Clearing runs like an upgrade, with a price, a time and a builder.
#pragma once

#include "game/buildings/QELBuilding.h"

class RemovableBuilding : public QELBuilding {
 public:
  void CancelUpgrade() override;

 protected:
  void AddRemoveCodes();
  void TakeAway();  // with all that floats above it
  DESCRIBED(RemovableBuilding)
};
