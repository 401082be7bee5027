// A castle of a hero dungeon: while an attacker is near, it sends out the troops of the present
// wave one by one. The attack scene moves all castles on to the next wave.
#pragma once

#include "game/buildings/QELBuilding.h"

struct ArmyData;
struct ObjectData;
namespace ZVTools {
struct DungeonCastleData;
}

namespace ZVTools {

class DungeonCastle : public QELBuilding {
 public:
  void onWake() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void ConfirmBuild() override;
  void onStep() override;

  void SetWave(int wave);
  int GetWaveStar(int wave) const;
  int HasArmy(int wave) const;  // how many are left in the present wave
  float AttackRange() const { return mAttackRange; }
  MapPos BirthPoint() const;  // cell for units

 private:
  std::shared_ptr<DungeonCastleData> mDungeonData;
  float mRequestInterval = 1;  // seconds between two troops
  float mElapseTime = 0;
  float mAttackRange = 1;  // an attacker within it wakes the castle
  int mCurWave = 0, mWaveStar = 0;
  std::vector<std::shared_ptr<ArmyData>> mWaveArmies;
  DESCRIBED(DungeonCastle)
};

}  // namespace ZVTools
