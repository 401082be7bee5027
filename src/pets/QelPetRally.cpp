/*
 * Defines the pet rally building: setup from object data, build confirmation, its list of
 * operations, and separate calls for the order and the boss.
 */
#include "pets/QelPetRally.h"

namespace QelPet {

DESCRIBE(QelPetRally, QELBuilding) {}

void QelPetRally::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void QelPetRally::ConfirmBuild() { NOT_BUILT(); }

QELBuilding::OperateList QelPetRally::OperateCodes() { NOT_BUILT(); }

void QelPetRally::SetOrder() { NOT_BUILT(); }

void QelPetRally::SetBoss() { NOT_BUILT(); }

}  // namespace QelPet
