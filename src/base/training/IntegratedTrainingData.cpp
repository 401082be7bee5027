/*
 * Keeps the training queue that all barracks share, together with the finished troops and those in
 * the camps, and works out levels, barrack counts, training times and room from the buildings in
 * the home scene. InitRuntimeDatas does this first and then deals camp_military_list out to the
 * camps. When the camps share, that list is the record and the camp shares mirror it, so a change
 * has to reach both; otherwise the camps of the scene hold the troops and only their sums are kept
 * here. mIsDirty decides whether UploadServerHastable has something to send.
 */
#include "base/training/IntegratedTrainingData.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/MilitaryCamp.h"
#include "base/training/TrainingBuilding.h"
#include "battle/units/ArmyData.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/ServerNameAttribute.h"
#include "game/objects/AccelerateData.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"

namespace QuvData {

namespace {

// Three units of 5 places and four of 1 give 19. Kinds without a table row are left out.
int spaceOf(const IntegratedTrainingData::ArmyList& troops) {
  int space = 0;
  for (const auto& entry : troops) {
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(entry->avatar_id));
    if (row) space += row->housingSpace * entry->num();
  }
  return space;
}

// The camera has to be there, and the callers here also use the scene without a test, so the home
// scene must be up before anything is calculated.
Ref<BuildSceneManager> homeScene() { return QELCamera::instance()->buildSceneManager(); }

// Those that train a kind of troop.
IntegratedTrainingData::Buildings trainers(QELBarrackType kind) {
  IntegratedTrainingData::Buildings buildings;
  const int id = kind == QELBarrackType::BlackIron ? BID_DarkOilFactory : BID_Barracks;
  for (const Ref<QELObject>& object : homeScene()->GetBuilding(id)) {
    if (auto* building = dynamic_cast<QELBuilding*>(object.get())) buildings.push_back(building);
  }
  return buildings;
}

// With no building the result is 0, which leaves every troop that needs level 1 or more
// unavailable.
int highestLevel(const IntegratedTrainingData::Buildings& buildings) {
  int highest = 0;
  for (const Ref<QELBuilding>& building : buildings) highest = std::max(highest, building->level());
  return highest;
}

// Only a null point is set, so later recalculations keep the one found first, even if the order of
// the buildings changes.
void keepBirthPoint(MapPos& point, const IntegratedTrainingData::Buildings& buildings) {
  const auto* first =
      buildings.empty() ? nullptr : dynamic_cast<const TrainingBuilding*>(buildings[0].get());
  if (point.IsNull() && first) point = first->birthPoint();
}

}  // namespace

DESCRIBE(IntegratedTrainingData::CArmyRef) { FIELDS(barrackCount, armyCfg); }

void IntegratedTrainingData_CArmyRef::CalculateTrainingTime() {
  mTrainingTime = Conf::AvatarConfManager::Instance()->GetTrainingTime(armyCfg->id, barrackCount);
}

// A negative time means not calculated yet. Afterwards the value is kept, so a changed
// barrackCount shows only after CalculateTrainingTime has run again; armyCfg must be set by then.
int IntegratedTrainingData_CArmyRef::TrainingTime() {
  if (mTrainingTime < 0) CalculateTrainingTime();
  return mTrainingTime;
}

DESCRIBE(IntegratedTrainingData) {
  FIELDS(trainStartTime, trainList, completeTrainList, camp_military_list, acc_data,
         trainingSpacing, trainingTotalSpacing, normalBirthPoint, darkBirthPoint, mAvailableList,
         mUnavailableList, sBarrackCounts);
  MARK(trainStartTime, ServerNameAttribute{"train_start_time"});
  MARK(trainList, ServerNameAttribute{"train_list"});
  MARK(completeTrainList, ServerNameAttribute{"train_complete_list"});
  // From here on the marked fields are worked out from buildings, tables and the troop lists, and
  // can be rebuilt at any time.
  MARK(trainingSpacing, IgnoreFieldAttribute{});
  MARK(trainingTotalSpacing, IgnoreFieldAttribute{});
  MARK(normalBirthPoint, IgnoreFieldAttribute{});
  MARK(darkBirthPoint, IgnoreFieldAttribute{});
  MARK(mAvailableList, IgnoreFieldAttribute{});
  MARK(mUnavailableList, IgnoreFieldAttribute{});
  MARK(sBarrackCounts, IgnoreFieldAttribute{});
}

// Made on first use, so whoever asks first, a listener or Notify, gets the same proxy as those who
// come later.
const std::shared_ptr<Gof::QelObserverProxy>& IntegratedTrainingData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void IntegratedTrainingData::Notify() { Observer()->OnDataChanged(); }

// When shared, this counts the record itself and so includes troops that found no place in a camp.
// Otherwise it is the sum from the last CalculateMilitaryCampSpace.
int IntegratedTrainingData::OccupiedCampSpacing() const {
  const bool shared = IntegratedCampManager::Instance()->IsReleased();
  return shared ? spaceOf(camp_military_list) : mOccupiedCampSpacing;
}

int IntegratedTrainingData::TotalCampSpacing() const {
  const auto* camps = IntegratedCampManager::Instance();
  return camps->IsReleased() ? camps->TotalCampSpacing() : mTotalCampSpacing;
}

std::shared_ptr<JsonMap> IntegratedTrainingData::UploadServerHastable() {
  // Reading the flag also clears it: a second call gives null until something changes again, so
  // the caller has to send the map it gets.
  if (!std::exchange(mIsDirty, false)) return nullptr;
  auto* mapper = VqJson::JsonDataReflector::Instance();
  const auto map = std::make_shared<JsonMap>();
  map->add("train_start_time", trainStartTime);
  map->add("train_list", mapper->getArrayFromGenericObject(trainList));
  map->add("train_complete_list", mapper->getArrayFromGenericObject(completeTrainList));
  map->add("camp_military_list", mapper->getArrayFromGenericObject(camp_military_list));
  return map;
}

// The end time no longer counts: with endTime 1000 and factor 4, second 999 gives 4 and second
// 1000 gives 1.
int IntegratedTrainingData::GetAccRatio(int curTime) const {
  return acc_data && curTime < acc_data->endTime ? acc_data->factor : 1;
}

void IntegratedTrainingData::InitRuntimeDatas() {
  InitTrainingSettings();
  IntegratedCampManager::Instance()->FillCamps(camp_military_list);
}

void IntegratedTrainingData::InitTrainingSettings() {
  CalculateBarrackCounts();
  CalculateSoldierSpaces();
}

// Everything is built anew, so after an upgrade a troop moves from the unavailable list to the
// available one and its training time follows the new barrack count. Both lists keep the order of
// the shop table.
void IntegratedTrainingData::CalculateBarrackCounts() {
  const Buildings normal = trainers(QELBarrackType::Normal);
  const Buildings dark = trainers(QELBarrackType::BlackIron);
  keepBirthPoint(normalBirthPoint, normal);
  keepBirthPoint(darkBirthPoint, dark);
  const int normalLevel = highestLevel(normal), darkLevel = highestLevel(dark);
  sBarrackCounts.clear();
  mAvailableList.clear();
  mUnavailableList.clear();
  for (const auto& offer : Conf::ShopItemConfManager::Instance()->cnf_avatars) {
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(offer->m_Id);
    if (offer->enable < 1 || !row) continue;
    const bool ofDark = row->barrackType == QELBarrackType::BlackIron;
    if (!ofDark && row->barrackType != QELBarrackType::Normal) continue;
    // The best building of the kind decides: with barracks of levels 3 and 5, a troop that needs 5
    // is available and one that needs 6 is not.
    const int level = ofDark ? darkLevel : normalLevel;
    (level < row->barrackLevel ? mUnavailableList : mAvailableList).push_back(offer->m_Id);
    // Unavailable troops get a reference too, so their training time can be asked for as well.
    const auto reference = std::make_shared<CArmyRef>();
    reference->barrackCount = GetAvailableBarracks(ofDark ? dark : normal, *row);
    reference->armyCfg = row;
    reference->CalculateTrainingTime();
    sBarrackCounts[offer->m_Id] = reference;
  }
}

void IntegratedTrainingData::CalculateMilitaryCampSpace() {
  if (auto* camps = IntegratedCampManager::Instance(); camps->IsReleased()) {
    // No sums are needed here, since both spacing getters work from the shared data; only the room
    // of each camp is brought up to date.
    camps->InitSettings();
    return;
  }
  mOccupiedCampSpacing = mTotalCampSpacing = 0;
  for (const Ref<MilitaryCamp>& camp : homeScene()->militaryCampList()) {
    mOccupiedCampSpacing += camp->curHoused();
    mTotalCampSpacing += camp->housingSpace();
  }
}

// Finished troops still waiting for a camp take room beside the queued ones. The total comes from
// TotalCampSpacing, so the camps have to be calculated first, as CalculateSoldierSpaces does.
void IntegratedTrainingData::CalculateTrainingSpace() {
  trainingSpacing = spaceOf(completeTrainList) + spaceOf(trainList);
  trainingTotalSpacing = TotalCampSpacing();
}

void IntegratedTrainingData::CalculateSoldierSpaces() {
  CalculateMilitaryCampSpace();
  CalculateTrainingSpace();
}

int IntegratedTrainingData::GetAvailableBarracks(const Buildings& buildings,
                                                 const Conf::AvatarConf& army) const {
  const auto count =
      std::count_if(buildings.begin(), buildings.end(), [&](const Ref<QELBuilding>& building) {
        return building && building->level() >= army.barrackLevel;
      });
  // For a troop that needs level 6, buildings of levels 4, 6 and 7 give 2. When none is high
  // enough the count is still 1, so a training time can be worked out for locked troops.
  return std::max(1, static_cast<int>(count));
}

int IntegratedTrainingData::GetAvailableBarracks(const Conf::AvatarConf& army) const {
  return GetAvailableBarracks(trainers(army.barrackType), army);
}

std::shared_ptr<IntegratedTrainingData::CArmyRef> IntegratedTrainingData::GetCArmyConf(
    int objectID) {
  // The lookup makes an empty slot for an unknown troop, and the reference writes the new entry
  // into it. This serves troops that CalculateBarrackCounts passed over; their time is calculated
  // when TrainingTime is first called.
  std::shared_ptr<CArmyRef>& reference = sBarrackCounts[QELObjectID(objectID)];
  if (!reference) {
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(objectID));
    if (!row) throw std::runtime_error("the table has no troop " + std::to_string(objectID));
    reference = std::make_shared<CArmyRef>();
    reference->armyCfg = row;
    reference->barrackCount = GetAvailableBarracks(*row);
  }
  return reference;
}

// When the camps do not share, the scene places the soldier, and only then do birthPos and state
// matter; without an active home scene the result is false.
bool IntegratedTrainingData::AddArmyDataToCamp(const std::shared_ptr<ArmyData>& entry,
                                               const MapPos& birthPos,
                                               TrainingBuilding_TrainState state) {
  auto* camps = IntegratedCampManager::Instance();
  if (!camps->IsReleased()) {
    const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
    return scene && scene->CompleteTrain(entry->avatar_id, birthPos, state);
  }
  entry->leftNum = 1;
  // The camps come first, so the record grows only when there was room for the unit.
  return camps->AddArmyDataToCamp(*entry) && SetCampList(*entry, 1);
}

// A stack that falls below 1 is dropped: one unit and a change of -1 leave no entry. Taking from a
// kind that is not held gives false and changes nothing.
bool IntegratedTrainingData::SetCampList(const ArmyData& entry, int change) {
  for (const auto& held : camp_military_list) {
    if (held->avatar_id != entry.avatar_id) continue;
    held->num(held->num() + change);
    std::erase_if(camp_military_list, [](const auto& one) { return one->num() < 1; });
    return true;
  }
  if (change <= 0) return false;
  camp_military_list.push_back(std::make_shared<ArmyData>(entry));
  // The copied entry may carry the count of its queue stack, while the new camp stack starts with
  // one unit.
  camp_military_list.back()->num(1);
  return true;
}

void IntegratedTrainingData::RemoveArmyDataFromCamp(int objectID) {
  auto* camps = IntegratedCampManager::Instance();
  if (!camps->IsReleased()) return;
  ArmyData entry;
  // The kind is enough, since both the record and the camp shares are searched by avatar_id alone.
  entry.avatar_id = objectID;
  // The record decides: a camp gives up a soldier, and an upload becomes due, only if the kind was
  // in the list.
  if (SetCampList(entry, -1)) {
    camps->RemoveArmyDataFromCamp(entry);
    mIsDirty = true;
  }
  CalculateSoldierSpaces();
}

}  // namespace QuvData
