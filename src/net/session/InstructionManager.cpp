/*
 * Builds the entries of the action log and keeps them in the order of the actions until an upload
 * takes them. The Add methods fill an entry and pass it to AddInstruction, which appends and
 * announces it. Training first looks for an open entry to join, and other actions may close such
 * entries. TakeAll empties the log and returns the way back for a refused upload.
 */
#include "net/session/InstructionManager.h"

#include "core/json/JsonDataReflector.h"
#include "game/player/StatisticsLog.h"
#include "net/session/BsInstruction.h"
#include "net/session/SnsGlobal.h"

namespace Sns {

DESCRIBE(InstructionManager) {}

namespace {

using Act = StatisticsLog_USE_RESOURCE_WHERE_LIST;

// Sets what all kinds share. Without a SnsGlobal there is no server time and ts stays 0.
template <class T>
std::shared_ptr<T> entry(int act, int res, int num) {
  const auto made = std::make_shared<T>();
  made->action = act;
  made->type = res;
  made->amount = num;
  if (const SnsGlobal* global = SnsGlobal::instance()) made->ts = global->GetIntServerTime();
  return made;
}

// Null for other kinds of entries and for training that is closed to further troops.
TrainInstruction* openTraining(const std::shared_ptr<BsInstruction>& inst) {
  const auto train = dynamic_cast<TrainInstruction*>(inst.get());
  return train && train->CanAppend() ? train : nullptr;
}

}  // namespace

void InstructionManager::AddBuildOrUpgradeInst(int act, int bid, int blv, int uid, int res,
                                               int num) {
  const auto inst = entry<BuildOrUpradeInstruction>(act, res, num);
  inst->bid = bid;
  inst->blv = blv;
  inst->uid = uid;
  AddInstruction(inst);
}

void InstructionManager::AddBuildInst(int bid, int blv, int uid, int res, int num) {
  AddBuildOrUpgradeInst(int(Act::BuyBuilding), bid, blv, uid, res, num);
}

void InstructionManager::AddUpgradeInst(int bid, int blv, int uid, int res, int num) {
  AddBuildOrUpgradeInst(int(Act::UpgradeBuilding), bid, blv, uid, res, num);
}

// Logged under the same action as a cancelled upgrade.
void InstructionManager::AddCancelBuildInst(int bid, int blv, int uid, int res, int num) {
  AddBuildOrUpgradeInst(int(Act::CancelUpgrade), bid, blv, uid, res, num);
}

void InstructionManager::AddCancelUpgradeInst(int bid, int blv, int uid, int res, int num) {
  AddBuildOrUpgradeInst(int(Act::CancelUpgrade), bid, blv, uid, res, num);
}

void InstructionManager::AddResearchInstEx(int act, int bid, int uid, int aid, int blv, int alv,
                                           int res, int num) {
  const auto inst = entry<ResearchInstruction>(act, res, num);
  inst->bid = bid;
  inst->uid = uid;
  inst->aid = aid;
  inst->blv = blv;
  inst->alv = alv;
  AddInstruction(inst);
}

// Here blv comes before aid, in research and training after it. All are int, so the compiler does
// not notice a swap. Hurrying the army closes the open training of this uid only: with 7 hurried,
// entries of 8 can still grow.
void InstructionManager::AddAccelerateInstEx(int act, int bid, int uid, int blv, int aid, int alv,
                                             int res, int num) {
  if (act == int(Act::AccelerateArmy)) {  // later training is not part of what was hurried
    for (const auto& inst : mInsts) {
      TrainInstruction* train = openTraining(inst);
      if (train && train->uid == uid) train->CanAppend(false);
    }
  }
  const auto inst = entry<AccelerateInstruction>(act, res, num);
  inst->bid = bid;
  inst->uid = uid;
  inst->blv = blv;
  inst->aid = aid;
  inst->alv = alv;
  AddInstruction(inst);
}

// Two trainings that cost 50 each and agree in action, troop, building and resource become one
// entry with amount 100 and repeat 2. The levels are not compared; the entry keeps those of the
// first. Joining returns early, so mActDlg hears of the first training only.
void InstructionManager::AddTrainInstEx(int act, int bid, int uid, int aid, int blv, int alv,
                                        int res, int num, bool canAppend) {
  for (const auto& inst : mInsts) {
    TrainInstruction* train = canAppend ? openTraining(inst) : nullptr;
    if (!train || train->action != act || train->aid != aid || train->bid != bid ||
        train->type != res || train->uid != uid) {
      continue;
    }
    train->amount += num;
    ++train->repeat;
    return;
  }
  // Nothing fitted, so whatever was open is closed: training A, B and A again gives three entries,
  // which keeps their order. Entries of other kinds, such as a collection, do not come between.
  // canAppend concerns this call alone; the new entry is open to the next one.
  for (const auto& inst : mInsts) {
    if (TrainInstruction* train = openTraining(inst)) train->CanAppend(false);
  }
  const auto inst = entry<TrainInstruction>(act, res, num);
  inst->bid = bid;
  inst->uid = uid;
  inst->aid = aid;
  inst->blv = blv;
  inst->alv = alv;
  AddInstruction(inst);
}

void InstructionManager::StartTrainArmy(int bid, int uid, int aid, int blv, int alv, int res,
                                        int num) {
  AddTrainInstEx(int(Act::TrainArmy), bid, uid, aid, blv, alv, res, num, true);
}

// Its action is not that of StartTrainArmy, so it does not join the training but ends it for
// further troops.
void InstructionManager::CancelTrainArmy(int bid, int uid, int aid, int blv, int alv, int res,
                                         int num) {
  AddTrainInstEx(int(Act::CancelArmy), bid, uid, aid, blv, alv, res, num, true);
}

void InstructionManager::FromTrainListToCamp(int bid, int uid, int aid, int blv, int alv, int res,
                                             int num) {
  AddTrainInstEx(int(Act::CompleteTrainArmy), bid, uid, aid, blv, alv, res, num, true);
}

void InstructionManager::RemoveFromCamp(int bid, int uid, int aid, int blv, int alv, int res,
                                        int num) {
  AddTrainInstEx(int(Act::DeleteTraindArmy), bid, uid, aid, blv, alv, res, num, true);
}

void InstructionManager::FromCompleteListToCamp(int bid, int uid, int aid, int blv, int alv,
                                                int res, int num) {
  AddTrainInstEx(int(Act::MoveTrainedArmy), bid, uid, aid, blv, alv, res, num, true);
}

void InstructionManager::FromTrainListToCompleteList(int bid, int uid, int aid, int blv, int alv,
                                                     int res, int num) {
  AddTrainInstEx(int(Act::TrainedArmyToCompleteList), bid, uid, aid, blv, alv, res, num, true);
}

void InstructionManager::RemoveFromCompleteList(int bid, int uid, int aid, int blv, int alv,
                                                int res, int num) {
  AddTrainInstEx(int(Act::CancelCompleteArmy), bid, uid, aid, blv, alv, res, num, true);
}

// cid is stored as bid, the key that the other entries use for the kind of building.
void InstructionManager::AddCollectInstEx(int act, int level, int cid, int uid, int res, int num) {
  const auto inst = entry<CollectInstruction>(act, res, num);
  inst->bid = cid;
  inst->uid = uid;
  inst->level = level;
  AddInstruction(inst);
}

void InstructionManager::AddCollectInst(int level, int cid, int uid, int res, int num) {
  AddCollectInstEx(int(Act::CollectResource), level, cid, uid, res, num);
}

void InstructionManager::AdReloadInstEx(int act, int level, int cid, int uid, int res, int num) {
  const auto inst = entry<ReloadInstruction>(act, res, num);
  inst->bid = cid;
  inst->uid = uid;
  inst->level = level;
  AddInstruction(inst);
}

void InstructionManager::AddSearchInst(int res, int num) {
  AddInstruction(entry<SearchInstruction>(int(Act::FindOpponent), res, num));
}

// The entry itself always counts as BuyExchangeRes; act, the action that the resources were bought
// for, goes to subAction.
void InstructionManager::AddExchangeInstEx(int act, int gem, int by, int uid, int res, int num) {
  const auto inst = entry<ExchangeInstruction>(int(Act::BuyExchangeRes), res, num);
  inst->subAction = act;
  inst->gem = gem;
  inst->by = by;
  inst->uid = uid;
  AddInstruction(inst);
}

// Bought for no other action, so action and subAction are the same.
void InstructionManager::AddExchangeInst(int gem, int by, int uid, int res, int num) {
  AddExchangeInstEx(int(Act::BuyExchangeRes), gem, by, uid, res, num);
}

// Appended before it is announced, so that a listener that looks at the log finds the entry there.
void InstructionManager::AddInstruction(const std::shared_ptr<BsInstruction>& inst) {
  mInsts.push_back(inst);
  mActDlg(inst);
}

// Leaves the log as it is; only TakeAll and Clear empty it.
JsonList InstructionManager::Instructions() const {
  JsonList list;
  for (const auto& inst : mInsts) {
    list.push_back(VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(inst));
  }
  return list;
}

// The log is emptied right here, not when the result is called, so later training starts a new
// entry. Giving back puts the taken entries in front of the first one that is later than their
// first: taken from 100 on, they go between 90 and 120. An empty take has no first entry, hence
// the early return. The result may run only once, as it would insert the same entries again.
Action InstructionManager::TakeAll() {
  return {this, [this, taken = std::exchange(mInsts, {})] {
            if (taken.empty()) return;
            // Several uploads may give back, in any order: the log stays in that of the actions.
            const auto later = std::ranges::find_if(
                mInsts, [&](const auto& one) { return one->ts > taken.front()->ts; });
            mInsts.insert(later, taken.begin(), taken.end());
          }};
}

}  // namespace Sns
