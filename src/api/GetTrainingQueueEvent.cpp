/*
 * Describes the events that fetch a training queue, upload one and buy a training speed-up. Fetch
 * and upload are typed on the same QuvData::IntegratedTrainingData, so both directions use one
 * layout.
 */
#include "api/GetTrainingQueueEvent.h"

namespace Sns {

DESCRIBE(GetTrainingQueueEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<QuvData::IntegratedTrainingData>& GetTrainingQueueEvent::TrainingData() {
  NOT_BUILT();
}

DESCRIBE(UploadTrainingQueueEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The queue is a const reference, so the caller's copy cannot be changed through this parameter.
void UploadTrainingQueueEvent::SetDatas(const QuvData::IntegratedTrainingData& /*queue*/) {
  NOT_BUILT();
}

DESCRIBE(PurchaseTrainAccelerateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PurchaseTrainAccelerateEvent::SetData(int /*type*/) { NOT_BUILT(); }

std::shared_ptr<Conf::AccelerateData> PurchaseTrainAccelerateEvent::Data() { NOT_BUILT(); }

int PurchaseTrainAccelerateEvent::LeftGem() { NOT_BUILT(); }

}  // namespace Sns
