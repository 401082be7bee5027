// The training queue that all barracks share, and its boosts.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace Conf {
struct AccelerateData;
}
namespace QuvData {
struct IntegratedTrainingData;
}

namespace Sns {

class GetTrainingQueueEvent : public ZVSnsEvent {
 public:
  // The pointer belongs to the event; copy it to keep the queue after the event is gone.
  const std::shared_ptr<QuvData::IntegratedTrainingData>& TrainingData();

 private:
  static constexpr const char* api_name = "train.getTrainingQueue";

  // Null until TrainingData() is called.
  std::shared_ptr<QuvData::IntegratedTrainingData> mData;
  DESCRIBED(GetTrainingQueueEvent)
};

class UploadTrainingQueueEvent : public ZVSnsEvent {
 public:
  // Copies the queue into the request as it is now; later changes to it need another call.
  void SetDatas(const QuvData::IntegratedTrainingData& queue);

 private:
  static constexpr const char* api_name = "train.updateTrainingQueue";
  DESCRIBED(UploadTrainingQueueEvent)
};

class PurchaseTrainAccelerateEvent : public ZVSnsEvent {
 public:
  void SetData(int type);
  std::shared_ptr<Conf::AccelerateData> Data();
  // Only reports the number from the reply; the caller has to bring the player's gems up to date.
  int LeftGem();

 private:
  static constexpr const char* api_name = "train.accTrainingQueue";
  DESCRIBED(PurchaseTrainAccelerateEvent)
};

}  // namespace Sns
