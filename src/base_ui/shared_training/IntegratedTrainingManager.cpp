/*
 * Runs the shared queue from one stored moment, trainStartTime: the first unit's remaining time is
 * worked out from it and the server's clock in each update. A finished unit goes through PlaceUnit
 * to the camps or the waiting list, and the clock is set for the next one. Changes mark the data
 * as dirty for UploadTrainingData and are collected in mUiDatas and mUiAlias, which UpdateTraining
 * hands to the observers at its end. Loading does not touch mState, so the clock starts with
 * IntegratedTrainOffline or AddArmyToTrainList.
 */
#include "base_ui/shared_training/IntegratedTrainingManager.h"

#include "api/base/GetTrainingQueueEvent.h"
#include "base/resources/ProductiveManager.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/TrainingBuilding.h"
#include "battle/units/ArmyData.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/objects/AccelerateData.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/requests/AskBackend.h"

using QuvData::IntegratedTrainingData;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

DESCRIBE_ENUM(TrainingSK) { MEMBERS(None, Offline, Training, Done); }

DESCRIBE(IntegratedTrainingManager) {}

namespace {

// The full time of one unit, without the boost; GetTrainingTime takes that into account.
int UnitTime(IntegratedTrainingData& data, int type) {
  return data.GetCArmyConf(type)->TrainingTime();
}

int SpaceOf(IntegratedTrainingData& data, int type) {
  return data.GetCArmyConf(type)->armyCfg->housingSpace;
}

int FreeCampSpace(const IntegratedTrainingData& data) {
  return data.TotalCampSpacing() - data.OccupiedCampSpacing();
}

const MapPos& BirthPointOf(IntegratedTrainingData& data, int type) {
  const bool isDark = data.GetCArmyConf(type)->armyCfg->barrackType == QELBarrackType::BlackIron;
  return isDark ? data.darkBirthPoint : data.normalBirthPoint;
}

// Catching up and moving units to the camps need a scene; methods that do so return early without
// one.
bool HasScene() { return QELCamera::instance() && QELCamera::ActiveScene(); }

}  // namespace

void IntegratedTrainingManager::LoadTrainingData(const Delegate<void(const DataPtr&)>& onDone) {
  const auto request = std::make_shared<Sns::GetTrainingQueueEvent>();
  askInBackground(this, request, [this, onDone](const auto& answered) {
    // A failed request leaves mData as it was, though the callback receives null.
    const bool loaded = answered->CodeErr() == 0;
    if (loaded) LoadTrainingData(answered->TrainingData());
    onDone(loaded ? mData : nullptr);
  });
}

void IntegratedTrainingManager::LoadTrainingData(const DataPtr& data) {
  mData = data;
  if (data) RemoveZeroTrainData(data->camp_military_list);
  // Notices still pending belong to the former data and are dropped with it.
  mUiDatas.clear();
  mUiAlias = nullptr;
}

void IntegratedTrainingManager::UploadTrainingData() {
  if (!mData || !mData->IsDirty()) return;
  // Cleared before sending, so that a change made while the request is under way marks the data
  // again and goes up with the next call. A refusal puts the mark back.
  mData->IsDirty(false);
  const auto request = std::make_shared<Sns::UploadTrainingQueueEvent>();
  request->SetDatas(*mData);
  request->WhenRefused({this, [this] {
                          if (mData) mData->IsDirty(true);
                        }});
  askInBackground(this, request, [](const auto& answered) {
    if (answered->CodeErr() == 0) ZVTools::ZVGdb::L("Upload UploadTrainingQueueEvent finished!");
  });
}

void IntegratedTrainingManager::UpdateTraining() {
  if (!mData) return;
  if (mState == TrainingSK::Training) CheckTrainingState();
  if (mState == TrainingSK::Offline) IntegratedTrainOffline();
  // Runs in every state, since screens also change the lists while nothing is training.
  RefreshUis();
}

// While it runs, a boost counts for all the time that the unit has been in training.
void IntegratedTrainingManager::CheckTrainingState() {
  if (mData->trainList.empty()) {
    mState = TrainingSK::Done;
    return;
  }
  ArmyData& head = *mData->trainList.front();
  const int now = serverNow(), elapsed = now - mData->trainStartTime;
  // With a unit time of 60, a ratio of 2 and 20 seconds gone, 60 - 2 * 20 = 20 are left. Below 1
  // the unit counts as finished.
  head.leftTime = UnitTime(*mData, head.avatar_id) - mData->GetAccRatio(now) * elapsed;
  if (head.leftTime >= 1) return;
  const int start = mData->trainStartTime;
  const Conf::AvatarConf& troop = *mData->GetCArmyConf(head.avatar_id)->armyCfg;
  // The path below finishes one unit and starts the next at the present moment, which would lose
  // the time passed since this unit's end. The catch-up instead lets each unit start where the one
  // before it ended.
  if (ProductiveManager::EndedInSleep(start + GetTrainingTime(troop, start))) {
    return IntegratedTrainOffline();
  }
  // An exception must not keep the clock from being set again below, or the same unit would come
  // up as finished in the next frame.
  try {
    CompleteTrain();
  } catch (const std::exception& failed) {
    Log::error("CompleteTrain + {}", failed.what());
  }
  SetFinishedTrainingState();
}

void IntegratedTrainingManager::SetFinishedTrainingState() {
  if (mData->trainList.empty()) {
    mState = TrainingSK::Done;
  } else {
    StartTrain(0, true, mData->trainList.front()->avatar_id);
  }
}

void IntegratedTrainingManager::CompleteTrain() {
  if (mData->trainList.empty()) return;
  PlaceUnit(mData->trainList.front(), TrainingBuilding_TrainState::Online);
  // Has to follow PlaceUnit, which lowers the count; the entry goes once its last unit has left.
  RemoveZeroTrainData(mData->trainList);
  mData->CalculateSoldierSpaces();
  mUiAlias = mData;
  mData->IsDirty(true);
}

// One unit leaves the queue for the camps, or waits for room there.
void IntegratedTrainingManager::PlaceUnit(const ArmyPtr& entry, TrainingBuilding_TrainState state) {
  // The count falls by one whether the unit finds room or not, for the waiting list gets its own
  // entry. Removing empty entries and recalculating the spaces is left to the callers.
  const int type = entry->avatar_id;
  const bool placed = mData->AddArmyDataToCamp(entry, BirthPointOf(*mData, type), state);
  if (!placed) AddArmyToCompleteList(type);
  entry->num(entry->num() - 1);
  AddRefreshArmyData(entry);
  AddMoveArmyInstruction(
      placed ? int(Where::CompleteTrainArmy) : int(Where::TrainedArmyToCompleteList), type,
      std::max(1, player().GetSoldierLevel(type)));
}

void IntegratedTrainingManager::StartTrain(int leftTime, bool force, int type) {
  if (!mData || mData->trainList.empty() || type == -1) return;
  if (leftTime != 0 && !force) return;
  const int whole = UnitTime(*mData, mData->trainList.front()->avatar_id);
  // A leftTime of 0 stands for the whole time and gives the present moment. With 40 left of 60 the
  // start is set 20 seconds back.
  mData->trainStartTime = serverNow() - whole + (leftTime != 0 ? leftTime : whole);
}

void IntegratedTrainingManager::IntegratedTrainOffline() {
  if (!mData || !HasScene()) return;
  // Units already waiting get the free room before those that finish now.
  AddCompleteArmyToCamp();
  int start = mData->trainStartTime, leftTime = 0;
  const int now = serverNow();
  // A copy, for units that find no room change the lists.
  for (const ArmyPtr& entry : ArmyList(mData->trainList)) {
    const Conf::AvatarConf& troop = *mData->GetCArmyConf(entry->avatar_id)->armyCfg;
    while (entry->num() > 0 && leftTime == 0) {
      const int end = start + GetTrainingTime(troop, start);
      if (now < end) {
        // Say units take 60 seconds without a boost and 150 have passed: two are placed, and the
        // third, started at 120, has 60 - 30 = 30 left. StartTrain turns that back into the same
        // start. It is at least 1 because 0 tells the loops that no running unit has been found
        // yet.
        leftTime = std::max(1, UnitTime(*mData, entry->avatar_id) - (now - start));
        break;
      }
      PlaceUnit(entry, TrainingBuilding_TrainState::Offline);
      mData->CalculateSoldierSpaces();
      if (entry->num() < 1) mUiAlias = mData;
      mData->IsDirty(true);
      // The next unit starts at this one's end, not at the present moment.
      start = end;
    }
    if (leftTime != 0) break;
  }
  RemoveZeroTrainData(mData->completeTrainList);
  RemoveZeroTrainData(mData->trainList);
  mState = TrainingSK::Done;
  if (mData->trainList.empty()) return;
  StartTrain(leftTime, true, mData->trainList.front()->avatar_id);
  mState = TrainingSK::Training;
}

int IntegratedTrainingManager::GetTrainingTime(const Conf::AvatarConf& army, int startTime) const {
  return ProductiveManager::GetTrainTime(startTime, UnitTime(*mData, army.id),
                                         mData->GetAccRatio(startTime), mData->acc_data.get());
}

int IntegratedTrainingManager::GetCampQueueTrainTime() const {
  if (!mData || mData->trainList.empty()) return 0;
  int space = FreeCampSpace(*mData), time = 0;
  for (const ArmyPtr& entry : mData->trainList) {
    for (int unit = 0; unit < entry->num(); ++unit) {
      space -= SpaceOf(*mData, entry->avatar_id);
      // The first unit that does not fit ends the sum, even if a smaller one follows. With room
      // for 10, units of size 5 and 20 seconds each, and 8 seconds left on the first, the result
      // is 8 + 20 = 28.
      if (space < 0) return time;
      const bool isRunning = entry == mData->trainList.front() && unit == 0;
      time += isRunning ? entry->leftTime : UnitTime(*mData, entry->avatar_id);
    }
  }
  return time;
}

int IntegratedTrainingManager::GetQueueTrainTime() const {
  if (!mData || mData->trainList.empty()) return 0;
  const ArmyData& head = *mData->trainList.front();
  // The loop counts the running unit in full, so the part already done is taken off first: three
  // units of 60 with 15 left give -45 + 180 = 135.
  int time = head.leftTime - UnitTime(*mData, head.avatar_id);
  for (const ArmyPtr& entry : mData->trainList) {
    time += entry->num() * UnitTime(*mData, entry->avatar_id);
  }
  return time;
}

bool IntegratedTrainingManager::IsArmyUnlock(int type) const {
  return mData && std::ranges::count(mData->mAvailableList, QELObjectID(type)) > 0;
}

bool IntegratedTrainingManager::IsArmyCanTrain(int type) const {
  // Queue and camps are counted together. With 90 of 100 taken in the queue and 30 of 50 in the
  // camps, a unit of 20 is accepted, as 150 >= 120 + 20. The data must be loaded.
  return mData->trainingTotalSpacing + mData->TotalCampSpacing() >=
         mData->trainingSpacing + mData->OccupiedCampSpacing() + SpaceOf(*mData, type);
}

// Checks neither room nor price; IsArmyCanTrain answers for the room. A queue that is already
// running keeps its clock.
void IntegratedTrainingManager::AddArmyToTrainList(int type) {
  if (!mData) return;
  AddUnit(mData->trainList, type);
  mData->IsDirty(true);
  if (mState != TrainingSK::Done && mState != TrainingSK::None) return;
  StartTrain(0, true, type);
  mState = TrainingSK::Training;
}

void IntegratedTrainingManager::AddArmyToCompleteList(int type) {
  AddUnit(mData->completeTrainList, type);
}

void IntegratedTrainingManager::AddUnit(ArmyList& list, int type) {
  const ArmyPtr entry = GetArmyDataFromList(list, type);
  // A count below 1 means that the entry is just joining the list, so observers of the whole data
  // must hear of it. Otherwise the entry's own notice is enough.
  if (entry->num() < 1) mUiAlias = mData;
  entry->num(entry->num() + 1);
  AddRefreshArmyData(entry);
}

IntegratedTrainingManager::ArmyPtr IntegratedTrainingManager::GetArmyDataFromList(ArmyList& list,
                                                                                  int type) {
  // Comparing with the last entry alone keeps the order: troops A, B and A again stay three
  // entries.
  if (list.empty() || list.back()->avatar_id != type) {
    list.push_back(std::make_shared<ArmyData>());
    list.back()->avatar_id = type;
  }
  return list.back();
}

void IntegratedTrainingManager::RemoveTrainArmy(const ArmyPtr& entry) {
  if (!mData) return;
  entry->num(entry->num() - 1);
  AddRefreshArmyData(entry);
  if (entry->num() < 1) {
    // Must be asked before the empty entries go, while the front is still the old one. The next
    // entry then starts with its full time; if units remain in the entry, the clock runs on.
    if (!mData->trainList.empty() && mData->trainList.front() == entry) {
      mData->trainStartTime = serverNow();
    }
    RemoveZeroTrainData(mData->trainList);
    RemoveZeroTrainData(mData->completeTrainList);
    mUiAlias = mData;
  }
  mData->IsDirty(true);
  if (mData->trainList.empty()) mState = TrainingSK::Done;
}

void IntegratedTrainingManager::TrainFinishNow() {
  if (!mData || !HasScene()) return;
  // Room is tallied here, because the spaces are recalculated once, after the loop. With room for
  // 12, two units of size 5 are placed and the third stays, along with everything behind it.
  int space = FreeCampSpace(*mData);
  for (const ArmyPtr& entry : ArmyList(mData->trainList)) {
    const int size = SpaceOf(*mData, entry->avatar_id);
    for (; entry->num() > 0 && space >= size; space -= size) {
      PlaceUnit(entry, TrainingBuilding_TrainState::Online);
    }
    if (entry->num() > 0) break;
  }
  RemoveZeroTrainData(mData->trainList);
  RemoveZeroTrainData(mData->completeTrainList);
  mData->CalculateSoldierSpaces();
  mUiAlias = mData;
  mData->IsDirty(true);
  mState = mData->trainList.empty() ? TrainingSK::Done : TrainingSK::Training;
}

void IntegratedTrainingManager::SetCompleteArmyDataToTop(const ArmyPtr& entry) {
  if (!mData) return;
  ArmyList& list = mData->completeTrainList;
  const auto place = std::ranges::find(list, entry);
  if (place == list.end() || place == list.begin()) return;
  // Moves one entry to the front and keeps the order of the others: A, B, C with C chosen becomes
  // C, A, B. The camps are then tried at once, beginning with it.
  std::rotate(list.begin(), place, place + 1);
  mUiAlias = mData;
  mData->IsDirty(true);
  AddCompleteArmyToCamp();
}

bool IntegratedTrainingManager::IsOn() {
  using Conf::GameplayConfManager;
  return GameplayConfManager::Instance()->GetConfField(GameplayConfManager::cKeyIntegragedTrain) >
         0;
}

// The first unit that does not fit ends it: the order is the player's.
void IntegratedTrainingManager::AddCompleteArmyToCamp() {
  if (!mData || !IsOn() || !HasScene()) return;
  for (const ArmyPtr& entry : ArmyList(mData->completeTrainList)) {
    const MapPos& birth = BirthPointOf(*mData, entry->avatar_id);
    // The count is lowered after the camp has accepted the unit, so one without room stays in the
    // list.
    while (entry->num() > 0 &&
           mData->AddArmyDataToCamp(entry, birth, TrainingBuilding_TrainState::Offline)) {
      entry->num(entry->num() - 1);
      AddRefreshArmyData(entry);
      mData->CalculateSoldierSpaces();
      mUiAlias = mData;
      mData->IsDirty(true);
      AddMoveArmyInstruction(int(Where::MoveTrainedArmy), entry->avatar_id, entry->level);
    }
    if (entry->num() > 0) break;
  }
  RemoveZeroTrainData(mData->completeTrainList);
}

void IntegratedTrainingManager::PurchaseTrainAccelerateTime(
    int type, const Delegate<void(int codeErr)>& onDone) {
  const auto request = std::make_shared<Sns::PurchaseTrainAccelerateEvent>();
  request->SetData(type);
  askBackend(this, request, [this, onDone](const auto& agreed) {
    // The gems are set to the balance in the answer, not reckoned here. The boost must be stored
    // before SetBarracksAccData, which reads it from mData.
    player().InitGem(agreed->LeftGem());
    if (mData) mData->acc_data = agreed->Data();
    SetBarracksAccData();
    onDone(0);
  });
}

void IntegratedTrainingManager::SetBarracksAccData() {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  // Without a boost the barracks are left as they are.
  if (!scene || !mData || !mData->acc_data) return;
  for (const Ref<QELObject>& object : scene->GetBuilding(BID_Barracks)) {
    if (auto* const barracks = dynamic_cast<QELBuilding*>(object.get())) {
      barracks->SetAccelerateData(mData->acc_data);
    }
  }
}

void IntegratedTrainingManager::RemoveZeroTrainData(ArmyList& list) {
  std::erase_if(list, [](const ArmyPtr& army) { return army->num() < 1; });
}

void IntegratedTrainingManager::AddRefreshArmyData(const ArmyPtr& entry) {
  // An entry is listed once, however often its number changes before the next refresh.
  if (std::ranges::count(mUiDatas, entry) == 0) mUiDatas.push_back(entry);
}

void IntegratedTrainingManager::AddMoveArmyInstruction(int action, int type, int level) {
  // A unit that had to wait is logged twice: with its cost when it leaves the queue, and with 0
  // when it moves to the camps, so the cost is not counted again.
  const bool leavesQueue = action != int(Where::MoveTrainedArmy);
  Price cost{RESOURCE_Food, 0};
  if (leavesQueue) {
    const auto& row = *mData->GetCArmyConf(type)->armyCfg->upgradeData.level(level);
    cost = {row.trainingResource, row.trainingCost};
  }
  Purse::log(cost, {.action = Where(action),
                    .buildingLevel = leavesQueue ? 0 : -1,
                    .unit = type,
                    .unitLevel = level});
}

// Observers may change the queue again; that is for the next frame.
void IntegratedTrainingManager::RefreshUis() {
  // The lists taken out here also keep the entries and the data alive should an observer replace
  // them meanwhile.
  for (const ArmyPtr& entry : std::exchange(mUiDatas, {})) entry->Notify();
  if (const DataPtr changed = std::exchange(mUiAlias, nullptr)) changed->Notify();
}
