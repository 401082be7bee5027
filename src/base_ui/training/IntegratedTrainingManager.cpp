/*
 * Fetches the shared training queue from the server, keeps it in mData and sends it back after
 * changes. Loading starts with a request; its reply replaces the data and then informs whoever
 * asked. Uploading depends on the dirty flag of the data, which is lowered when the request is
 * made and raised again if the server reports an error.
 */
#include "base_ui/training/IntegratedTrainingManager.h"

#include "api/GetTrainingQueueEvent.h"
#include "base/IntegratedTrainingData.h"
#include "battle/units/ArmyData.h"
#include "core/ZVGdb.h"
#include "net/ZVSnsProxy.h"

DESCRIBE_ENUM(TrainingSK) { MEMBERS(None, Offline, Training, Done); }

DESCRIBE(IntegratedTrainingManager) {}

void IntegratedTrainingManager::LoadTrainingData(const Delegate<void(const DataPtr&)>& onDone) {
  // There is room for one listener: a second load before the reply replaces the first listener,
  // which then hears nothing.
  mDlg = onDone;
  const auto request = std::make_shared<Sns::GetTrainingQueueEvent>();
  request->SetSnsDlg({this, &IntegratedTrainingManager::OnTrainingQueueReceived});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

// Takes over a queue that is already here, without a request; the reply handler uses it too. Null
// is accepted and leaves the manager without data, in which case UploadTrainingData does nothing.
void IntegratedTrainingManager::LoadTrainingData(const DataPtr& data) {
  mData = data;
  if (data) {
    // Entries without units are removed from the given object itself, not from a copy: one with
    // num 0 goes, one with num 1 stays.
    std::erase_if(data->camp_military_list, [](const ArmyPtr& army) { return army->num() < 1; });
  }
  // Emptied on null data as well, so that neither keeps anything from the previous queue.
  mUiDatas.clear();
  mUiAlias = nullptr;
}

void IntegratedTrainingManager::UploadTrainingData() {
  if (!mData || !mData->IsDirty()) return;
  // Lowered before the reply arrives, so that a change made meanwhile can raise it again and go
  // with the next upload. Lowering it on success would lose that change.
  mData->IsDirty(false);
  const auto request = std::make_shared<Sns::UploadTrainingQueueEvent>();
  request->SetDatas(*mData);
  request->SetSnsDlg({this, &IntegratedTrainingManager::OnUploadQueueReceived});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void IntegratedTrainingManager::UpdateTraining() { NOT_BUILT(); }

void IntegratedTrainingManager::IntegratedTrainOffline() { NOT_BUILT(); }

int IntegratedTrainingManager::GetTrainingTime(const Conf::AvatarConf& /*army*/,
                                               int /*startTime*/) const {
  NOT_BUILT();
}

int IntegratedTrainingManager::GetCampQueueTrainTime() const { NOT_BUILT(); }

int IntegratedTrainingManager::GetQueueTrainTime() const { NOT_BUILT(); }

bool IntegratedTrainingManager::IsArmyUnlock(int /*type*/) const { NOT_BUILT(); }

bool IntegratedTrainingManager::IsArmyCanTrain(int /*type*/) const { NOT_BUILT(); }

void IntegratedTrainingManager::AddArmyToTrainList(int /*type*/) { NOT_BUILT(); }

void IntegratedTrainingManager::RemoveTrainArmy(const ArmyPtr& /*entry*/) { NOT_BUILT(); }

void IntegratedTrainingManager::TrainFinishNow() { NOT_BUILT(); }

void IntegratedTrainingManager::SetCompleteArmyDataToTop(const ArmyPtr& /*entry*/) { NOT_BUILT(); }

void IntegratedTrainingManager::AddCompleteArmyToCamp() { NOT_BUILT(); }

void IntegratedTrainingManager::PurchaseTrainAccelerateTime(
    int /*type*/, const Delegate<void(int codeErr)>& /*onDone*/) {
  NOT_BUILT();
}

void IntegratedTrainingManager::SetBarracksAccData() { NOT_BUILT(); }

void IntegratedTrainingManager::CheckTrainingState() { NOT_BUILT(); }

void IntegratedTrainingManager::CompleteTrain() { NOT_BUILT(); }

void IntegratedTrainingManager::SetFinishedTrainingState() { NOT_BUILT(); }

void IntegratedTrainingManager::StartTrain(int /*leftTime*/, bool /*force*/, int /*type*/) {
  NOT_BUILT();
}

void IntegratedTrainingManager::AddArmyToCompleteList(int /*type*/) { NOT_BUILT(); }

IntegratedTrainingManager::ArmyPtr IntegratedTrainingManager::GetArmyDataFromList(
    ArmyList& /*list*/, int /*type*/) {
  NOT_BUILT();
}

void IntegratedTrainingManager::RemoveZeroTrainData(ArmyList& /*list*/) { NOT_BUILT(); }

void IntegratedTrainingManager::AddRefreshArmyData(const ArmyPtr& /*entry*/) { NOT_BUILT(); }

void IntegratedTrainingManager::AddMoveArmyInstruction(int /*action*/, int /*type*/,
                                                       int /*level*/) {
  NOT_BUILT();
}

void IntegratedTrainingManager::RefreshUis() { NOT_BUILT(); }

void IntegratedTrainingManager::OnTrainingQueueReceived(
    const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto reply = std::dynamic_pointer_cast<Sns::GetTrainingQueueEvent>(evt);
  if (!reply) return;
  const bool loaded = reply->CodeErr() == 0;
  // The data is replaced before the listener is called, so the listener already finds the new
  // queue in the manager. On an error the old data stays, and the listener gets null.
  if (loaded) LoadTrainingData(reply->TrainingData());
  // The member is emptied before the call. A listener that starts another load from inside it can
  // thus set a new one without having it wiped afterwards.
  std::exchange(mDlg, nullptr)(loaded ? mData : nullptr);
}

void IntegratedTrainingManager::OnUploadQueueReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (evt->CodeErr() == 0) {
    ZVTools::ZVGdb::L("Upload UploadTrainingQueueEvent finished!");
  } else if (mData) {
    // Nothing is sent again from here; the raised flag lets the next UploadTrainingData call try
    // once more. The data may have been replaced by null since the request, hence the check.
    mData->IsDirty(true);
  }
}

void IntegratedTrainingManager::OnAccDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}
