// The building of the mimic war. It can only be looked at and upgraded.
#pragma once

#include "game/buildings/QELBuilding.h"

namespace MimicWar {

class QelArchSculpture : public QELBuilding {
 public:
  QELBuilding::OperateList OperateCodes() override;
  DESCRIBED(QelArchSculpture)
};

}  // namespace MimicWar
