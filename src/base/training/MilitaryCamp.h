// Houses trained troops, which walk about in it. Its record lists them, unless all camps share one
// list (IntegratedCampManager).
#pragma once

#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"

class Army;
class OperateHint;
struct ArmyData;

struct MilitaryCampData : BuildingData {
  std::vector<std::shared_ptr<ArmyData>> militaryList;

  using BuildingData::BuildingData;
  DESCRIBED(MilitaryCampData)
};

class MilitaryCamp : public QELBuilding {
 public:
  // Those in all camps of the active scene, each kind together.
  static std::vector<std::shared_ptr<ArmyData>> TroopsOfAll();
  struct Space {
    int used = 0, all = 0;
    int left() const { return all - used; }
  };
  static Space SpaceOfAll();

  void onWake() override;
  void Clear() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;
  void Reset() override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void Select() override;
  void UnSelect() override;
  void CompleteMove() override;
  QELBuilding::OperateList OperateCodes() override;

  const std::vector<std::shared_ptr<ArmyData>>& militaryList() const;
  const MilitaryCampData& record() const { return *militaryCampData; }
  int housingSpace() const { return mHousingSpace; }
  int curHoused() const;
  bool full() const { return mFull; }  // all camps together
  void full(bool full);

  void CreateArmyOnCamp();
  void CreateDisplayArmy(int objectID, const MapPos& cell);  // only to be seen
  void CreateArmy(int objectID, const MapPos& cell);
  bool DestroyArmy(int objectID);         // false when it has none
  void DestroyDisplayArmy(int objectID);  // only what is seen
  // Gives one away: it no longer counts, and comes back when the server refuses. False while the
  // server still owes an answer.
  bool PreDestroyArmy(int objectID);
  void RecalculateDonateArmy(int code);

 private:
  void ShowTroops();
  void ShowFull();
  std::shared_ptr<ArmyData> EntryOf(int objectID) const;

  std::shared_ptr<MilitaryCampData> militaryCampData;  // the building's record
  int mHousingSpace = 0;
  std::vector<Ref<Army>> mAvatarList;
  Ref<OperateHint> mOperateHint;
  bool mFull = false;
  std::shared_ptr<ArmyData> mDelData;  // the entry that gave one away
  DESCRIBED(MilitaryCamp)
};
