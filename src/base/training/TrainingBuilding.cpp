/*
 * Trains the queue of one building, troop after troop, and brings it up to date after an absence.
 * The record holds the queue, the server time at which its first troop began, and buffered, which
 * says that a finished troop waits for room; mCurTrainID is set while one is in the making or
 * waits. StartTrain begins the first of the queue, CompleteTrain hands it to a camp through
 * PlaceFirst and begins the next, and TrainOffline replays from the recorded start what has ended
 * meanwhile. After an upgrade ContinueTrain takes the queue up again.
 */
#include "base/training/TrainingBuilding.h"

#include "base/resources/ProductiveManager.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/training/TrainingUI.h"
#include "battle/units/ArmyData.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/RatioAttribute.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/animation/ProductAnim.h"
#include "game/buildings/BarracksData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QuvGameManager.h"
#include "ui/above_objects/OperateHint.h"
#include "ui/above_objects/TrainingBar.h"

DESCRIBE_ENUM(TrainingBuilding_TrainState) { MEMBERS(Online, Offline); }

DESCRIBE(TrainingBuilding, QELBuilding) { PARTS(accParticle); }

static const Conf::AvatarConf& troop(int kind) {
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(kind));
  // A queued kind without a row could not be timed, so this throws. ListTroops asks the table
  // itself, because there such a kind can be passed over.
  if (!row) throw std::runtime_error("the table has no troop " + enumText(QELObjectID(kind)));
  return *row;
}

void TrainingBuilding::onWake() {
  QELBuilding::onWake();
  mUnitProduction = 0;
}

void TrainingBuilding::Clear() {
  QELBuilding::Clear();
  StopShowing();
}

// Nothing is in the making: the queue goes on with StartTrain.
void TrainingBuilding::StopShowing() {
  // StartTrain refuses to begin while this names a troop. The queue and its start time stay as
  // they are.
  mCurTrainID = ID_None;
  if (mTrainingBar) mTrainingBar->Clear();
  if (mOperateHint) mOperateHint->Clear();
}

void TrainingBuilding::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  mTrainingBuildingData = std::dynamic_pointer_cast<BarracksData>(data);
  if (!mTrainingBuildingData) throw std::runtime_error("the record of barracks is of another kind");
  TrainOffline();
  UpdateLists();
}

void TrainingBuilding::Reset() {
  QELBuilding::Reset();
  TrainOffline();
}

void TrainingBuilding::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  mTrainingBuildingData = std::dynamic_pointer_cast<BarracksData>(mBuildingData);
}

void TrainingBuilding::Upgrade() {
  if (!mTrainingBuildingData->trainList.empty()) StopShowing();
  QELBuilding::Upgrade();
}

// Moving the start keeps the part already trained: a troop begun at 1000 and put off by 600 counts
// as begun at 1600.
void TrainingBuilding::Postpone(int seconds) { mTrainingBuildingData->trainStartTime += seconds; }

void TrainingBuilding::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  UpdateLists();
  ContinueTrain();
  home::raiseAchievement(Achievement::BarracksLevel, mLevel);
  PlayerManager::instance()->UpdateRecAchievements({17, 30, 32, 38, 44}, {3, 1, 3, 1, 5}, objectID);
  if (const auto& shared = IntegratedTrainingManager::Instance()->Data()) {
    shared->InitTrainingSettings();
  }
}

void TrainingBuilding::CancelUpgrade() {
  QELBuilding::CancelUpgrade();
  ContinueTrain();
}

void TrainingBuilding::Select() {
  QELBuilding::Select();
  if (mOperateHint) mOperateHint->Clear();
}

void TrainingBuilding::UnSelect() {
  QELBuilding::UnSelect();
  if (State() != STATE_Upgrade) ShowOperateHint();
}

void TrainingBuilding::SetAccState(bool on) {
  if (on == mLastAccState) return;
  QELBuilding::SetAccState(on);
  // What is kept is the state reached, not the one asked for. If a boost could not be shown, the
  // two differ and the next call tries again. The bar is then set anew, since a boost changes when
  // the troop is done.
  mLastAccState = accParticle ? PlayAccParticle(accParticle, on) : on && HasAcc();
  RefreshAccLeftTime();
}

void TrainingBuilding::onFrame() {
  QELBuilding::onFrame();
  UpdateAccStatus();
}

void TrainingBuilding::UpdateLists() {
  mAvailableList.clear();
  mUnavailableList.clear();
}

void TrainingBuilding::ListTroops(QELBarrackType kind) {
  // The qualified call takes the version of this class, which just clears both lists. An override
  // that itself uses ListTroops would otherwise call back without end.
  TrainingBuilding::UpdateLists();
  for (const auto& offer : Conf::ShopItemConfManager::Instance()->cnf_avatars) {
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(offer->m_Id);
    // Offers that are switched off, kinds without a row and those of the other barracks are left
    // out. Of the rest, one with barrackLevel 5 is unavailable at level 4 and available from 5 on.
    if (offer->enable < 1 || !row || row->barrackType != kind) continue;
    (mLevel < row->barrackLevel ? mUnavailableList : mAvailableList).push_back(offer->m_Id);
  }
}

int TrainingBuilding::SumOfQueue(QELBarrackType kind, int Conf::AvatarConf::*each) const {
  // The column to add up is chosen by the caller. Three troops of 20 and two of 30 give 120.
  int sum = 0;
  for (const auto& entry : mTrainingBuildingData->trainList) {
    const Conf::AvatarConf& row = troop(entry->avatar_id);
    if (row.barrackType == kind) sum += row.*each * entry->num();
  }
  return sum;
}

int TrainingBuilding::LeftTimeOfQueue(QELBarrackType kind) const {
  // The sum uses the times of the table, without a boost: a queue of 120 seconds with 15 trained
  // on the bar leaves 105. Without a bar nothing is taken off.
  const bool runs = mTrainingBar && !mTrainingBuildingData->trainList.empty();
  return SumOfQueue(kind, &Conf::AvatarConf::trainingTime) -
         (runs ? mTrainingBar->trainedTime() : 0);
}

void TrainingBuilding::Train(int avatarID) {
  auto& queue = mTrainingBuildingData->trainList;
  // Each kind has one entry, so ordering a kind that is already queued raises its count where it
  // stands instead of adding to the end.
  const auto queued = std::find_if(queue.begin(), queue.end(), [avatarID](const auto& entry) {
    return entry->avatar_id == avatarID;
  });
  if (queued == queue.end()) {
    const auto entry = std::make_shared<ArmyData>();
    entry->avatar_id = avatarID;
    entry->num(1);
    queue.push_back(entry);
  } else {
    (*queued)->num((*queued)->num() + 1);
  }
  // Does nothing while a troop is in the making or waits for room, as mCurTrainID is then set.
  StartTrain(0, true);
  Dirty(true);
}

bool TrainingBuilding::CancelTrain(int avatarID) {
  auto& queue = mTrainingBuildingData->trainList;
  const auto queued = std::find_if(queue.begin(), queue.end(), [avatarID](const auto& entry) {
    return entry->avatar_id == avatarID;
  });
  if (queued == queue.end()) return false;
  (*queued)->num((*queued)->num() - 1);
  if ((*queued)->num() < 1) {
    queue.erase(queued);
    // The training is dropped only when the last of the kind in the making goes; with others left,
    // the bar runs on for one of them. Unless mCurTrainID were cleared, the StartTrain below would
    // not begin the next kind.
    if (mCurTrainID == avatarID) {
      mCurTrainID = ID_None;
      mTrainingBuildingData->buffered = false;
      if (mTrainingBar) mTrainingBar->Clear();
    }
  }
  ShowWork(false);
  StartTrain(0, true);
  Dirty(true);
  return true;
}

// Moves the first of the queue into a camp; false when none has room for it.
bool TrainingBuilding::PlaceFirst(TrainState state) {
  auto& queue = mTrainingBuildingData->trainList;
  // The queue must not be empty here; the callers test that first.
  const std::shared_ptr<ArmyData> first = queue.front();
  const Ref<BuildSceneManager> scene = BuildMgr();
  const bool placed = scene && scene->CompleteTrain(first->avatar_id, birthPoint(), state);
  // The count falls only once a camp has taken the troop. Otherwise the troop stays first and
  // mCurTrainID keeps its kind, so that StartTrain does not train it a second time. Setting
  // trainStartTime for the next is left to the callers.
  mTrainingBuildingData->buffered = !placed;
  mCurTrainID = placed ? ID_None : QELObjectID(first->avatar_id);
  Dirty(true);
  if (!placed) return false;
  first->num(first->num() - 1);
  if (first->num() < 1) queue.erase(queue.begin());
  return true;
}

void TrainingBuilding::TrainFinishNow() {
  if (!BuildMgr()) return;
  // Each round places one troop. With five queued and room for three, two stay, buffered is set
  // and the hint tells of the wait.
  while (!mTrainingBuildingData->trainList.empty() && PlaceFirst(TrainState::Online)) {
  }
  if (mTrainingBar) mTrainingBar->Clear();
  ShowWork(false);
  ShowOperateHint();
}

void TrainingBuilding::CompleteTrain() {
  const BarracksData& record = *mTrainingBuildingData;
  if (record.trainList.empty()) return;
  if (const Ref<TrainingUI> panel = QuvGameManager::instance()->realTrainUI) {
    panel->mNeedUpdate = true;
  }
  const int start = record.trainStartTime;
  const int end = start + GetTrainingTime(troop(record.trainList.front()->avatar_id), start);
  // TrainOffline dates each further troop from the end of the one before, whereas the StartTrain
  // below dates the next from now and would lose the time since. A troop that waits for room is
  // exempt, as its end is long past.
  if (!record.buffered && ProductiveManager::EndedInSleep(end)) {
    StopShowing();
    ShowWork(false);
    return TrainOffline();
  }
  const bool placed = PlaceFirst(TrainState::Online);
  ShowWork(false);
  if (placed && !record.trainList.empty()) return StartTrain(0, true);
  if (mTrainingBar) mTrainingBar->Clear();
  ShowOperateHint();
}

void TrainingBuilding::CheckTrainBuffer() {
  // Tries again to place the troop that waits; during an upgrade it goes on waiting.
  if (State() != STATE_Upgrade && mTrainingBuildingData->buffered) CompleteTrain();
}

int TrainingBuilding::GetTrainingTime(const Conf::AvatarConf& army, int startTime) const {
  return ProductiveManager::GetTrainTime(startTime, army.trainingTime, GetAccRatio(startTime),
                                         AccData().get());
}

// A left top of {10, 20} gives {16, 23}.
MapPos TrainingBuilding::birthPoint() const { return mOldColliderRect.leftTop + MapPos{6, 3}; }

// Begins with the first of the queue, unless one is in training. A forced start is written down as
// if the part that is done had just been trained.
void TrainingBuilding::StartTrain(int leftTime, bool force) {
  if (mTrainingBuildingData->trainList.empty() || mCurTrainID != ID_None) return;
  mCurTrainID = QELObjectID(mTrainingBuildingData->trainList.front()->avatar_id);
  const Conf::AvatarConf& row = troop(mCurTrainID);
  if (leftTime == 0 || force) {
    // A leftTime of 0 stands for the whole time. With 60 seconds of training at 1000, that records
    // a start at 1000, while a forced rest of 25 records 965, as if 35 had passed. An unforced
    // rest leaves the record alone, since it was worked out from it.
    if (leftTime == 0) leftTime = row.trainingTime;
    mTrainingBuildingData->trainStartTime = serverNow() + leftTime - row.trainingTime;
    Dirty(true);
  }
  if (!mTrainingBar) mTrainingBar = add<TrainingBar>();
  mTrainingBar->Init(mUIYOffset, leftTime, row.trainingTime, row.name);
  // The bar began with the times of the table; this corrects its end for a boost and needs the
  // kind and the start set above.
  RefreshAccLeftTime();
  if (mOperateHint) mOperateHint->Clear();
  ShowWork(true);
}

void TrainingBuilding::TrainOffline() {
  if (!BuildMgr() || State() == STATE_Upgrade) return;
  BarracksData& record = *mTrainingBuildingData;
  mCurTrainID = ID_None;
  bool room = true;
  // A troop that waited for room held up the queue, so the next begins now and not at the recorded
  // start.
  if (record.buffered && !record.trainList.empty()) {
    room = PlaceFirst(TrainState::Offline);
    if (room) record.trainStartTime = serverNow();
  }
  // Each troop begins where the one before it ended. Take three of 60 seconds, begun at 1000 and
  // looked at in 1150, without a boost: the ends 1060 and 1120 are past, so two are placed, and
  // the third, due at 1180, starts with 30 left. In the first round the start is not forced, as
  // the record already holds it.
  for (bool finished = false; room && !record.trainList.empty(); finished = true) {
    const Conf::AvatarConf& row = troop(record.trainList.front()->avatar_id);
    const int end = record.trainStartTime + GetTrainingTime(row, record.trainStartTime);
    if (serverNow() < end) {
      StartTrain(row.trainingTime + record.trainStartTime - serverNow(), finished);
      return;
    }
    // Without room the loop ends: the troop is marked as waiting, and those behind it gain no
    // time.
    room = PlaceFirst(TrainState::Offline);
    if (room) record.trainStartTime = end;
  }
  ShowOperateHint();
}

void TrainingBuilding::ContinueTrain() {
  // What has shortened the upgrade while the player was away has not told the queue.
  int& start = mTrainingBuildingData->trainStartTime;
  // A start put off to 1600 would, at 1300, give a troop of 60 seconds 360 to go; it now begins at
  // 1300. A start already past keeps its progress.
  start = std::min(start, serverNow());
  Dirty(true);
  TrainOffline();
}

void TrainingBuilding::RefreshAccLeftTime() {
  if (mCurTrainID == ID_None || !mTrainingBar) return;
  const auto boost = AccData();
  const int ratio = boost ? Conf::RatioAttribute::GetRatio(mAccType) : 1;
  // Reckoned from the recorded start and not from what the bar shows, so that repeated calls do
  // not add up.
  mTrainingBar->ReinitEndTime(ProductiveManager::GetLeftTime(
      mTrainingBuildingData->trainStartTime, troop(mCurTrainID).trainingTime, ratio, boost.get()));
}

void TrainingBuilding::ShowWork(bool works) {
  auto* anim = dynamic_cast<ProductAnim*>(mAnim.get());
  if (anim) works ? anim->SetProdect() : anim->SetIdle();
}

void TrainingBuilding::ShowOperateHint() {
  if (operateState() != OperateState::Static) return;
  if (!mOperateHint) mOperateHint = add<OperateHint>();
  // The second case relies on PlaceFirst, which keeps mCurTrainID set for a troop without room.
  // While one is still in the making, the hint is left as it is.
  if (mCurTrainID == ID_None) {
    mOperateHint->Init(mUIYOffset, "OH_TRAIN");
  } else if (mTrainingBuildingData->buffered) {
    mOperateHint->Init(mUIYOffset, "!!!");
  }
}
