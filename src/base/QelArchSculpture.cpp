#include "base/QelArchSculpture.h"

namespace MimicWar {

DESCRIBE(QelArchSculpture, QELBuilding) {}

QELBuilding::OperateList QelArchSculpture::OperateCodes() { NOT_BUILT(); }

}  // namespace MimicWar
