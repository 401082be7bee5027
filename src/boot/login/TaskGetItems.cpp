/*
 * Starts fetches through the managers and ends each step when its manager calls back. The
 * callbacks are tied to the step through shared_from_this(), so a step has to be held by a
 * shared_ptr before it starts. No outcome is looked at: a code that reports an error ends the step
 * like any other.
 */
#include "boot/login/TaskGetItems.h"

#include "base/resources/ProductiveManager.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/items/ItemDataManager.h"

DESCRIBE(TaskGetItems, LoginTask) {}

void TaskGetItems::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  // The items are in the player's data before the step ends, so the next step can use them.
  const Delegate<void(int)> loaded{shared_from_this(), [this](int /*code*/) {
                                     ::player().itemData = ItemDataManager::Instance()->SelfData();
                                     TaskFinished();
                                   }};
  // Asks by GUID, which therefore has to be set before this step starts.
  ItemDataManager::Instance()->getItemsFromServerByUID(::player().GUID, loaded);
}

DESCRIBE(TaskGetAccelerateItems, LoginTask) {}

void TaskGetAccelerateItems::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  ProductiveManager::Instance()->GetAccelerateItemsFromServer(
      {shared_from_this(), [this](int /*code*/) { TaskFinished(); }});
}

DESCRIBE(TaskGetBleesingData, LoginTask) {}

void TaskGetBleesingData::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  BlessingItemManager::Instance()->GetPlayerBagInConfig(
      {shared_from_this(), &LoginTask::TaskFinished});
}

DESCRIBE(TaskGetTrainingQueueEvent, LoginTask) {}

void TaskGetTrainingQueueEvent::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  // The data handed over is not used here; the call only marks the end.
  IntegratedTrainingManager::Instance()->LoadTrainingData(
      {shared_from_this(), [this](const auto& /*data*/) { TaskFinished(); }});
}
