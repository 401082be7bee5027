/*
 * Describes Vault as a kind of QELBuilding with no entries of its own in the list.
 */
#include "base/Vault.h"

DESCRIBE(Vault, QELBuilding) {}

void Vault::onWake() { NOT_BUILT(); }

void Vault::Clear() { NOT_BUILT(); }

void Vault::InitWithPredefinedData() { NOT_BUILT(); }

QELBuilding::OperateList Vault::OperateCodes() { NOT_BUILT(); }

void Vault::Collect() { NOT_BUILT(); }

int Vault::curStorageCapacity() const { NOT_BUILT(); }
