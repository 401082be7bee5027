/*
 * Describes TrainingBuilding as a kind of QELBuilding with accParticle as its one listed part, and
 * the train state as an enum of Online and Offline. Training is started and cancelled by avatar
 * id.
 */
#include "base/TrainingBuilding.h"

DESCRIBE_ENUM(TrainingBuilding_TrainState) { MEMBERS(Online, Offline); }

DESCRIBE(TrainingBuilding, QELBuilding) { PARTS(accParticle); }

void TrainingBuilding::onWake() { NOT_BUILT(); }

void TrainingBuilding::Clear() { NOT_BUILT(); }

void TrainingBuilding::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void TrainingBuilding::Reset() { NOT_BUILT(); }

void TrainingBuilding::ConfirmBuild() { NOT_BUILT(); }

void TrainingBuilding::Upgrade() { NOT_BUILT(); }

void TrainingBuilding::CompleteUpgrade() { NOT_BUILT(); }

void TrainingBuilding::CancelUpgrade() { NOT_BUILT(); }

void TrainingBuilding::Select() { NOT_BUILT(); }

void TrainingBuilding::UnSelect() { NOT_BUILT(); }

void TrainingBuilding::SetAccState(bool /*on*/) { NOT_BUILT(); }

void TrainingBuilding::onFrame() { NOT_BUILT(); }

void TrainingBuilding::UpdateLists() { NOT_BUILT(); }

void TrainingBuilding::Train(int /*avatarID*/) { NOT_BUILT(); }

// Unlike Train, this reports back with a bool, so a caller can tell two outcomes apart.
bool TrainingBuilding::CancelTrain(int /*avatarID*/) { NOT_BUILT(); }

void TrainingBuilding::TrainFinishNow() { NOT_BUILT(); }

void TrainingBuilding::CompleteTrain() { NOT_BUILT(); }

void TrainingBuilding::CheckTrainBuffer() { NOT_BUILT(); }

int TrainingBuilding::GetTrainingTime(const Conf::AvatarConf& /*army*/, int /*startTime*/) const {
  NOT_BUILT();
}

MapPos TrainingBuilding::birthPoint() const { NOT_BUILT(); }

void TrainingBuilding::StartTrain(int /*leftTime*/, bool /*force*/) { NOT_BUILT(); }

void TrainingBuilding::TrainOffline() { NOT_BUILT(); }

void TrainingBuilding::ContinueTrain() { NOT_BUILT(); }

void TrainingBuilding::RefreshAccLeftTime() { NOT_BUILT(); }

void TrainingBuilding::ShowOperateHint() { NOT_BUILT(); }
