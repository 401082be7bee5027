/*
 * Describes the training record and the army record nested under it by alias. The training record
 * mixes fields that have a server name with working values that are marked to be ignored, and its
 * methods cover camp space, barrack counts and moving army entries in and out of camps.
 */
#include "base/IntegratedTrainingData.h"

#include "core/ServerNameAttribute.h"

namespace QuvData {

// CArmyRef is an alias, which is why the method definitions below use the full name
// IntegratedTrainingData_CArmyRef.
DESCRIBE(IntegratedTrainingData::CArmyRef) { FIELDS(barrackCount, armyCfg); }

void IntegratedTrainingData_CArmyRef::CalculateTrainingTime() { NOT_BUILT(); }

int IntegratedTrainingData_CArmyRef::TrainingTime() { NOT_BUILT(); }

DESCRIBE(IntegratedTrainingData) {
  // Each field listed here falls into one of three groups: three get a server name, seven are
  // ignored, and camp_military_list and acc_data carry no mark.
  FIELDS(trainStartTime, trainList, completeTrainList, camp_military_list, acc_data, trainingSpacing,
         trainingTotalSpacing, normalBirthPoint, darkBirthPoint, mAvailableList, mUnavailableList,
         sBarrackCounts);
  MARK(trainStartTime, ServerNameAttribute{"train_start_time"});
  MARK(trainList, ServerNameAttribute{"train_list"});
  // The server puts the words in another order, train_complete_list against completeTrainList, so
  // the key cannot be worked out from the member name.
  MARK(completeTrainList, ServerNameAttribute{"train_complete_list"});
  // This mark and the six after it set the working values apart from the server-named fields. A
  // new working value needs its own line here as well as its place in FIELDS.
  MARK(trainingSpacing, IgnoreFieldAttribute{});
  MARK(trainingTotalSpacing, IgnoreFieldAttribute{});
  MARK(normalBirthPoint, IgnoreFieldAttribute{});
  MARK(darkBirthPoint, IgnoreFieldAttribute{});
  MARK(mAvailableList, IgnoreFieldAttribute{});
  MARK(mUnavailableList, IgnoreFieldAttribute{});
  MARK(sBarrackCounts, IgnoreFieldAttribute{});
}

const std::shared_ptr<Gof::QelObserverProxy>& IntegratedTrainingData::Observer() { NOT_BUILT(); }

void IntegratedTrainingData::Notify() { NOT_BUILT(); }

int IntegratedTrainingData::OccupiedCampSpacing() const { NOT_BUILT(); }

int IntegratedTrainingData::TotalCampSpacing() const { NOT_BUILT(); }

std::shared_ptr<JsonMap> IntegratedTrainingData::UploadServerHastable() { NOT_BUILT(); }

int IntegratedTrainingData::GetAccRatio(int /*curTime*/) const { NOT_BUILT(); }

void IntegratedTrainingData::InitRuntimeDatas() { NOT_BUILT(); }

void IntegratedTrainingData::InitTrainingSettings() { NOT_BUILT(); }

void IntegratedTrainingData::CalculateBarrackCounts() { NOT_BUILT(); }

void IntegratedTrainingData::CalculateMilitaryCampSpace() { NOT_BUILT(); }

void IntegratedTrainingData::CalculateTrainingSpace() { NOT_BUILT(); }

void IntegratedTrainingData::CalculateSoldierSpaces() { NOT_BUILT(); }

int IntegratedTrainingData::GetAvailableBarracks(const Buildings& /*buildings*/,
                                                 const Conf::AvatarConf& /*army*/) const {
  NOT_BUILT();
}

// Takes only the army config; the overload above is also handed the list of buildings.
int IntegratedTrainingData::GetAvailableBarracks(const Conf::AvatarConf& /*army*/) const {
  NOT_BUILT();
}

// The return type needs the class name in front of CArmyRef, because the alias lives inside the
// struct and is not yet in scope here.
std::shared_ptr<IntegratedTrainingData::CArmyRef> IntegratedTrainingData::GetCArmyConf(
    int /*objectID*/) {
  NOT_BUILT();
}

bool IntegratedTrainingData::AddArmyDataToCamp(const std::shared_ptr<ArmyData>& /*entry*/,
                                               const MapPos& /*birthPos*/,
                                               TrainingBuilding_TrainState /*state*/) {
  NOT_BUILT();
}

bool IntegratedTrainingData::SetCampList(const ArmyData& /*entry*/, int /*change*/) { NOT_BUILT(); }

void IntegratedTrainingData::RemoveArmyDataFromCamp(int /*objectID*/) { NOT_BUILT(); }

}  // namespace QuvData
