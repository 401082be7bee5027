// Camps that share one list of troops, when the server is set so. The list is part of the training
// queue; here it is dealt out to the camps, so that each shows its share.
#pragma once

#include "core/patterns/Singleton.h"

class MilitaryCamp;
enum QELObjectID : int;
struct ArmyData;

int housingSpaceOf(int kind);  // how much room a soldier takes in a camp

struct IntegratedCampData {
  Ref<MilitaryCamp> camp;  // may be none
  int housingSpace = 0;
  std::vector<std::shared_ptr<ArmyData>> militaryList;

  int CurSpace() const;
  int LeftSpace() const { return housingSpace - CurSpace(); }
  bool AddArmyData(const ArmyData& entry);       // one unit; false when it does not fit
  bool ForceAddArmyData(const ArmyData& entry);  // whatever the room
  void CreateDisplayArmys(int objectID);
  bool RemoveArmyData(int objectID);
  DESCRIBED(IntegratedCampData)
};

namespace QuvData {

class IntegratedCampManager : public Gof::Singleton<IntegratedCampManager> {
 public:
  using CampList = std::vector<std::shared_ptr<IntegratedCampData>>;
  using ArmyList = std::vector<std::shared_ptr<ArmyData>>;

  static constexpr const char* cKey = "UseNewCampsiteData";

  bool IsReleased() const;  // the camps do share
  int OccupiedCampSpacing() const { return GetOccupiedCampSpacing(mCampList); }
  int TotalCampSpacing() const { return GetTotalCampSpacing(mCampList); }
  static int GetOccupiedCampSpacing(const CampList& camps);
  static int GetTotalCampSpacing(const CampList& camps);

  void Clear();
  void InitSettings();
  std::shared_ptr<IntegratedCampData> GetCampData(MilitaryCamp* camp);
  void FillCamps(const ArmyList& entries);
  // As many as the entry's leftNum says; false when there is no room at all.
  bool FillArmyToCamp(CampList& camps, ArmyData& entry);
  bool AddArmyDataToCamp(ArmyData& entry);
  bool RemoveArmyDataFromCamp(const ArmyData& entry);
  void CreateTempCampArmys(const ArmyList& entries);  // of a player on a visit

 private:
  void Fill(CampList& camps, const ArmyList& entries);

  CampList mCampList;
  DESCRIBED(IntegratedCampManager)
};

}  // namespace QuvData
