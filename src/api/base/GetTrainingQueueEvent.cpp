/*
 * Fetches, uploads and speeds up the training queue. The download is decoded into a record that
 * the event holds, while the upload goes the other way and builds its JSON by hand from the start
 * time and two army lists. Buying a boost answers with the boost and the gems that are left, both
 * read from one reply.
 */
#include "api/base/GetTrainingQueueEvent.h"

#include "base/training/IntegratedTrainingData.h"
#include "battle/units/ArmyData.h"
#include "game/objects/AccelerateData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "net/requests/Reply.h"

namespace Sns {

DESCRIBE(GetTrainingQueueEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<QuvData::IntegratedTrainingData>& GetTrainingQueueEvent::TrainingData() {
  return recordOnce(mData, RecvData());
}

DESCRIBE(UploadTrainingQueueEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UploadTrainingQueueEvent::SetDatas(const QuvData::IntegratedTrainingData& queue) {
  const auto listOf = [](const QuvData::IntegratedTrainingData::ArmyList& army) {
    JsonList list;
    // The entries must not be null. Their order is kept, and an empty army gives an empty list
    // that is still sent under its key.
    for (const std::shared_ptr<ArmyData>& entry : army) {
      list.push_back(
          JsonMap{{"avatar_id", entry->avatar_id}, {"level", entry->level}, {"num", entry->num()}});
    }
    return list;
  };
  addJsonData("train_start_time", queue.trainStartTime);
  addJsonData("train_list", listOf(queue.trainList));
  addJsonData("train_complete_list", listOf(queue.completeTrainList));
}

DESCRIBE(PurchaseTrainAccelerateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void PurchaseTrainAccelerateEvent::SetData(int type) { addJsonData("type", type); }

std::shared_ptr<Conf::AccelerateData> PurchaseTrainAccelerateEvent::Data() {
  // The boost is nested under "item", whereas LeftGem() reads the top level of the same reply.
  return recordOf<Conf::AccelerateData>(partOf(RecvData(), "item"));
}

int PurchaseTrainAccelerateEvent::LeftGem() { return recordOf<ServerResData>(RecvData())->gem; }

}  // namespace Sns
