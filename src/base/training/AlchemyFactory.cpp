/*
 * Runs a building that makes spells one after another. trainList is the queue, alchemyList the
 * finished stock, and trainStartTime the second at which the head of the queue began. onFrame
 * finishes the head when its time is over, TrainOffline catches up on time that passed unwatched,
 * and both move spells to the stock through CompleteAlchemy and show the next one through
 * StartTraining. sContinualWhenUpgrade decides whether the queue runs on during an upgrade. The
 * lists live in mSvData, which Init or ConfirmBuild sets, so one of these has to come before any
 * change to the queue.
 */
#include "base/training/AlchemyFactory.h"

#include <numeric>

#include "base/resources/ProductiveManager.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "battle/units/ArmyData.h"
#include "config/buildings/BarrackConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/buildings/BarracksData.h"
#include "game/buildings/OperateType.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/above_objects/OperateHint.h"
#include "ui/above_objects/TrainingBar.h"

DESCRIBE(AlchemyFactory, QELBuilding) { PARTS(mCrystalRoot, mCrystalSp, mCfxms); }

namespace {

using Entries = AlchemyFactory::ArmyList;

// Throws for a kind without a row, so callers can use the result without a check.
const Conf::MagicBaseConf& spell(int kind) {
  const auto row = Conf::MagicConfManager::Instance()->GetData(QELObjectID(kind));
  if (!row) throw std::runtime_error("the table has no spell " + enumText(QELObjectID(kind)));
  return *row;
}

std::shared_ptr<ArmyData> find(const Entries& entries, int kind) {
  const auto found = std::find_if(entries.begin(), entries.end(),
                                  [kind](const auto& entry) { return entry->avatar_id == kind; });
  return found == entries.end() ? nullptr : *found;
}

// A new entry starts at the end of the queue with the level the player has now; an existing one
// keeps its place and level.
std::shared_ptr<ArmyData> findOrAdd(Entries& entries, int kind) {
  if (const auto found = find(entries, kind)) return found;
  const auto entry = std::make_shared<ArmyData>();
  entry->avatar_id = kind;
  entry->level = player().GetSoldierLevel(kind);
  entries.push_back(entry);
  return entry;
}

void change(const std::shared_ptr<ArmyData>& entry, int by) { entry->num(entry->num() + by); }

void removeEmpty(Entries& entries) {
  std::erase_if(entries, [](const auto& entry) { return entry->num() < 1; });
}

int sum(const Entries& entries) {
  return std::accumulate(entries.begin(), entries.end(), 0,
                         [](int all, const auto& entry) { return all + entry->num(); });
}

}  // namespace

// Returns a reference, so the same call reads the switch and sets it. It applies to all spell
// factories at once and starts as true.
bool& AlchemyFactory::sContinualWhenUpgrade() {
  struct On {
    bool value = true;
  };
  static Static<On> on;
  return on->value;
}

void AlchemyFactory::Clear() {
  QELBuilding::Clear();
  StopShowing();
}

void AlchemyFactory::StopShowing() {
  // Without a current spell, ShowOperateHint may ask the player to train again.
  mCurTrainID = ID_None;
  if (mTrainingBar) mTrainingBar->Clear();
  if (mOperateHint) mOperateHint->Clear();
}

void AlchemyFactory::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto& levels = Conf::BuildingConfManager::Instance()->alchemy->upgradeData;
  // A building still at level 0 takes the space of level 1, as the table is asked for no lower
  // row.
  mHousingSpace = levels.level(std::max(mLevel, 1))->housingSpace;
}

void AlchemyFactory::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  mSvData = std::dynamic_pointer_cast<AlchemyData>(data);
  if (!mSvData) throw std::runtime_error("the record of a spell factory is of another kind");
  // Needs mSvData, so it comes after the cast and its check.
  TrainOffline();
  UpdateLists();
}

void AlchemyFactory::StateDestory(int senderID) {
  QELBuilding::StateDestory(senderID);
  HideTrainingEffect();
}

void AlchemyFactory::StateReplayDestroy(QELMessage* message) {
  QELBuilding::StateReplayDestroy(message);
  HideTrainingEffect();
}

void AlchemyFactory::Reset() {
  QELBuilding::Reset();
  TrainOffline();
}

// What is in the making makes room for the bar of the upgrade.
void AlchemyFactory::StateUpgrade() {
  QELBuilding::StateUpgrade();
  // The base call may leave the building in another state, so the state is asked again.
  // TrainOffline then sets up the bar once more at its lower place.
  if (State() == STATE_Upgrade && curUnitNum() > 0) TrainOffline();
}

void AlchemyFactory::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  mSvData = std::dynamic_pointer_cast<AlchemyData>(mBuildingData);
  UpdateLists();
}

void AlchemyFactory::Upgrade() {
  // Only a queue that pauses has its bar and hint taken away; one that runs on keeps them.
  if (!sContinualWhenUpgrade() && !mSvData->trainList.empty()) StopShowing();
  QELBuilding::Upgrade();
}

void AlchemyFactory::Postpone(int seconds) {
  // onFrame doesn't check for an upgrade, so a pause works by moving the start. With a start at
  // 1000, a spell of 300 seconds and 600 to wait, the end moves from 1300 to 1900.
  if (!sContinualWhenUpgrade()) mSvData->trainStartTime += seconds;
}

void AlchemyFactory::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  // The available spells depend on mLevel, so they are sorted again after the base class has
  // finished the upgrade and before training goes on.
  UpdateLists();
  ContinueTrain();
}

void AlchemyFactory::CancelUpgrade() {
  QELBuilding::CancelUpgrade();
  ContinueTrain();
}

void AlchemyFactory::Select() {
  QELBuilding::Select();
  if (mOperateHint) mOperateHint->Clear();
}

void AlchemyFactory::UnSelect() {
  QELBuilding::UnSelect();
  if (State() != STATE_Upgrade) ShowOperateHint();
}

QELBuilding::OperateList AlchemyFactory::OperateCodes() {
  InitBaseCode();
  // Outside the home base only the basic buttons are offered.
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  AddOperateCode(OPERATE_MagicTrain);
  return mOps;
}

void AlchemyFactory::onFrame() {
  QELBuilding::onFrame();
  if (!mSvData || mSvData->trainList.empty()) return;
  frameTime += Clock::frameTime();
  // The queue is looked at about once a second, not in every frame.
  if (frameTime < 1) return;
  frameTime = 0;
  const int head = mSvData->trainList.front()->avatar_id, start = mSvData->trainStartTime;
  // The length can differ from the table's, since the acceleration of the building goes into it.
  const int end = start + ProductiveManager::GetTrainTime(start, spell(head).trainingTime(),
                                                          CurAccRatio(), AccData().get());
  if (end > serverNow()) return;
  CompleteAlchemy(head, true);
  if (mSvData->trainList.empty()) return;
  const std::shared_ptr<ArmyData> next = mSvData->trainList.front();
  // 0 lets the next spell begin now with its full time.
  int left = 0;
  if (ProductiveManager::EndedInSleep(end)) {
    // If the last one ended while the game slept, the next began at that end, not now. With an end
    // at 1000, 300 seconds to make and a clock at 1100, 200 are left. At least 1 is passed,
    // because 0 would begin it anew.
    mSvData->trainStartTime = end;
    left = std::max(1, end + spell(next->avatar_id).trainingTime() - serverNow());
  }
  StartTraining(next, left);
}

const AlchemyFactory::ArmyList& AlchemyFactory::AlchemyList() const {
  static const ArmyList none;
  return mSvData ? mSvData->alchemyList : none;
}

int AlchemyFactory::curHoursed() const { return sum(AlchemyList()); }

int AlchemyFactory::curUnitNum() const { return mSvData ? sum(mSvData->trainList) : 0; }

int AlchemyFactory::totalTime() const {
  if (!mSvData || mSvData->trainList.empty()) return 0;
  // The part of the head that is already done is taken off: two spells of 300 seconds with 100
  // gone leave 500.
  int time = mTrainingBar ? -mTrainingBar->trainedTime() : 0;
  for (const auto& entry : mSvData->trainList) {
    time += spell(entry->avatar_id).trainingTime() * entry->num();
  }
  return time;
}

bool AlchemyFactory::IsArmyFull(int objectID, const Conf::MagicBaseConf& magic) {
  int held = 0;
  // Spells in stock and in the queue count together. With a limit of 3, two in stock leave room
  // for one more, but with another in the queue the answer is yes and the player gets the red tip.
  for (const ArmyList* list : {&mSvData->alchemyList, &mSvData->trainList}) {
    if (const auto entry = find(*list, objectID)) held += entry->num();
  }
  if (held + 1 <= magic.maxBuild) return false;
  showRedTip(Conf::LangMappingKeys::WM_Magic_Limit_Warning());
  return true;
}

void AlchemyFactory::Train(int objectID) {
  const auto entry = findOrAdd(mSvData->trainList, objectID);
  change(entry, 1);
  // Only the first spell of its kind can need a start. Adding more to an entry under way must not
  // set its clock back.
  if (entry->num() == 1) StartTraining(entry, 0);
  Dirty(true);
}

// Only the head of the queue is in the making; 0 left begins it anew.
void AlchemyFactory::StartTraining(const std::shared_ptr<ArmyData>& entry, int left) {
  if (mSvData->trainList.empty() || mSvData->trainList.front() != entry) return;
  const Conf::MagicBaseConf& magic = spell(entry->avatar_id);
  mCurTrainID = QELObjectID(entry->avatar_id);
  if (left == 0) {
    mSvData->trainStartTime = serverNow();
    left = magic.trainingTime();
    Dirty(true);
  }
  if (!mTrainingBar) mTrainingBar = add<TrainingBar>();
  // An upgrade has a bar of its own, so this one moves down while both are shown.
  const bool lowered = sContinualWhenUpgrade() && State() == STATE_Upgrade;
  mTrainingBar->Init(mUIYOffset - (lowered ? sTrainingBarOffy : 0), left, magic.trainingTime(),
                     magic.name);
  if (mOperateHint) mOperateHint->Clear();
  ShowTrainingEffect(mCurTrainID);
}

bool AlchemyFactory::CancelTrain(int objectID) {
  const auto entry = find(mSvData->trainList, objectID);
  if (!entry) return false;
  change(entry, -1);
  // The local pointer keeps the entry alive after it leaves the list, so its number can still be
  // read below.
  removeEmpty(mSvData->trainList);
  HideTrainingEffect();
  if (mSvData->trainList.empty()) {
    if (mTrainingBar) mTrainingBar->Clear();
  } else if (entry->num() < 1) {
    StartTraining(mSvData->trainList.front(), 0);
  }
  Dirty(true);
  return true;
}

void AlchemyFactory::TrainFinishNow() {
  // Walks a copy and leaves empty entries in place, so that completing spells doesn't disturb the
  // loop.
  for (const auto& entry : ArmyList(mSvData->trainList)) {
    while (entry->num() > 0) CompleteAlchemy(entry->avatar_id, false);
  }
  mSvData->trainList.clear();
  StopShowing();
  // Comes last, because CompleteAlchemy switches the effect on again as long as the list has
  // entries, even empty ones.
  HideTrainingEffect();
}

bool AlchemyFactory::DestroyMagic(int objectID) {
  const auto entry = find(mSvData->alchemyList, objectID);
  if (!entry) return false;
  change(entry, -1);
  removeEmpty(mSvData->alchemyList);
  Dirty(true);
  return true;
}

void AlchemyFactory::UpdateLists() {
  mAvailableList.clear();
  mUnavailableList.clear();
  // A spell is available from its alchemyLevel on: one that asks for 3 is unavailable at level 2
  // and available at 3.
  for (const auto& magic : Conf::MagicConfManager::Instance()->ExistMagicConfs()) {
    (mLevel < magic->alchemyLevel ? mUnavailableList : mAvailableList)
        .push_back(QELObjectID(magic->id));
  }
}

// Entries that have become empty stay in the queue while somebody walks it.
void AlchemyFactory::CompleteAlchemy(int objectID, bool remove) {
  // The kind has to be in the queue; the result of find is used without a check.
  change(find(mSvData->trainList, objectID), -1);
  if (remove) removeEmpty(mSvData->trainList);
  change(findOrAdd(mSvData->alchemyList, objectID), 1);
  Dirty(true);
  if (const Ref<QuvGameManager> game = QuvGameManager::instance(); game && game->magicTrainUI) {
    // Tells the training window after both lists have changed, so it sees the new numbers.
    game->magicTrainUI->OnCompleteTrain(this);
  }
  if (mSvData->trainList.empty()) {
    HideTrainingEffect();
    ShowOperateHint();
  } else {
    ShowTrainingEffect(mCurTrainID);
  }
}

void AlchemyFactory::TrainOffline() {
  const bool paused = State() == STATE_Upgrade && !sContinualWhenUpgrade();
  if (!QELCamera::ActiveScene() || paused) return;
  if (mSvData->trainList.empty()) {
    ShowOperateHint();
    return;
  }
  int start = mSvData->trainStartTime;
  for (const auto& entry : ArmyList(mSvData->trainList)) {
    const int each = spell(entry->avatar_id).trainingTime();
    // Completes as many spells as fit into the time gone by and moves the start along. With a
    // start at 1000, 300 seconds each and a clock at 1700, two are done, the start becomes 1600
    // and 200 seconds remain.
    for (; entry->num() > 0 && start + each <= serverNow(); start += each) {
      CompleteAlchemy(entry->avatar_id, false);
    }
    // Later entries have to wait for this one, so the rest of the queue is left alone.
    if (entry->num() > 0) break;
  }
  mSvData->trainStartTime = start;
  // Only now are the empty entries dropped, which makes the unfinished one the head.
  removeEmpty(mSvData->trainList);
  Dirty(true);
  if (!mSvData->trainList.empty()) {
    const auto& head = mSvData->trainList.front();
    StartTraining(head, start + spell(head->avatar_id).trainingTime() - serverNow());
    return;
  }
  if (mTrainingBar) mTrainingBar->Clear();
  HideTrainingEffect();
  ShowOperateHint();
}

void AlchemyFactory::ContinueTrain() {
  if (!sContinualWhenUpgrade()) {
    // After a pause the start may lie in the future. When an upgrade is cancelled at 1200 with the
    // start moved to 1600, the spell begins at 1200 instead of waiting.
    mSvData->trainStartTime = std::min(mSvData->trainStartTime, serverNow());
    Dirty(true);
  }
  TrainOffline();
}

void AlchemyFactory::ShowTrainingEffect(int objectID) {
  if (objectID == ID_None || !mCrystalRoot) return;
  mCrystalRoot->active(true);
  mCfxms->active(true);
  // The picture bears the name of the spell without its TMID_ part.
  mCrystalSp->picture = text::replace(enumText(QELObjectID(objectID)), "TMID_", "");
}

void AlchemyFactory::HideTrainingEffect() {
  if (mCrystalRoot) mCrystalRoot->active(false);
  if (mCfxms) mCfxms->active(false);
}

void AlchemyFactory::ShowOperateHint() {
  if (operateState() != OperateState::Static) return;
  if (!mOperateHint) mOperateHint = add<OperateHint>();
  if (sContinualWhenUpgrade() && State() == STATE_Upgrade) return;
  // A full stock comes before the call to train, so only one of the two hints is shown.
  if (curHoursed() >= mHousingSpace) {
    mOperateHint->Init(mUIYOffset, "!!!");
  } else if (mCurTrainID == ID_None) {
    mOperateHint->Init(mUIYOffset, "OH_TRAIN");
  }
}
