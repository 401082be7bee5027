/*
 * Turns what the player does into mission progress and decides which missions are on offer. The
 * Set methods for buildings, training, battles and research pick the rows concerned and hand a new
 * value to SetMission, which marks the mission as dirty and tells its observers. SetActiveMissions
 * builds the list on offer from the table, counts buildings and housed troops anew, and sorts it.
 * A claim rebuilds that list, because it removes one mission and may open others.
 */
#include "tutorial/QelTutorialData.h"

#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/MilitaryCamp.h"
#include "game/scenes/QELCamera.h"
#include "tutorial/QelTutorialConfManager.h"
#include "tutorial/QelTutorialManager.h"

namespace QelTut {

using Mission = QelTutorialData::Mission;

DESCRIBE(QelMissionData) { FIELDS(id, progress, is_picked); }

DESCRIBE(IMissionDataObserver) {}

DESCRIBE(QelTutorialData) { FIELDS(missions); }

static std::string name(TutCategory category) { return enumText(category); }

std::shared_ptr<QelTutorialConf> QelMissionData::Conf() const {
  // A row that is not found is looked for again at the next call; one that is found stays with the
  // mission.
  if (!mConf) mConf = QelTutorialConfManager::Instance()->GetConf(id);
  return mConf;
}

bool QelMissionData::IsCompleted() const {
  const auto row = Conf();
  // A mission without a row is never complete, whatever its progress.
  return row && progress >= row->complete_val;
}

const std::shared_ptr<Gof::QelObserverProxy>& QelMissionData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void QelMissionData::Notify() { Observer()->OnDataChanged(); }

Mission QelTutorialData::SetMission(const std::string& id, int progress, int picked) {
  const Mission mission = FindAndNewMission(id);
  // A claimed mission is final, so late progress is dropped here without a notice.
  if (mission->is_picked >= 1) return mission;
  const bool changes = mission->progress != progress || mission->is_picked != picked;
  mission->progress = progress;
  mission->is_picked = picked;
  // Callers repeat the same values often, as each recount does; without this test every recount
  // would upload and redraw unchanged missions.
  if (changes) {
    mission->IsDirty(true);
    mission->Notify();
    OnMissionDataChanged(mission);
  }
  // Recounts pass on the is_picked of an unclaimed mission, so they don't get here; otherwise
  // SetActiveMissions would call itself through SetMission.
  if (picked > 0) {
    SetActiveMissions();
    Notify();
  }
  return mission;
}

void QelTutorialData::OnMissionDataChanged(const Mission& mission) {
  std::erase_if(mDataObservers, [](const auto& observer) { return !observer; });
  // Completion lowers the weight of a mission, so the list is put in order before the observers
  // read it.
  if (mission->IsCompleted() && mActMissions) SortActionMission(*mActMissions);
  // The copy lets an observer add or remove itself while it is being told. The latest one added
  // comes first, and each is tested again because an earlier one may have destroyed it.
  const std::vector<Ref<IMissionDataObserver>> observers(mDataObservers.rbegin(),
                                                         mDataObservers.rend());
  for (const auto& observer : observers) {
    if (observer) observer->OnMissionDataChanged(mission);
  }
}

Mission QelTutorialData::SetPickMission(const std::string& id) {
  const Mission known = FindMission(id);
  if (!known) return nullptr;
  SetMission(id, known->progress, 1);
  // SetMission has just marked the claim as a change, so this must come after it.
  known->IsDirty(false);  // the server knows it already
  return known;
}

Mission QelTutorialData::FindMission(const std::string& id) {
  const auto found =
      std::ranges::find_if(missions, [&](const Mission& mission) { return mission->id == id; });
  return found == missions.end() ? nullptr : *found;
}

Mission QelTutorialData::FindAndNewMission(const std::string& id) {
  if (const Mission known = FindMission(id)) return known;
  // A new mission starts with progress 0 and is not dirty, so it is uploaded only after a change.
  missions.push_back(std::make_shared<QelMissionData>());
  missions.back()->id = id;
  return missions.back();
}

const std::vector<Mission>& QelTutorialData::ActiveMissions() {
  if (!mActMissions) SetActiveMissions();
  // The reference is to a list that SetMission may sort and SetActiveMissions replaces. Loops that
  // change missions therefore run over a copy.
  return *mActMissions;
}

void QelTutorialData::SetActiveMissions() {
  std::vector<Mission> active;
  const Ref<TownCenter> center = QELCamera::instance()->buildSceneManager()->townCenter();
  // Without a town center the level is 0, and only rows with a townlevel of 0 or less are offered.
  const int level = center ? center->level() : 0;
  for (const TutorialType type : {TutorialType::Main, TutorialType::Side}) {
    for (const auto& row : QelTutorialConfManager::Instance()->Missions()) {
      const Mission known = FindMission(row->id);
      const bool isOffered = row->type == enumText(type) && row->townlevel <= level &&
                             (!known || known->is_picked < 1) && IsPreMissionsPicked(*row);
      if (isOffered) active.push_back(FindAndNewMission(row->id));
    }
  }
  // The new list must be in place before the recount: CheckTrainMission reaches ActiveMissions,
  // which would start this method again while there is none. The recount walks the separate copy,
  // because a mission completed on the way sorts the stored list.
  mActMissions = std::make_shared<std::vector<Mission>>(active);
  CheckActiveMissions(active);
  SortActionMission(*mActMissions);
}

std::vector<Mission> QelTutorialData::uploadMissions() {
  std::vector<Mission> changed;
  // The dirty marks are only read here; clearing them is left to the caller.
  std::ranges::copy_if(missions, std::back_inserter(changed),
                       [](const Mission& mission) { return mission->IsDirty(); });
  return changed;
}

bool QelTutorialData::IsPreMissionsPicked(const QelMissionData& mission) {
  const auto row = mission.Conf();
  return row && IsPreMissionsPicked(*row);
}

bool QelTutorialData::IsPreMissionsPicked(const QelTutorialConf& row) {
  for (const std::string& id : {row.pre_mission_1, row.pre_mission_2, row.pre_mission_3,
                                row.pre_mission_4, row.pre_mission_5}) {
    const Mission before = id.empty() ? nullptr : FindMission(id);
    // Completing an earlier mission is not enough, its rewards must be claimed. One that has no
    // record yet counts as unclaimed.
    if (!id.empty() && (!before || before->is_picked < 1)) return false;
  }
  return true;
}

// Main missions first, then those that can be claimed.
void QelTutorialData::SortActionMission(std::vector<Mission>& list) {
  for (const Mission& mission : list) {
    const auto row = mission->Conf();
    // With priority 5, a completed main mission weighs -29995, an open main one -19995, a
    // completed side one -9995 and an open side one 5. The groups stay apart as long as priorities
    // differ by less than 10000. Equal weights keep their present order.
    int weight = row ? row->priority : 0;
    if (row && row->type == enumText(TutorialType::Main)) weight -= 20000;
    if (mission->IsCompleted()) weight -= 10000;
    mission->Weight(weight);
  }
  std::ranges::stable_sort(list, {}, [](const Mission& mission) { return mission->Weight(); });
}

void QelTutorialData::CheckActiveMissions(const std::vector<Mission>& list) {
  for (const Mission& mission : list) {
    const auto row = mission->Conf();
    // A mixed "Build|Upgrade" takes this branch through its second category. Categories not named
    // here have nothing to recount and advance by events alone.
    if (row->category == name(TutCategory::Build) ||
        row->ContainsCategory(name(TutCategory::Upgrade))) {
      CheckBuildOrUpgradeMisssion(mission);
    } else if (row->ContainsCategory(name(TutCategory::Train))) {
      CheckTrainMission(mission);
    }
  }
}

void QelTutorialData::CheckBuildOrUpgradeMisssion(const Mission& dt) {
  const auto row = dt->Conf();
  if (!row || row->TargetId() < 0) return;
  // An empty args_2 asks for level 1, and text that is no number for level 0. With args_2 "3" and
  // buildings of levels 2, 3 and 5, the progress is 2. It is a fresh count, so it can also fall.
  int level = 1;
  if (!row->args_2.empty() && !text::parse(row->args_2, level)) level = 0;
  SetMission(dt->id, QelTutorialManager::Instance()->GetBuildLevelCount(row->TargetId(), level),
             dt->is_picked);
}

void QelTutorialData::SetBuildingMission(int bid, int /*lv*/) {
  auto* const table = QelTutorialConfManager::Instance();
  // Mixed missions are in neither of the exact lists and need the third lookup. The braces copy
  // the lists, so the loop does not depend on the cache.
  for (const auto& rows : {table->GetTutorialsByCategory(name(TutCategory::Build)),
                           table->GetTutorialsByCategory(name(TutCategory::Upgrade)),
                           table->GetTutorialsContainsCategory(name(TutCategory::Upgrade))}) {
    for (const auto& row : rows) {
      // Missions not yet on offer are counted too, and have their progress ready when they appear.
      if (row->TargetId() == bid) CheckBuildOrUpgradeMisssion(FindAndNewMission(row->id));
    }
  }
}

void QelTutorialData::CheckTrainMission(const Mission& dt) {
  if (dt->Conf()->category != name(TutCategory::Train)) return;
  int space = 0;
  for (const auto& camp : QELCamera::instance()->buildSceneManager()->militaryCampList()) {
    space += camp->curHoused();
  }
  SetTrainMission(space);
}

// Never less than before.
void QelTutorialData::SetTrainMission(int space) {
  for (const Mission& mission : std::vector(ActiveMissions())) {
    if (mission->Conf()->category != name(TutCategory::Train)) continue;
    // The raised value carries over to the missions after it: with 30 in use and progress of 45
    // and 20, both end at 45.
    space = std::max(space, mission->progress);
    SetMission(mission->id, space, mission->is_picked);
  }
}

void QelTutorialData::SetTutBattleMission(const std::string& btl) {
  for (const Mission& mission : std::vector(ActiveMissions())) {
    if (mission->Conf()->category != btl) continue;
    // A battle has no partial progress: one call brings the mission to its goal. Only missions on
    // offer at that moment are reached.
    SetMission(mission->id, mission->Conf()->complete_val, mission->is_picked);
  }
}

void QelTutorialData::SetPveMission(const std::string& challengeId) {
  // All rows are searched, not just the active ones, so a challenge met before its mission is
  // offered still counts.
  for (const auto& row : Conf::Rows<QelTutorialConf>(
           QelTutorialConfManager::Instance()->GetTutorialsByCategory(name(TutCategory::PVE)))) {
    if (row->args_1 != challengeId) continue;
    SetMission(row->id, row->complete_val, FindAndNewMission(row->id)->is_picked);
  }
}

void QelTutorialData::SetPvpMission(int score) {
  for (const auto& row : Conf::Rows<QelTutorialConf>(
           QelTutorialConfManager::Instance()->GetTutorialsByCategory(name(TutCategory::PVP)))) {
    const Mission mission = FindAndNewMission(row->id);
    // The best score stays: after 300, a score of 250 changes nothing.
    SetMission(row->id, std::max(score, mission->progress), mission->is_picked);
  }
}

void QelTutorialData::SetResearchMission(int aid, int slv) {
  const Conf::Rows<QelTutorialConf> rows =
      QelTutorialConfManager::Instance()->GetTutorialsByCategory(name(TutCategory::Research));
  for (const auto& row : rows) {
    if (row->TargetId() == aid) SetMission(row->id, slv, FindAndNewMission(row->id)->is_picked);
  }
}

const std::shared_ptr<Gof::QelObserverProxy>& QelTutorialData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void QelTutorialData::Notify() { Observer()->OnDataChanged(); }

void QelTutorialData::AddMissionDataObserver(IMissionDataObserver* obv) {
  const Ref<IMissionDataObserver> observer = obv;
  if (std::ranges::count(mDataObservers, observer) == 0) mDataObservers.push_back(observer);
}

void QelTutorialData::RemoveMissionDataObserver(IMissionDataObserver* obv) {
  std::erase(mDataObservers, Ref<IMissionDataObserver>(obv));
}

}  // namespace QelTut
