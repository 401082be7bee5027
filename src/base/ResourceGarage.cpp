/*
 * Describes the shared storage building and its three kinds, GoldStorage, Barn and IronStorage.
 * Placing, attack handling and the storage level sit in the base, and two of the kinds replace
 * only the end of an upgrade.
 */
#include "base/ResourceGarage.h"

DESCRIBE(ResourceGarage, QELBuilding) {}

void ResourceGarage::onWake() { NOT_BUILT(); }

void ResourceGarage::onDestroy() { NOT_BUILT(); }

void ResourceGarage::Clear() { NOT_BUILT(); }

void ResourceGarage::InitWithPredefinedData() { NOT_BUILT(); }

void ResourceGarage::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

Vec3 ResourceGarage::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  NOT_BUILT();
}

void ResourceGarage::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void ResourceGarage::Reset() { NOT_BUILT(); }

void ResourceGarage::ConfirmBuild() { NOT_BUILT(); }

void ResourceGarage::CompleteUpgrade() { NOT_BUILT(); }

void ResourceGarage::CompleteMove() { NOT_BUILT(); }

QELBuilding::OperateList ResourceGarage::OperateCodes() { NOT_BUILT(); }

void ResourceGarage::ReplacedBuildPosition() { NOT_BUILT(); }

// Takes the amount as an argument and returns nothing, so despite its noun name this is a setter.
void ResourceGarage::curStorageCapacity(int /*amount*/) { NOT_BUILT(); }

void ResourceGarage::UpdateStorageLevel() { NOT_BUILT(); }

DESCRIBE(GoldStorage, ResourceGarage) {}

void GoldStorage::CompleteUpgrade() { NOT_BUILT(); }

DESCRIBE(Barn, ResourceGarage) {}

void Barn::CompleteUpgrade() { NOT_BUILT(); }

// Defines no CompleteUpgrade, unlike its two siblings, so it uses the one from ResourceGarage.
DESCRIBE(IronStorage, ResourceGarage) {}
