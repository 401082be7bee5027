/*
 * Lists what can be done with the building; upgrading needs a build scene.
 */
#include "base/buildings/QelArchSculpture.h"

#include "base/scene/BuildSceneManager.h"

namespace MimicWar {

DESCRIBE(QelArchSculpture, QELBuilding) {}

QELBuilding::OperateList QelArchSculpture::OperateCodes() {
  InitBaseCode();
  if (BuildMgr()) InitUpgradeCode();
  return mOps;
}

}  // namespace MimicWar
