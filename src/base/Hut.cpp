/*
 * Describes a building that deals in workers as well as its own placing and upgrade. It can be
 * asked for a build position, told to send a worker to a building and told to take one back.
 */
#include "base/Hut.h"

DESCRIBE(Hut, QELBuilding) {}

void Hut::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Hut::Reset() { NOT_BUILT(); }

MapPos Hut::GetBuildPosition(int /*objectID*/) { NOT_BUILT(); }

void Hut::Build(const MapPos& /*leftTop*/) { NOT_BUILT(); }

void Hut::ConfirmBuild() { NOT_BUILT(); }

void Hut::CompleteUpgrade() { NOT_BUILT(); }

QELBuilding::OperateList Hut::OperateCodes() { NOT_BUILT(); }

void Hut::SendWorker(QELBuilding* /*building*/) { NOT_BUILT(); }

void Hut::ReceiveWorker() { NOT_BUILT(); }

int Hut::upgradeBuildingID() const { NOT_BUILT(); }

// Gives a Ref to the object, where upgradeBuildingID() gives a plain int.
Ref<QELBuilding> Hut::upgradeBuilding() const { NOT_BUILT(); }

MapPos Hut::birthPoint() const { NOT_BUILT(); }

void Hut::SetWorkerSeek() { NOT_BUILT(); }
