/*
 * Builds the operate-code list for a sculpture, base codes first.
 */
#include "base/QelArchSculpture.h"

#include "base/BuildSceneManager.h"

namespace MimicWar {

DESCRIBE(QelArchSculpture, QELBuilding) {}

QELBuilding::OperateList QelArchSculpture::OperateCodes() {
  InitBaseCode();
  // Without a scene manager the upgrade codes are left out, and the base codes are still returned.
  if (BuildMgr()) InitUpgradeCode();
  return mOps;
}

}  // namespace MimicWar
