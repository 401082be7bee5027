/*
 * Describes AlchemyFactory as a QELBuilding with three parts: mCrystalRoot, mCrystalSp and mCfxms.
 * Its methods fall into two groups, the building's own life cycle (init, build, upgrade, select)
 * and a training queue keyed by objectID. Queue entries have the type ArmyData, shared with army
 * training, although what is trained here is described by Conf::MagicBaseConf.
 */
#include "base/AlchemyFactory.h"

// The names must match the members exactly, so renaming one of these three parts means changing
// this list too.
DESCRIBE(AlchemyFactory, QELBuilding) { PARTS(mCrystalRoot, mCrystalSp, mCfxms); }

// Hands out a reference rather than a value, so a caller can both read the flag and assign to it
// through the same call.
bool& AlchemyFactory::sContinualWhenUpgrade() { NOT_BUILT(); }

void AlchemyFactory::Clear() { NOT_BUILT(); }

void AlchemyFactory::InitWithPredefinedData() { NOT_BUILT(); }

void AlchemyFactory::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void AlchemyFactory::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void AlchemyFactory::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void AlchemyFactory::Reset() { NOT_BUILT(); }

void AlchemyFactory::ConfirmBuild() { NOT_BUILT(); }

void AlchemyFactory::Upgrade() { NOT_BUILT(); }

void AlchemyFactory::CompleteUpgrade() { NOT_BUILT(); }

void AlchemyFactory::CancelUpgrade() { NOT_BUILT(); }

void AlchemyFactory::Select() { NOT_BUILT(); }

void AlchemyFactory::UnSelect() { NOT_BUILT(); }

// BuildSceneManager::UpdateBuildingOperate calls OperateCodes on a singly selected building and
// puts an empty list in place of a null result.
QELBuilding::OperateList AlchemyFactory::OperateCodes() { NOT_BUILT(); }

void AlchemyFactory::onFrame() { NOT_BUILT(); }

const AlchemyFactory::ArmyList& AlchemyFactory::AlchemyList() const { NOT_BUILT(); }

int AlchemyFactory::curHoursed() const { NOT_BUILT(); }

int AlchemyFactory::curUnitNum() const { NOT_BUILT(); }

int AlchemyFactory::totalTime() const { NOT_BUILT(); }

bool AlchemyFactory::IsArmyFull(int /*objectID*/, const Conf::MagicBaseConf& /*magic*/) {
  NOT_BUILT();
}

void AlchemyFactory::Train(int /*objectID*/) { NOT_BUILT(); }

bool AlchemyFactory::CancelTrain(int /*objectID*/) { NOT_BUILT(); }

void AlchemyFactory::TrainFinishNow() { NOT_BUILT(); }

bool AlchemyFactory::DestroyMagic(int /*objectID*/) { NOT_BUILT(); }

void AlchemyFactory::UpdateLists() { NOT_BUILT(); }

void AlchemyFactory::StartTraining(const std::shared_ptr<ArmyData>& /*entry*/, int /*left*/) {
  NOT_BUILT();
}

void AlchemyFactory::CompleteAlchemy(int /*objectID*/, bool /*remove*/) { NOT_BUILT(); }

void AlchemyFactory::TrainOffline() { NOT_BUILT(); }

void AlchemyFactory::ContinueTrain() { NOT_BUILT(); }

void AlchemyFactory::ShowTrainingEffect(int /*objectID*/) { NOT_BUILT(); }

void AlchemyFactory::HideTrainingEffect() { NOT_BUILT(); }

void AlchemyFactory::ShowOperateHint() { NOT_BUILT(); }
