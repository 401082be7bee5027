/*
 * Groups the BuildSceneManager functions for placing, upgrading, collecting, selling and repairing
 * buildings, and for the huts and workers that serve them. The confirm functions take both a
 * building and an idle Hut, the same pair that the confirmation objects CConfirmBuild and
 * CConfirmUpgrade keep.
 */
#include "base/BuildSceneManager.h"

void BuildSceneManager::Build() { NOT_BUILT(); }

void BuildSceneManager::ConfirmBuild(QELBuilding* /*building*/, Hut* /*idleHut*/) { NOT_BUILT(); }

void BuildSceneManager::CancelBuild() { NOT_BUILT(); }

// direct is a non-const reference, so the call can change the caller's variable, whereas rect is
// read only.
void BuildSceneManager::ContinuousBuild(int /*objectID*/, const MapRect& /*rect*/,
                                        Direct& /*direct*/) {
  NOT_BUILT();
}

Ref<Hut> BuildSceneManager::RequestHut() { NOT_BUILT(); }

void BuildSceneManager::Upgrade() { NOT_BUILT(); }

void BuildSceneManager::Upgrade_Single() { NOT_BUILT(); }

void BuildSceneManager::Upgrade_Vol() { NOT_BUILT(); }

// Takes the hut first and the building second, the reverse of ConfirmBuild, so check the argument
// order when moving code between the two.
void BuildSceneManager::ConfirmUpgradeBulding(Hut* /*idleHut*/, QELBuilding* /*building*/) {
  NOT_BUILT();
}

Resource BuildSceneManager::MulUpRes() const { NOT_BUILT(); }

int BuildSceneManager::MulUpCost() const { NOT_BUILT(); }

void BuildSceneManager::CancelUpgrade() { NOT_BUILT(); }

void BuildSceneManager::Collect() { NOT_BUILT(); }

void BuildSceneManager::Sell() { NOT_BUILT(); }

void BuildSceneManager::Repair() { NOT_BUILT(); }

void BuildSceneManager::RepairAll() { NOT_BUILT(); }

int BuildSceneManager::RepairAllCost() { NOT_BUILT(); }

std::vector<Ref<TrapTime>> BuildSceneManager::GetNeedRepairTrap() { NOT_BUILT(); }

void BuildSceneManager::RepairEx() { NOT_BUILT(); }

void BuildSceneManager::RepairAllEx() { NOT_BUILT(); }

void BuildSceneManager::RepairDefenseItem(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildSceneManager::RepairAllDefenseItems(QELBuilding* /*building*/) { NOT_BUILT(); }

// Receives the reply already typed as ServerDefenseItemData, not as the general event that
// OnServerGemExchangeResReceived takes.
void BuildSceneManager::OnRepairDefenseItemsReceived(
    const std::shared_ptr<QuvData::ServerDefenseItemData>& /*reply*/) {
  NOT_BUILT();
}

void BuildSceneManager::FinishNow_Upgrade() { NOT_BUILT(); }

void BuildSceneManager::FreeUpBuilder() { NOT_BUILT(); }

void BuildSceneManager::MakeWorkerBackHut(int /*uid*/) { NOT_BUILT(); }

void BuildSceneManager::UpdateWorkerNum() { NOT_BUILT(); }
